import { type ReactNode, useRef, useState } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView, KeyboardStickyView } from '@/shared/platform/keyboard';
import { useStepFocus } from '../focus/useStepFocus';
import { Gradient } from '../gradient';
import { AdditionalHeader, type AdditionalHeaderProps } from '../header';
import { RefreshControl } from '../scroll';
import { COLORS } from '../theme';
import { useScreenInsets } from './coveredEdges';
import { Loaded, type LoadedProps } from './Loaded';
import { READABLE_WIDTH } from './readableWidth';
import { ScrollAreaContext } from './scrollArea';
import { useHiddenRest } from './useHiddenRest';
import { useRefresh } from './useRefresh';

type Frame = {
  /** The title bar. Screens whose navigator draws one leave it out. */
  header?: AdditionalHeaderProps;
  /** Names the step of a flow that stays on its route. A new step moves the focus to its title. */
  step?: string;
  /** Pull to refresh. By default a screen with a `load` refetches that. */
  onRefresh?: () => Promise<unknown>;
  /** False for content that scrolls itself, such as a list or a web page. */
  scrolls?: boolean;
  /** For pictures, grids and strips: the content uses the whole width of a tablet. */
  isWide?: boolean;
  /** Stays below the content and above the keyboard, for the screen's main button. */
  footer?: ReactNode;
  /** The colour of the fade above the footer, when the content has a background of its own. */
  fade?: readonly string[];
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

type Props<Data> = Frame & ({ load?: undefined; children?: ReactNode } | LoadedProps<Data>);

/**
 * The frame of every screen: background, title bar, safe areas, and content that scrolls and keeps the focused field
 * above the keyboard. With a `load` it also shows the loading, failed and empty states.
 */
export function Screen<Data>(props: Props<Data>) {
  const { header, step = '', scrolls = true, isWide = false, footer, fade, contentStyle, testID } = props;
  const { top, bottom } = useScreenInsets();
  const title = useStepFocus(step);
  const onRefresh = props.onRefresh ?? props.load?.refetch;
  const content = props.load ? <Loaded {...props} /> : props.children;
  const width = !isWide && styles.readable;
  const room = footer ? 16 : bottom + 16;
  const [footerHeight, setFooterHeight] = useState(0);
  const rest = useHiddenRest(room, footer ? FADE_HEIGHT : 0);

  return (
    <View style={[styles.screen, { paddingTop: top }]} testID={testID}>
      {header && <AdditionalHeader {...header} titleRef={title} />}
      {scrolls ? (
        <Scroller
          onRefresh={onRefresh}
          coveredHeight={footer ? footerHeight : 0}
          style={[styles.content, width, { paddingBottom: room }, contentStyle]}
          {...rest.events}
        >
          {content}
        </Scroller>
      ) : (
        <View style={[styles.fill, width, contentStyle]}>{content}</View>
      )}
      {footer && (
        <KeyboardStickyView offset={{ opened: bottom }}>
          <View
            onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
            style={[
              styles.footer,
              width,
              { paddingBottom: bottom + 16, backgroundColor: COLORS.Background.Main },
            ]}
          >
            <Gradient
              angle={180}
              colors={fade ?? FADE}
              style={[styles.fade, scrolls && { opacity: rest.height / FADE_HEIGHT }]}
            />
            {footer}
          </View>
        </KeyboardStickyView>
      )}
    </View>
  );
}

type ScrollerProps = Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'> & {
  onRefresh: (() => Promise<unknown>) | undefined;
  /** The height of everything between the keyboard and the focused field. */
  coveredHeight: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

function Scroller({ onRefresh, coveredHeight, style, children, ...events }: ScrollerProps) {
  const refresh = useRefresh(async () => onRefresh?.());
  const frame = useRef<View>(null);
  const [roomBelow, keepRoomBelow] = useState(0);
  return (
    <ScrollAreaContext value={{ frame, keepRoomBelow }}>
      <View ref={frame} style={styles.fill}>
        <KeyboardAwareScrollView
          {...events}
          scrollEventThrottle={16}
          bottomOffset={Math.max(24, roomBelow) + coveredHeight}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={style}
          style={styles.fill}
          refreshControl={onRefresh && <RefreshControl {...refresh} />}
        >
          {children}
        </KeyboardAwareScrollView>
      </View>
    </ScrollAreaContext>
  );
}

const FADE = [COLORS.Background.MainTransparent, COLORS.Background.Main];
const FADE_HEIGHT = 24;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  readable: { width: '100%', maxWidth: READABLE_WIDTH, alignSelf: 'center' },
  footer: { paddingTop: 8, paddingHorizontal: 16 },
  fade: {
    position: 'absolute',
    right: 16,
    bottom: '100%',
    left: 16,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
});
