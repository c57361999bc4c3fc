import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { Checkbox, COLORS, Loaded, Panel, SkeletonCard, Typography } from '@/shared/ui';
import {
  type Channel,
  type Consents,
  changeConsents,
  getVisibleSourceFields,
  loadConsents,
  useConsents,
} from './useConsents';

/** The marketing channels from which the player can unsubscribe. Each press is saved at once. */
export function NotificationsSettings() {
  const { t } = useTranslation('personalArea');
  const { shown, loading, error } = useConsents();
  const channels = getVisibleSourceFields(useAppConfig().config?.viberNotificationsEnabled);
  useEffect(() => void loadConsents(), []);

  /** Gives these channels one value. */
  const change = (consents: Consents, changed: Channel[], isDisabled: boolean) => {
    const values = Object.fromEntries(changed.map((channel) => [channel, isDisabled]));
    void changeConsents({ ...consents, ...values }, channels);
  };

  return (
    <Loaded
      load={{ data: shown, loading, error, refetch: loadConsents }}
      placeholder={<SkeletonCard height={260} />}
      testID="personalArea.notifications"
    >
      {(consents) => {
        const isAllDisabled = channels.every((channel) => consents[channel]);
        return (
          <Panel containerStyle={styles.card} testID="personalArea.notifications.container">
            <NotificationsSettingsItem
              title={t('notificationsSettings.allDisabled')}
              checked={isAllDisabled}
              onChange={() => change(consents, channels, !isAllDisabled)}
              testID="personalArea.notifications.item.allDisabled"
            />
            {channels.map((channel) => (
              <NotificationsSettingsItem
                key={channel}
                title={t(`notificationsSettings.${channel}`)}
                checked={consents[channel]}
                onChange={() => change(consents, [channel], !consents[channel])}
                testID={`personalArea.notifications.item.${channel}`}
              />
            ))}
          </Panel>
        );
      }}
    </Loaded>
  );
}

type ItemProps = { title: string; checked: boolean; onChange: () => void; testID: string };

const NotificationsSettingsItem = ({ title, checked, onChange, testID }: ItemProps) => (
  <View style={styles.row} testID={testID}>
    <Checkbox
      checked={checked}
      onChange={onChange}
      accessibilityLabel={title}
      testID={`${testID}.checkbox`}
    />
    <Text style={styles.label} testID={`${testID}.label`}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { ...Typography.Info, flex: 1, color: COLORS.Text.Primary },
});
