type Gradient = { angle: number; colors: string[]; locations?: number[] };

const GRADIENT = /^linear-gradient\((.*)\)$/is;
const ANGLE = /^(-?\d+(?:\.\d+)?|\.\d+)deg$/i;
/** A colour and its position in percent. */
const STOP = /^(.*)\s(-?\d+(?:\.\d+)?|\.\d+)%$/s;

/** Parts a text at the commas that stand outside brackets. */
function splitArguments(text: string): string[] {
  const parts = [''];
  let depth = 0;
  for (const character of text) {
    if (character === '(') depth += 1;
    if (character === ')') depth -= 1;
    if (character === ',' && depth === 0) parts.push('');
    else parts[parts.length - 1] += character;
  }
  return parts.map((part) => part.trim()).filter(Boolean);
}

/** Parses a CSS gradient as editors write it; null for anything else. */
export function parseLinearGradient(text?: string | null): Gradient | null {
  const inside = text?.trim().match(GRADIENT)?.[1];
  if (inside === undefined) return null;
  const parts = splitArguments(inside);
  const angle = parts[0]?.match(ANGLE)?.[1];
  const stops = (angle === undefined ? parts : parts.slice(1)).map((part) => {
    const [, color = part, percent] = part.match(STOP) ?? [];
    return { color: color.trim(), location: percent && Math.min(1, Math.max(0, Number(percent) / 100)) };
  });
  if (stops.length < 2 || stops.some(({ color }) => !color || /[\r\n]/.test(color))) return null;
  const locations = stops.flatMap(({ location }) => (typeof location === 'number' ? location : []));
  return {
    angle: Number(angle ?? 180),
    colors: stops.map(({ color }) => color),
    ...(locations.length === stops.length && { locations }),
  };
}
