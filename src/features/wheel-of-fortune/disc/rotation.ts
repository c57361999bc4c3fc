/**
 * Angles are in degrees, clockwise from 12 o'clock, where the pointer is. Sector 0 is there before the disc has
 * turned. These functions also run on the animation thread.
 */

const FULL_TURNS = 4 * 360;

export const sectorCenterAngle = (index: number, count: number): number => {
  'worklet';
  return index * (360 / count);
};

export const sectorStartAngle = (index: number, count: number): number =>
  sectorCenterAngle(index, count) - 360 / count / 2;

export const normalizeRotation = (rotation: number): number => {
  'worklet';
  return ((rotation % 360) + 360) % 360;
};

/**
 * The rotation at which a disc at `current` stops with the sector's middle under the pointer, after four more turns.
 */
export const settleRotation = (current: number, target: number, count: number): number => {
  'worklet';
  const end = normalizeRotation(-sectorCenterAngle(target, count));
  return current + FULL_TURNS + normalizeRotation(end - normalizeRotation(current));
};

/** @public */
export const sectorAtPointer = (rotation: number, count: number): number => {
  const span = 360 / count;
  return Math.floor(normalizeRotation(span / 2 - rotation) / span) % count;
};
