import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  type WithTimingConfig,
  withTiming,
} from 'react-native-reanimated';
import { COLORS, Typography } from '../theme';
import { type OptionBox, STRIP_INSET, scrollTarget } from './scrollTarget';

/** Three options on the narrowest phones: titles are smaller there and may take two lines. */
const NARROW_SHARE = 100;

type SwitchOption<Value extends string = string> = { title: string; value: Value };

type Props<Value extends string = string> = {
  states: readonly SwitchOption<Value>[];
  /** Called by presses only. The caller's own state starts with the option of `initialStateIndex`. */
  onChange: (value: Value) => void;
  initialStateIndex?: number;
  disabled?: boolean;
  /** Options as wide as their titles in a strip that scrolls; otherwise they share the width. */
  scrollable?: boolean;
  animationConfig?: WithTimingConfig;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const ANIMATION: WithTimingConfig = { duration: 300, easing: Easing.bezier(0.25, 0.46, 0.45, 0.94) };

/** The segmented switch: a highlight slides under the chosen option. */
export function SwitchSelector<Value extends string>(props: Props<Value>) {
  const { states, initialStateIndex = 0, onChange, scrollable } = props;
  const [selected, setSelected] = useState(states[initialStateIndex]?.value);
  const select = (value: Value) => {
    setSelected(value);
    onChange(value);
  };
  const index = states.findIndex(({ value }) => value === selected);
  const Strip = scrollable ? ScrollingStrip : FixedStrip;
  return <Strip {...props} index={index} select={select} />;
}

type StripProps<Value extends string> = Props<Value> & {
  index: number;
  select: (value: Value) => void;
};

function FixedStrip<Value extends string>(props: StripProps<Value>) {
  const { states, index, animationConfig, containerStyle, testID } = props;
  const [width, setWidth] = useState(0);
  const share = width / states.length;
  return (
    <View role="tablist" style={[styles.pill, containerStyle]} testID={testID}>
      <View style={styles.strip} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && <Highlight x={index * share} width={share} config={animationConfig} testID={testID} />}
        {states.map((option, position) => (
          <Option
            key={option.value}
            {...props}
            option={option}
            position={position}
            style={styles.equal}
            isNarrow={share < NARROW_SHARE}
          />
        ))}
      </View>
    </View>
  );
}

function ScrollingStrip<Value extends string>(props: StripProps<Value>) {
  const { states, index, animationConfig, containerStyle, testID } = props;
  const [boxes, setBoxes] = useState<readonly (OptionBox | undefined)[]>([]);
  const scroll = useRef<ScrollView>(null);
  const visible = useRef({ offset: 0, width: 0 });
  const previous = useRef(props.initialStateIndex ?? 0);
  const measured = boxes.filter(Boolean).length === states.length;

  useEffect(() => {
    if (!measured) return;
    const target = scrollTarget(boxes, index, previous.current, visible.current);
    if (index >= 0) previous.current = index;
    if (target === 'end') scroll.current?.scrollToEnd();
    else if (target !== undefined) scroll.current?.scrollTo({ x: target });
  }, [boxes, index, measured]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        visible.current.offset = nativeEvent.contentOffset.x;
      }}
      onLayout={({ nativeEvent }) => {
        visible.current.width = nativeEvent.layout.width;
      }}
      contentContainerStyle={styles.scrollContent}
      style={[styles.scroll, containerStyle]}
    >
      <View role="tablist" style={styles.pill} testID={testID}>
        <View style={styles.strip}>
          {measured && <Highlight {...boxes[index]} config={animationConfig} testID={testID} />}
          {states.map((option, position) => (
            <Option
              key={option.value}
              {...props}
              option={option}
              position={position}
              style={styles.natural}
              onBox={(measuredBox) => setBoxes((all) => Object.assign([...all], { [position]: measuredBox }))}
            />
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

type OptionProps<Value extends string> = StripProps<Value> & {
  option: SwitchOption<Value>;
  position: number;
  style: ViewStyle;
  isNarrow?: boolean;
  onBox?: (box: OptionBox) => void;
};

function Option<Value extends string>(props: OptionProps<Value>) {
  const {
    option,
    position,
    index,
    select,
    disabled = false,
    scrollable,
    style,
    isNarrow,
    onBox,
    testID,
  } = props;
  const selected = position === index;
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      accessibilityLabel={option.title}
      disabled={disabled}
      // Not disabled, because screen readers would call the selected option unavailable.
      onPress={selected ? undefined : () => select(option.value)}
      onLayout={onBox && (({ nativeEvent: { layout } }) => onBox({ x: layout.x, width: layout.width }))}
      style={({ pressed }) => [styles.option, style, pressed && !selected && styles.pressed]}
      testID={testID && `${testID}.option.${option.value}`}
    >
      <Text
        numberOfLines={scrollable ? undefined : isNarrow ? 2 : 1}
        adjustsFontSizeToFit={!scrollable}
        maxFontSizeMultiplier={isNarrow ? 1.2 : 1.3}
        style={[styles.title, isNarrow && styles.narrowTitle]}
      >
        {option.title}
      </Text>
    </Pressable>
  );
}

type HighlightProps = Partial<OptionBox> & { config?: WithTimingConfig; testID?: string };

/** Without a position it stays where it is. */
function Highlight({ x, width, config = ANIMATION, testID }: HighlightProps) {
  const left = useSharedValue(x ?? 0);
  const breadth = useSharedValue(width ?? 0);
  const place = useAnimatedStyle(() => ({
    width: breadth.get(),
    transform: [{ translateX: left.get() }],
  }));
  useEffect(() => {
    if (x === undefined || width === undefined) return;
    left.set(withTiming(x, config));
    breadth.set(withTiming(width, config));
  }, [x, width, left, breadth, config]);
  return <Animated.View style={[styles.highlight, place]} testID={testID && `${testID}.active`} />;
}

const styles = StyleSheet.create({
  pill: { height: 42, padding: 4, borderRadius: 32, backgroundColor: COLORS.Background.Card },
  strip: { flex: 1, flexDirection: 'row' },
  scroll: { flexGrow: 0 },
  scrollContent: { paddingHorizontal: STRIP_INSET },
  highlight: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    borderRadius: 32,
    backgroundColor: COLORS.Gray[50],
  },
  option: { alignItems: 'center', justifyContent: 'center', borderRadius: 32 },
  equal: { flex: 1, paddingHorizontal: 1 },
  natural: { paddingHorizontal: 16 },
  pressed: { opacity: 0.5 },
  title: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary, textAlign: 'center' },
  narrowTitle: { fontSize: 12, lineHeight: 14 },
});
