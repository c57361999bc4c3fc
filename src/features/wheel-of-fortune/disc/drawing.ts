import { sectorCenterAngle, sectorStartAngle } from './rotation';

/** The disc is drawn in a square of this side and scaled to the screen. */
export const VIEWBOX = 200;
export const CENTER = VIEWBOX / 2;
export const RADIUS = 99;
/** Labels run outwards between these two. */
export const LABEL_INNER_RADIUS = 22;
export const LABEL_OUTER_RADIUS = 74;
export const ICON_RADIUS = 86;
export const ICON_SIZE = 18;

const SMALLEST_LABEL = 4;
/** Width of a character in font sizes. */
const CHARACTER_WIDTH = 0.6;
/** In font sizes. */
export const LINE_HEIGHT = 1.1;
const MOST_LINES = 5;

const STAR_POINTS = 5;
const STAR_WAIST = 0.42;

export function pointOnCircle(angle: number, radius: number) {
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: CENTER + radius * Math.cos(radians), y: CENTER + radius * Math.sin(radians) };
}

export function sectorPath(index: number, count: number): string {
  // An arc from a point to itself is not drawn: a whole disc ends just before its start.
  if (count === 1) return `M ${CENTER} 1 A ${RADIUS} ${RADIUS} 0 1 1 99.99 1 Z`;
  const span = 360 / count;
  const start = sectorStartAngle(index, count);
  const from = pointOnCircle(start, RADIUS);
  const to = pointOnCircle(start + span, RADIUS);
  const isLarge = span > 180 ? 1 : 0;
  return `M ${CENTER} ${CENTER} L ${from.x} ${from.y} A ${RADIUS} ${RADIUS} 0 ${isLarge} 1 ${to.x} ${to.y} Z`;
}

export const labelTransform = (index: number, count: number): string =>
  `rotate(${sectorCenterAngle(index, count) - 90} ${CENTER} ${CENTER})`;

const usualLabelSize = (count: number) => (count <= 2 ? 9 : count <= 4 ? 8 : count <= 8 ? 7 : 6);

export function labelFontSize(label: string, count: number): number {
  const room = LABEL_OUTER_RADIUS - LABEL_INNER_RADIUS;
  const fitting = room / (Math.max(label.length, 1) * CHARACTER_WIDTH);
  return Math.max(SMALLEST_LABEL, Math.min(usualLabelSize(count), fitting));
}

/** Fills lines of this length with whole words. */
function fillLines(words: readonly string[], length: number): string[] {
  const lines: string[] = [];
  for (const word of words) {
    const last = lines.at(-1);
    if (last !== undefined && last.length + 1 + word.length <= length)
      lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  return lines;
}

/** Breaks the label into this many lines of similar length, or into fewer when it lacks the words. */
function breakInto(lineCount: number, label: string): string[] {
  const words = label.trim().split(/\s+/);
  let length = Math.ceil(label.length / lineCount);
  while (fillLines(words, length).length > lineCount) length += 1;
  return fillLines(words, length);
}

/**
 * The largest font size at which lines that end at the rim still fit their sector, which narrows towards the middle.
 */
function fittingSize(lines: readonly string[], count: number): number {
  const slope = 0.93 * Math.tan(Math.PI / Math.max(count, 3));
  const width = CHARACTER_WIDTH * Math.max(...lines.map((line) => line.length));
  return (LABEL_OUTER_RADIUS * slope) / ((lines.length * LINE_HEIGHT) / 2 + width * slope);
}

/** A long label gets more lines before it shrinks. */
export function layOutLabel(label: string, count: number): { lines: string[]; size: number } {
  const sizeOf = (lines: readonly string[]) =>
    Math.min(fittingSize(lines, count), ...lines.map((line) => labelFontSize(line, count)));
  let lines = [label];
  for (let lineCount = 2; lineCount <= MOST_LINES; lineCount++) {
    const more = breakInto(lineCount, label);
    // A slightly larger font is not worth another line.
    if (sizeOf(more) > sizeOf(lines) * 1.1) lines = more;
  }
  return { lines, size: Math.max(SMALLEST_LABEL, sizeOf(lines)) };
}

/** Position of an icon in a layer of this width. Icons turn with the disc only, so they are upright at the start. */
export function iconPosition(index: number, count: number, width: number) {
  const scale = width / VIEWBOX;
  const size = ICON_SIZE * scale;
  const { x, y } = pointOnCircle(sectorCenterAngle(index, count), ICON_RADIUS);
  return { left: x * scale - size / 2, top: y * scale - size / 2, size };
}

/** A star that points outwards, for a sector without an icon. */
export function starPath(index: number, count: number): string {
  const angle = sectorCenterAngle(index, count);
  const centre = pointOnCircle(angle, ICON_RADIUS);
  const corners = Array.from({ length: 2 * STAR_POINTS }, (_, corner) => {
    const radius = (ICON_SIZE / 2) * (corner % 2 ? STAR_WAIST : 1);
    const { x, y } = pointOnCircle(angle + (corner * 180) / STAR_POINTS, radius);
    return `${centre.x + x - CENTER} ${centre.y + y - CENTER}`;
  });
  return `M ${corners.join(' L ')} Z`;
}
