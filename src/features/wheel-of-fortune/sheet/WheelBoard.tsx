import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { withTimeout } from '@/shared/lib/withTimeout';
import { isRichTextEmpty } from '@/shared/ui';
import { pointerOverhang } from '../disc/WheelPointer';
import { prefetchSectorIcons } from '../disc/WheelSectorIcon';
import { getSpinsAvailable, type WheelBand, type WheelState } from '../model';
import { WheelAlert } from '../style/WheelAlert';
import { useWheel } from '../useWheel';
import { useWheelModal } from '../useWheelModal';
import type { SpinButtonModel } from '../wheels';
import { BoardButton } from './BoardButton';
import { BoardDisc } from './BoardDisc';
import { WheelFooter } from './WheelFooter';
import { WheelTabs } from './WheelTabs';

type Props = {
  wheels: readonly WheelBand[];
  activeWheel: WheelBand;
  eligibleWheelId: string | null;
  state: WheelState | null;
  onOpenDeposit: () => void;
};

const GREATEST_DISC = 360;
/** Room for the rim's coins at the sides. */
const SIDES = 22;
/** The button lies over the disc from here on, in sizes of the disc. */
const BUTTON_TOP = 0.76;
const BUTTON_HEIGHT = 90;
/** How long a player waits to see that his spin has failed. */
const PATIENCE_MS = 2_000;

/** The wheel with its controls. It renders when a spin begins and ends, never in between. */
export function WheelBoard({ wheels, activeWheel, eligibleWheelId, state, onOpenDeposit }: Props) {
  const { t } = useTranslation('wheel');
  const isBusy = useWheelModal(({ phase }) => phase !== 'idle');
  const selectWheel = useWheelModal((modal) => modal.selectWheel);
  const setScreen = useWheelModal((modal) => modal.setScreen);
  const startSpin = useWheelModal((modal) => modal.startSpin);
  const [hasFailed, setHasFailed] = useState(false);

  const size = Math.min(useWindowDimensions().width - SIDES, GREATEST_DISC);
  const tabsAllowance = wheels.length > 1 ? 16 : 0;

  useEffect(() => {
    const sectors = wheels.flatMap((wheel) => wheel.sectors ?? []);
    prefetchSectorIcons(sectors.flatMap(({ iconUrl }) => iconUrl || []));
  }, [wheels]);

  async function press({ variant }: SpinButtonModel) {
    setHasFailed(false);
    if (variant === 'condition') return onOpenDeposit();
    if (variant !== 'available') return;
    const spin = await startSpin();
    if (spin.ok) return;
    // Perhaps only the answer got lost: then the wheel knows of the spin, and its result appears by itself.
    await withTimeout(useWheel.getState().refreshWheel(), PATIENCE_MS);
    // The spin was used on another phone: the button shows when there is a new one, and retrying is useless before.
    const canRepeat = getSpinsAvailable(useWheel.getState().state) > 0;
    if (canRepeat && useWheelModal.getState().phase === 'idle') setHasFailed(true);
  }

  return (
    <ScrollView
      bounces={false}
      scrollEnabled={!isBusy}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <WheelTabs
        wheels={wheels}
        activeWheelId={activeWheel.id}
        eligibleWheelId={eligibleWheelId}
        disabled={isBusy}
        onSelect={selectWheel}
      />
      <View
        style={[
          styles.wheel,
          {
            height: size * BUTTON_TOP + BUTTON_HEIGHT,
            marginTop: Math.max(12, pointerOverhang(size) - tabsAllowance),
          },
        ]}
      >
        <BoardDisc wheel={activeWheel} size={size} />
        <View style={[styles.button, { top: size * BUTTON_TOP }]}>
          <BoardButton {...{ wheel: activeWheel, state, eligibleWheelId }} onPress={press} />
        </View>
      </View>
      {hasFailed && <WheelAlert testID="wheel-spin-error">{t('spinError')}</WheelAlert>}
      <WheelFooter
        withRules={!isRichTextEmpty(activeWheel.rules)}
        disabled={isBusy}
        onOpenRules={() => setScreen('rules')}
        onOpenResults={() => setScreen('results')}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  wheel: { alignItems: 'center' },
  button: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
