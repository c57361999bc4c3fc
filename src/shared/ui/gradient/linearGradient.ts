/** A gradient as the server and the brand schemes describe it. */
export type GradientColors = {
  colors: readonly string[];
  /** Stop of each colour from 0 to 1; without them the colours are spread evenly. */
  locations?: readonly number[] | null;
};

export type GradientDescription = GradientColors & {
  /** Degrees as in CSS: 0 runs upwards, 90 to the right, 180 downwards. A corner runs into that corner. */
  angle?: number | 'to bottom left';
};

/** The CSS text of a gradient, which phones and browsers both accept. */
export function linearGradient({ colors, locations, angle = 90 }: GradientDescription): string | undefined {
  const [first] = colors;
  if (!first) return undefined;
  const stops = (colors.length > 1 ? colors : [first, first]).map((color, index) => {
    const location = locations?.[index];
    return location == null ? color : `${color} ${location * 100}%`;
  });
  return `linear-gradient(${typeof angle === 'number' ? `${angle}deg` : angle}, ${stops.join(', ')})`;
}
