type GradientColours = { gradientStartColor: string; gradientEndColor: string };

const colours = (start = '', end = start): GradientColours => ({
  gradientStartColor: start,
  gradientEndColor: end,
});

const toHex = (parts: string[]) =>
  parts.length < 3
    ? ''
    : `#${parts
        .slice(0, 3)
        .map((part) => Number(part).toString(16).padStart(2, '0'))
        .join('')}`;

/** The two colours of a CSS background; both are empty when it names none that we read. @public */
export function parseBackgroundGradient(background?: string | null): GradientColours {
  if (background?.startsWith('linear-gradient')) {
    const stops = [...background.matchAll(/rgb\((\d+), *(\d+), *(\d+)\)/g)].map(([, ...parts]) =>
      toHex(parts),
    );
    return colours(stops[0], stops[1]);
  }
  return background?.startsWith('rgb') ? colours(toHex(background.match(/\d+/g) ?? [])) : colours();
}
