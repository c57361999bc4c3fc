const VIEW_BOX = /viewBox\s*=\s*["']\s*\S+\s+\S+\s+([\d.]+)\s+([\d.]+)\s*["']/i;

function ratioOf(width = '', height = ''): number | undefined {
  const ratio = Number.parseFloat(width) / Number.parseFloat(height);
  return ratio > 0 && Number.isFinite(ratio) ? ratio : undefined;
}

const attribute = (tag: string, name: string) =>
  new RegExp(`\\s${name}\\s*=\\s*["']\\s*([\\d.]+)`, 'i').exec(tag)?.[1];

/** Width to height of an SVG document: by its view box, else by the size that it gives itself. */
export function getSvgAspectRatio(markup: string): number | undefined {
  const [, width, height] = VIEW_BOX.exec(markup) ?? [];
  const [tag = ''] = /<svg[^>]*>/i.exec(markup) ?? [];
  return ratioOf(width, height) ?? ratioOf(attribute(tag, 'width'), attribute(tag, 'height'));
}

/** The largest size of this ratio in a box. Without a ratio the width stays open. */
export function getContainedLogoSize(ratio: number | undefined, maxWidth: number, height: number) {
  if (!ratio) return { width: undefined, height };
  const width = Math.min(height * ratio, maxWidth);
  return { width, height: width / ratio };
}
