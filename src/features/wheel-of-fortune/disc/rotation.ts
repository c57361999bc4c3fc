/**
 * Angles are in degrees, clockwise from 12 o'clock, where the pointer is. Sector 0 lies there while the disc has not
 * turned. The animation thread calls these functions too.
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

/** Where a disc that stands at `current` comes to rest with the sector's middle under the pointer, four turns on. */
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
