import { Image } from 'react-native';
import Svg, { Defs, FeColorMatrix, Filter, G, type SvgProps } from 'react-native-svg';
import { useAppConfig } from '@/entities/app-config';
import { isSvgAddress } from '@/shared/lib/urls';
import { drawLogo, SvgUriColored } from '@/shared/ui';
import { WHEEL_COLORS } from '../style/theme';
import { BLACK_MATRIX, useBlackSvgXml } from './blackSvg';

type Props = { width: number; height: number };

const FILTER_ID = 'wheel-hub-logo-black';

/** The brand's logo in black: the one that the server sends for the header, else the built-in one. */
export function WheelHubLogo({ width, height }: Props) {
  const uri = useAppConfig().config?.icons?.header?.url;
  const isDrawing = !!uri && isSvgAddress(uri);
  const { xml, failed } = useBlackSvgXml(isDrawing ? uri : undefined, FILTER_ID);
  if (uri && !isDrawing) {
    const style = { width, height, tintColor: WHEEL_COLORS.hubLogo };
    return <Image aria-hidden source={{ uri }} resizeMode="contain" style={style} />;
  }
  if (uri && xml)
    return <SvgUriColored uri={uri} stringXml={xml} width={width} height={height} preserveColors />;
  return uri && !failed ? null : <BuiltInLogo width={width} height={height} />;
}

/** Read once: a logo is a plain function whose root has the drawing's view box. */
const { viewBox, children }: SvgProps = drawLogo({}).props;

const BuiltInLogo = ({ width, height }: Props) => (
  <Svg width={width} height={height} viewBox={viewBox} fill="none">
    <Defs>
      <Filter id={FILTER_ID}>
        <FeColorMatrix type="matrix" values={BLACK_MATRIX} />
      </Filter>
    </Defs>
    <G filter={`url(#${FILTER_ID})`}>{children}</G>
  </Svg>
);
