import type { Canvas } from '../canvas';
import { creatures } from './creatures';
import { luck } from './luck';
import { treasures } from './treasures';
import { treats } from './treats';

const MOTIFS = { ...treats, ...creatures, ...treasures, ...luck };
export type MotifName = keyof typeof MOTIFS;

export const isMotifName = (name: string): name is MotifName => Object.hasOwn(MOTIFS, name);

/** Draws a motif around a point; `size` is half its side. */
export const place = (canvas: Canvas, name: MotifName, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100})">${canvas.motif(MOTIFS[name])}</g>`;
