import { useEffect, useState } from 'react';
import { loadSvg } from '@/shared/ui';

/** Makes every colour black and keeps how opaque it is. */
export const BLACK_MATRIX = '0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 1 0';

/** The picture in black; nothing where the markup holds no drawing. */
export function blackenSvgXml(markup: string, filterId: string): string | undefined {
  const opening = /<svg\b[^>]*>/i.exec(markup);
  const start = opening ? opening.index + opening[0].length : 0;
  const end = markup.toLowerCase().lastIndexOf('</svg>');
  if (!opening || opening[0].endsWith('/>') || end < start) return undefined;
  return [
    markup.slice(0, start),
    `<defs><filter id="${filterId}"><feColorMatrix type="matrix" values="${BLACK_MATRIX}"/></filter></defs>`,
    `<g filter="url(#${filterId})">${markup.slice(start, end)}</g>`,
    markup.slice(end),
  ].join('');
}

type BlackSvg = { xml?: string; failed: boolean };
const NONE: BlackSvg = { failed: false };

/** Loads a drawing and makes it black. */
export function useBlackSvgXml(uri: string | undefined, filterId: string): BlackSvg {
  const [loaded, setLoaded] = useState<BlackSvg & { uri?: string }>(NONE);
  useEffect(() => {
    if (!uri) return undefined;
    let isCurrent = true;
    const finish = (markup?: string) => {
      const xml = markup && blackenSvgXml(markup, filterId);
      if (isCurrent) setLoaded({ uri, xml, failed: !xml });
    };
    void loadSvg(uri).then(finish, () => finish());
    return () => {
      isCurrent = false;
    };
  }, [uri, filterId]);
  // The result of another address doesn't count.
  return loaded.uri === uri ? loaded : NONE;
}
