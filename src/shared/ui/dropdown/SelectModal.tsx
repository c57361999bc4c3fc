import { useDeferredValue, useEffect, useRef, useState } from 'react';
import {
  FlatList,
  Keyboard,
  Pressable,
  StyleSheet,
  Text,
  type TextInput,
  useWindowDimensions,
  View,
} from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { foldText } from '@/shared/lib/foldText';
import { KeyboardAvoidingView } from '@/shared/platform/keyboard';
import { canTypeAtOnce } from '../focus/focusInPage';
import { SearchIcon } from '../icons';
import { ClearButton } from '../inputs/FieldButton';
import { Input } from '../inputs/Input';
import { Overlay } from '../modal';
import { COLORS, Typography } from '../theme';

/** The items of a choice field, of any shape, and which of their properties hold the label and the value. */
export type Choices<Item> = {
  data: readonly Item[];
  labelField: keyof Item;
  valueField: keyof Item;
  /** The text of an item's row, when it differs from the label. */
  renderItemLabel?: (item: Item) => string;
  /** True when absent. */
  searchable?: boolean;
  searchPlaceholder?: string;
};

type ListProps<Item> = Choices<Item> & {
  selectedValue: string;
  onSelect: (item: Item) => void;
  testID?: string;
};

type Props<Item> = ListProps<Item> & {
  visible: boolean;
  /** Accessible name: what is chosen here. */
  label: string;
  onClose: () => void;
};

/** The list of a choice field, above the dimmed screen and the keyboard. */
export function SelectModal<Item>({ visible, label, onClose, ...list }: Props<Item>) {
  const { width, height } = useWindowDimensions();
  return (
    <Overlay
      isVisible={visible}
      label={label}
      onClose={() => {
        Keyboard.dismiss();
        onClose();
      }}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.centre}>
        <View style={[styles.panel, { width: Math.min(width - 32, 440), maxHeight: height * 0.6 }]}>
          {/* Remounts each time, so that every opening starts with an empty search. */}
          <ChoiceList {...list} />
        </View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

function ChoiceList<Item>({
  data,
  labelField,
  valueField,
  renderItemLabel,
  searchable = true,
  searchPlaceholder,
  selectedValue,
  onSelect,
  testID,
}: ListProps<Item>) {
  const { t } = useTranslation('searchInput');
  const [query, setQuery] = useState('');
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (!canTypeAtOnce) return undefined;
    // Only after the dialog has stored where the focus was, which it restores when it closes.
    const focusing = setTimeout(() => field.current?.focus(), 0);
    return () => clearTimeout(focusing);
  }, []);
  const wanted = foldText(useDeferredValue(query));
  const isSearching = wanted !== '';
  const labels = isSearching ? data.map((item) => foldText(String(item[labelField]))) : [];
  const shown = isSearching ? data.filter((_, index) => labels[index]?.includes(wanted)) : data;

  return (
    <>
      {searchable && (
        <View style={styles.search}>
          <Input
            role="searchbox"
            ref={field}
            value={query}
            onChangeText={setQuery}
            placeholder={searchPlaceholder}
            autoCorrect={false}
            autoComplete="off"
            returnKeyType="search"
            leftIconComponent={<SearchIcon width={14} height={14} />}
            rightIconComponent={query ? <ClearButton onPress={() => setQuery('')} /> : undefined}
            FooterTextComponent={false}
            containerStyle={styles.searchBox}
            style={styles.searchText}
            placeholderTextColor={COLORS.PaymentForm.InputPlaceholder}
            testID={testID && `${testID}.search`}
          />
        </View>
      )}
      <FlatList
        role="radiogroup"
        data={shown}
        keyExtractor={(item) => String(item[valueField])}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        testID={testID}
        ListEmptyComponent={
          <View aria-live="polite">
            <Text style={styles.nothing}>{t('nothingFound')}</Text>
          </View>
        }
        renderItem={({ item }) => {
          const value = String(item[valueField]);
          const isSelected = value === selectedValue;
          return (
            <Pressable
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelect(item)}
              style={({ pressed }) => [styles.row, (pressed || isSelected) && styles.selectedRow]}
              testID={testID && `${testID}.item.${value}`}
            >
              <Text style={[styles.rowText, isSelected && styles.selectedText]}>
                {renderItemLabel ? renderItemLabel(item) : String(item[labelField])}
              </Text>
            </Pressable>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  panel: {
    flexShrink: 1,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.PaymentForm.DropdownItem,
  },
  search: { padding: 8 },
  searchBox: {
    backgroundColor: COLORS.PaymentForm.DropdownSearch,
    borderColor: COLORS.PaymentForm.DropdownItemBorder,
  },
  searchText: { color: COLORS.PaymentForm.DropdownItemText },
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: COLORS.PaymentForm.DropdownItemBorder,
  },
  selectedRow: { backgroundColor: COLORS.PaymentForm.DropdownItemSelected },
  rowText: { ...Typography.BodyRegular, color: COLORS.PaymentForm.DropdownItemText },
  selectedText: { color: COLORS.PaymentForm.DropdownItemTextSelected },
  nothing: {
    ...Typography.BodyRegular,
    padding: 16,
    textAlign: 'center',
    color: COLORS.PaymentForm.DropdownItemText,
  },
});
