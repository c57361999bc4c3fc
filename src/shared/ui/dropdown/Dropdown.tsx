import { type ReactNode, useRef, useState } from 'react';
import {
  FlatList,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { ArrowRightIcon } from '../icons';
import { Overlay } from '../modal/Overlay';
import { COLORS } from '../theme';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  selectedKey?: string;
  onSelect: (item: Item) => void;
  renderItem: (item: Item) => ReactNode;
  rowHeight: number;
  /** Accessible name: what is chosen here. */
  label: string;
  /** The closed box's content. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const GAP = 8;
const MARGIN = 32;
const LIST_HEIGHT = 320;

/** A box that opens a list of choices below it, or above it where there is more room. */
export function Dropdown<Item>(props: Props<Item>) {
  const { items, keyOf, selectedKey, onSelect, renderItem, rowHeight, label, children, style, testID } =
    props;
  const box = useRef<View>(null);
  const screen = useWindowDimensions();
  /** Position of the open list. */
  const [place, setPlace] = useState<ViewStyle>();

  const open = () =>
    box.current?.measureInWindow((_x, y, _width, height) => {
      const below = screen.height - y - height - 2 * GAP;
      const above = y - 2 * GAP;
      const isBelow = below >= Math.min(LIST_HEIGHT, above);
      const room = { maxHeight: Math.min(LIST_HEIGHT, isBelow ? below : above) };
      setPlace(isBelow ? { ...room, top: y + height + GAP } : { ...room, bottom: screen.height - y + GAP });
    });
  const close = () => setPlace(undefined);

  const selectedIndex = items.findIndex((item) => keyOf(item) === selectedKey);
  return (
    <>
      <Pressable
        ref={box}
        role="combobox"
        accessibilityLabel={label}
        // While its list is open, the box can't be reached.
        aria-expanded={false}
        onPress={open}
        style={[styles.box, style]}
        testID={testID}
      >
        {children}
        <ArrowRightIcon width={8} height={8} style={place ? styles.arrowUp : styles.arrowDown} />
      </Pressable>
      <Overlay isVisible={!!place} label={label} onClose={close} isDimmed={false} animation="none">
        <FlatList
          role="radiogroup"
          data={items}
          keyExtractor={keyOf}
          initialScrollIndex={Math.max(selectedIndex, 0)}
          getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
          keyboardShouldPersistTaps="handled"
          style={[styles.list, place]}
          renderItem={({ item, index }) => (
            <Pressable
              role="radio"
              aria-checked={index === selectedIndex}
              onPress={() => {
                close();
                onSelect(item);
              }}
              style={[styles.row, { height: rowHeight }, index === selectedIndex && styles.selected]}
              testID={testID && `${testID}.option.${keyOf(item)}`}
            >
              {renderItem(item)}
            </Pressable>
          )}
        />
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  arrowDown: { transform: [{ rotate: '90deg' }] },
  arrowUp: { transform: [{ rotate: '270deg' }] },
  list: {
    position: 'absolute',
    left: MARGIN,
    right: MARGIN,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Background.Card,
  },
  row: { justifyContent: 'center', paddingHorizontal: 16, borderRadius: 8 },
  selected: { backgroundColor: COLORS.Background.Body },
});
