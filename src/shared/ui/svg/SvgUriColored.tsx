import { type ReactNode, useEffect, useEffectEvent, useId, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { errorReporting } from '@/shared/platform/errorReporting';
import { sanitizeSvg, withCurrentColor, withOwnIds } from './sanitizeSvg';
import { getCachedSvg, loadSvg } from './svgCache';

type Props = {
  uri: string;
  /** Markup to render in place of the address; then nothing is loaded. */
  stringXml?: string;
  width?: number | string;
  height?: number | string;
  /** How the drawing fills a box of another shape, as in SVG. */
  preserveAspectRatio?: string;
  /** Colour of the whole drawing; without it the drawing keeps its own. */
  color?: string;
  preserveColors?: boolean;
  /** Shown until the picture has loaded, and when it can't be loaded. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoad?: () => void;
  onError?: (error: Error) => void;
};

/**
 * Renders an SVG picture from the server. Its markup is converted to a fixed list of vector elements and is never
 * inserted into a page. Without a `fallback` it takes no space until it has loaded; when the address changes, the old
 * picture stays meanwhile.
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
