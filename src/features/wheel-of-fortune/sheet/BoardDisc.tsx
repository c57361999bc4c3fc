import { WheelDisc } from '../disc/WheelDisc';
import type { WheelBand } from '../model';
import { useWheelModal } from '../useWheelModal';
import { orderSectors } from '../wheels';

/** The wheel of the spin, unless it looks like the one that is turning: a moving disc must not re-render. */
const wheelOnDisc = (shown: WheelBand, spun: WheelBand | null | undefined): WheelBand => {
  const ordered = spun ? orderSectors(spun) : shown;
  return JSON.stringify(ordered.sectors) === JSON.stringify(shown.sectors) ? shown : ordered;
};

/** Turns the disc from the press until it stops at the server's sector. A sector that the wheel lacks is ignored. */
export function BoardDisc({ wheel, size }: { wheel: WheelBand; size: number }) {
  const { phase, pendingSpin, settleDurationMs, settleSpin } = useWheelModal();
  const sectors = wheelOnDisc(wheel, pendingSpin?.wheel).sectors ?? [];
  const target = sectors.findIndex(({ id }) => id === pendingSpin?.sector?.id);
  return (
    <WheelDisc
      sectors={sectors}
      size={size}
      spinning={phase !== 'idle'}
      targetSectorIndex={target < 0 ? undefined : target}
      durationMs={settleDurationMs ?? wheel.spinDurationMs ?? 0}
      onSettled={settleSpin}
    />
  );
}
