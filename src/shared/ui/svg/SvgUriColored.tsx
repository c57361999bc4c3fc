import { type ReactNode, useEffect, useEffectEvent, useId, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { errorReporting } from '@/shared/platform/errorReporting';
import { sanitizeSvg, withCurrentColor, withOwnIds } from './sanitizeSvg';
import { getCachedSvg, loadSvg } from './svgCache';

type Props = {
  uri: string;
  /** Markup drawn in place of the address; nothing is loaded then. */
  stringXml?: string;
  width?: number | string;
  height?: number | string;
  /** How the drawing fills a box of another shape, in the words of SVG. */
  preserveAspectRatio?: string;
  /** Colour of the whole drawing, unless it keeps its own. */
  color?: string;
  preserveColors?: boolean;
  /** Stands there until the picture does, and for good when it cannot be loaded. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoad?: () => void;
  onError?: (error: Error) => void;
};

/**
 * Draws an SVG picture of the server. The markup becomes vector elements of a fixed list and never reaches a
 * page as markup. Without a `fallback` it takes no space until it is there; another address keeps the old picture meanwhile.
 */
export function SvgUriColored({
  uri,
  stringXml,
  preserveColors = false,
  fallback = null,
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
      const picture = await loadSvg(uri).catch(report);
      if (isCurrent) finish(picture);
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [uri, hasMarkup]);

  const id = useId();
  const markup = stringXml ? sanitizeSvg(stringXml) : loaded;
  if (!markup) return fallback;
  const xml = withOwnIds(preserveColors ? markup : withCurrentColor(markup), id);
  return <SvgXml xml={xml} color={preserveColors ? undefined : color} {...drawing} />;
}

function report(error: unknown): undefined {
  errorReporting.captureException(error);
  console.warn('SVG could not be loaded:', error);
}
