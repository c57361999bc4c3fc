import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type RemoteAppConfig, useAppConfig, useConfigGap, useIsConfigGap } from '@/entities/app-config';
import { useProfileLoad } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { ErrorBlock, type Load, Loaded, Screen, SwitchSelector } from '@/shared/ui';
import { DepositLimitsTab, SelfExclusionTab, SelfLimitingMeasuresTab, TimeOutTab } from './forms';

type Settings = RemoteAppConfig['responsibleGaming'];

/** The measures that a market can have, in their order on the screen. */
const TABS = [
  { value: 'depositLimits', measure: 'depositLimits', Form: DepositLimitsTab },
  { value: 'timeOut', measure: 'timeOut', Form: TimeOutTab },
  { value: 'selfExclusion', measure: 'selfExclusion', Form: SelfExclusionTab },
  { value: 'selfLimiting', measure: 'selfLimitingMeasures', Form: SelfLimitingMeasuresTab },
] as const;
type ResponsibleGamingTab = (typeof TABS)[number]['value'];

/** Where players restrict their own play. Every failure here leads to support. */
export function ResponsibleGaming() {
  const { t } = useTranslation('profileStackNavigator');
  const { config, ...configuration } = useAppConfig();
  const gap = useConfigGap('responsibleGaming');
  const missing = { ...configuration, data: gap === 'loading' ? undefined : null };
  const isMissing = gap && !config?.responsibleGaming;
  const profile = useProfileLoad();
  return (
    <Screen
      header={{ title: t('responsibleGambling') }}
      load={
        isMissing ? missing : { ...configuration, data: config ?? (configuration.loading ? undefined : null) }
      }
      contactSupport
      contentStyle={styles.content}
      testID="responsibleGaming"
    >
      {({ responsibleGaming }) => (
        // The forms ask for the password of players who have one.
        <Loaded load={profile} contactSupport testID="responsibleGaming.profile">
          {() => <Measures settings={responsibleGaming} missing={missing} />}
        </Loaded>
      )}
    </Screen>
  );
}

type MeasuresProps = {
  settings: Settings;
  /** The load of what the server could not fill: it closes its own measure only. */
  missing: Load<never>;
};

function Measures({ settings, missing }: MeasuresProps) {
  const { t } = useTranslation('responsibleGamblingScreen');
  const [selected, select] = useState<ResponsibleGamingTab>();
  const isGap = useIsConfigGap();
  const tabs = TABS.filter(({ measure }) => settings?.[measure] || isGap(measure));
  const tab = tabs.find(({ value }) => value === selected) ?? tabs[0];
  if (!tab) return <ErrorBlock contactSupport container={styles.inset} />;

  const { measure, Form } = tab;
  const hasTermsGap =
    isGap('showSelfExclusionTerms') ||
    (!!settings?.showSelfExclusionTerms && (isGap('selfExclusionTerms') || isGap('consentCheckboxText')));
  const isMissing = isGap(measure) || (measure === 'selfExclusion' && hasTermsGap);
  const isScrollable = tabs.length > 3;
  return (
    <>
      <SwitchSelector
        // The switch keeps its own selection, so other measures need a new one.
        key={tabs.map(({ value }) => value).join()}
        states={tabs.map(({ value, measure }) => ({ value, title: t(`tabs.${measure}`) }))}
        initialStateIndex={tabs.indexOf(tab)}
        onChange={select}
        scrollable={isScrollable}
        containerStyle={!isScrollable && styles.inset}
        testID="responsibleGaming.tabs"
      />
      <View style={styles.inset}>
        {isMissing ? (
          <Loaded key={measure} load={missing} contactSupport testID={`responsibleGaming.${measure}`}>
            {() => null}
          </Loaded>
        ) : (
          <Form />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 0 },
  inset: { marginHorizontal: 16 },
});
