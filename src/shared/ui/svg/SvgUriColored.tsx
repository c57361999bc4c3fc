import { useEffect, useEffectEvent, useId, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { errorReporting } from '@/shared/platform/errorReporting';
import { sanitizeSvg, withOwnIds } from './sanitizeSvg';
import { cacheSvg, downloadSvg, getCachedSvg, runningPrefetch } from './svgCache';

type Props = {
  uri: string;
  /** Markup drawn in place of the address; nothing is loaded then. */
  stringXml?: string;
  width?: number | string;
  height?: number | string;
  /** Colour of the whole drawing, unless it keeps its own. */
  color?: string;
  preserveColors?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoad?: () => void;
  onError?: (error: Error) => void;
};

/**
 * Draws an SVG picture of the server. The markup becomes vector elements of a fixed list and never reaches a
 * page as markup. It takes no space until it is there; another address keeps the old picture meanwhile.
 */
export function SvgUriColored({
  uri,
  stringXml,
  preserveColors = false,
  color,
  onLoad,
  onError,
  ...drawing
}: Props) {
  const [loaded, setLoaded] = useState(() => getCachedSvg(uri));
  const finish = useEffectEvent((picture: string | undefined) => {
    setLoaded(picture);
    if (picture) onLoad?.();
    else onError?.(new Error('SVG load failed'));
  });

  const hasMarkup = !!stringXml;
  useEffect(() => {
    if (hasMarkup) return;
    let isCurrent = true;
    const load = async () => {
      await runningPrefetch(uri);
      if (!isCurrent) return;
      let picture = getCachedSvg(uri);
      if (!picture) {
        picture = await downloadSvg(uri, preserveColors).catch(report);
        if (!isCurrent) return;
        if (picture) cacheSvg(uri, picture);
      }
      finish(picture);
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [uri, hasMarkup, preserveColors]);

  const xml = stringXml ? sanitizeSvg(stringXml, preserveColors) : loaded;
  const id = useId();
  return xml ? (
    <SvgXml xml={withOwnIds(xml, id)} color={preserveColors ? undefined : color} {...drawing} />
  ) : null;
}

function report(error: unknown): undefined {
  errorReporting.captureException(error);
  console.warn('SVG could not be loaded:', error);
}
