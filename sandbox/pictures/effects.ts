/*
 * Adds light to a picture as SVG text: a radial glow registered on the caller's canvas, and white
 * stars placed by the caller's dice. Each star takes three throws, for x, y and size, so the count
 * decides how far the dice move on.
 */
import type { Dice } from '../random';
import { type Canvas, lighter } from './canvas';

/** Light behind a hero. */
export const halo = (canvas: Canvas, colour: string, x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${canvas.radial([
    [0, '#ffffff', 0.85],
    [0.35, lighter(colour, 0.6), 0.55],
    [1, colour, 0],
  ])}"/>`;

/**
 * Drawn around the origin, so that scaling leaves its centre on x and y. At size 1.8 a point
 * reaches 18 units, less than the 20 kept free at the edges.
 */
const sparkle = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 -10 L2.2 -2.2 L10 0 L2.2 2.2 L0 10 L-2.2 2.2 L-10 0 L-2.2 -2.2Z" fill="#ffffff"/>`;

/** Stars scattered over a field of the picture. */
export const sparkles = (dice: Dice, count: number, width: number, height: number) =>
  Array.from({ length: count }, () =>
    sparkle(dice.between(20, width - 20), dice.between(20, height - 20), dice.between(0.6, 1.8)),
  ).join('');
