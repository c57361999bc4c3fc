import { createContext, type ReactNode, useContext } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme';
import { PulsingView } from './PulsingView';

export enum SkeletonShape {
  RECTANGLE = 'rectangle',
  CIRClE = 'circle',
  ROUNDED = 'rounded',
}

/** Default colour of the blocks. Cards set another one, because this one is invisible on them. */
export const SkeletonColor = createContext<string>(COLORS.Background.BG_light);

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  shape?: SkeletonShape;
  borderRadius?: number;
  backgroundColor?: string;
  /** Applied last, also after the pulse. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const GroupContext = createContext(false);

/** A placeholder block for loading content; all blocks pulse in sync. */
export const Skeleton = (props: Props) =>
  useContext(GroupContext) ? <Block {...props} /> : <PulsingBlock {...props} />;

const Block = (props: Props) => <View style={[useShape(props), props.style]}>{props.children}</View>;

const PulsingBlock = (props: Props) => (
  <PulsingView shape={useShape(props)} style={props.style}>
    {props.children}
  </PulsingView>
);

/** The blocks inside share one animation: many separate ones would drop frames on a cheap phone. */
export const SkeletonGroup = ({ style, children }: Pick<Props, 'style' | 'children'>) => (
  <GroupContext.Provider value={true}>
    <PulsingView style={style}>{children}</PulsingView>
  </GroupContext.Provider>
);

function useShape({
  width = '100%',
  height,
  shape = SkeletonShape.ROUNDED,
  borderRadius = 4,
  backgroundColor,
}: Props) {
  const usualColor = useContext(SkeletonColor);
  const corners = {
    [SkeletonShape.RECTANGLE]: 0,
    [SkeletonShape.CIRClE]: typeof height === 'number' ? height / 2 : 0,
    [SkeletonShape.ROUNDED]: borderRadius,
  };
  return { width, height, borderRadius: corners[shape], backgroundColor: backgroundColor ?? usualColor };
}
