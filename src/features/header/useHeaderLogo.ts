import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { loadSvg } from '@/shared/ui';
import { LOGO_HEIGHT, LOGO_MAX_WIDTH } from './constants';
import { getContainedLogoSize, getSvgAspectRatio } from './logoSize';

/** Every tab and stack has its own header, which share this measurement. */
const measuredRatios = new Map<string, number>();

async function measureRatio(url: string): Promise<number | undefined> {
  if (isSvgAddress(url)) return getSvgAspectRatio(await loadSvg(url));
  const { width, height } = await Image.getSize(url);
  return width && height ? width / height : undefined;
}

/** The size of the header's logo. Until a new logo is measured, the old ratio is used. */
export function useHeaderLogo(url: string | undefined) {
  const [ratio, setRatio] = useState(() => (url ? measuredRatios.get(url) : undefined));

  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    const measure = async () => {
      const measured = measuredRatios.get(url) ?? (await measureRatio(url));
      if (!measured) return;
      measuredRatios.set(url, measured);
      if (isCurrent) setRatio(measured);
    };
    // A logo that cannot be measured keeps the size that it has.
    measure().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [url]);

  return { isSvg: !!url && isSvgAddress(url), ...getContainedLogoSize(ratio, LOGO_MAX_WIDTH, LOGO_HEIGHT) };
}
