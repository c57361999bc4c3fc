import type { RefObject } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { SearchIcon } from '../icons';
import { COLORS, Typography } from '../theme';
import { ClearButton } from './FieldButton';

type Props = {
  /** The typed text, controlled by the screen. */
  value: string;
  setValue: (text: string) => void;
  /** Called for each edit that leaves something to search for. */
  onChangeText?: (text: string) => void;
  clearSearch?: () => void;
  placeholder?: string;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  ref: RefObject<TextInput | null>;
  testID?: string;
};

export function SearchInput(props: Props) {
  const { value, setValue, onChangeText, clearSearch, loading = false, style, ref, testID } = props;
  const { t } = useTranslation('searchInput');
  const placeholder = props.placeholder ?? t('placeholder');
  const clear = () => {
    clearSearch?.();
    setValue('');
  };
  const edit = (text: string) => {
    if (!text.trim()) return clear();
    onChangeText?.(text);
    setValue(text);
  };

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => ref.current?.focus()}
      style={[styles.box, style]}
      testID={testID}
    >
      <SearchIcon width={14} height={14} color={COLORS.Icons.Tertiary} />
      <TextInput
        ref={ref}
        role="searchbox"
        accessibilityLabel={placeholder}
        value={value}
        onChangeText={edit}
        placeholder={placeholder}
        placeholderTextColor={COLORS.Opacity.White[40]}
        selectionColor={COLORS.Text.Primary}
        autoCorrect={false}
        returnKeyType="search"
        style={styles.text}
      />
      {loading && value ? (
        <ActivityIndicator size="small" color={COLORS.Icons.Brand} style={styles.spinner} />
      ) : null}
      {value ? <ClearButton onPress={clear} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.Divider.Light,
    backgroundColor: COLORS.Background.Card,
  },
  text: {
    ...Typography.ButtonSmallRegular,
    flex: 1,
    alignSelf: 'stretch',
    paddingVertical: 0,
    color: COLORS.Text.Tertiary,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  spinner: { height: 14 },
});
