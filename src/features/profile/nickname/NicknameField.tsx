import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, TextInput, View } from 'react-native';
import { CheckmarkIcon, COLORS, CrossIcon, EditIcon, PressableOpacity, Typography } from '@/shared/ui';
import { useNicknameEditor } from './useNicknameEditor';

type Props = { userName: string; onErrorChange?: (hasError: boolean) => void };

/** The nickname with a pencil, which starts editing in place. */
export function NicknameField({ userName, onErrorChange }: Props) {
  const editor = useNicknameEditor(userName, onErrorChange);
  const { draft, editing, pending, saved, error } = editor;
  const [isInputShown, setInputShown] = useState(false);

  const save = async () => {
    await editor.saveNickname();
    setInputShown(false);
  };

  return (
    <View style={styles.field}>
      <View style={styles.row}>
        {!editing && (
          <>
            <Text numberOfLines={1} style={styles.value} testID="profile.nickname.value">
              {userName}
            </Text>
            <IconButton
              label={editor.editLabel}
              onPress={() => {
                editor.editNickname();
                setInputShown(true);
              }}
              color={COLORS.Transparent}
              testID="profile.nickname.edit"
            >
              <EditIcon width={20} height={20} color={COLORS.Icons.Brand} />
            </IconButton>
          </>
        )}
        {editing && (
          <>
            {isInputShown ? (
              <TextInput
                autoFocus
                value={draft}
                onChangeText={editor.changeDraft}
                editable={!pending}
                returnKeyType="done"
                submitBehavior="submit"
                onSubmitEditing={save}
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete="off"
                accessibilityLabel={editor.editLabel}
                maxFontSizeMultiplier={1.3}
                selectionColor={COLORS.Text.Brand}
                style={[styles.value, styles.input]}
                testID="profile.nickname.input"
              />
            ) : (
              <Text
                role="button"
                numberOfLines={1}
                onPress={pending ? undefined : () => setInputShown(true)}
                style={[styles.value, styles.input]}
                testID="profile.nickname.input"
              >
                {draft}
              </Text>
            )}
            <IconButton
              label={editor.saveLabel}
              onPress={save}
              disabled={pending}
              color={pending ? COLORS.Buttons.BrandClick : saved ? COLORS.Buttons.Brand : undefined}
              testID="profile.nickname.save"
            >
              {pending ? (
                <ActivityIndicator size="small" color={COLORS.Icons.Brand} testID="profile.nickname.loader" />
              ) : (
                <CheckmarkIcon
                  width={16}
                  height={16}
                  color={saved ? COLORS.Icons.Secondary : COLORS.Icons.Brand}
                />
              )}
            </IconButton>
            <IconButton
              label={editor.cancelLabel}
              onPress={() => {
                editor.cancelEditing();
                setInputShown(false);
              }}
              disabled={pending}
              testID="profile.nickname.cancel"
            >
              <CrossIcon width={12} height={12} color={COLORS.Icons.Primary} />
            </IconButton>
          </>
        )}
      </View>
      {error && (
        <Text role="alert" style={styles.error} testID="profile.nickname.error">
          {error}
        </Text>
      )}
    </View>
  );
}

type IconButtonProps = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  color?: string;
  testID: string;
  children: ReactNode;
};

const IconButton = ({ label, onPress, disabled, color, testID, children }: IconButtonProps) => (
  <PressableOpacity
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={6}
    onPress={onPress}
    style={[styles.button, color ? { backgroundColor: color } : null]}
    testID={testID}
  >
    {children}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  field: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  value: { ...Typography.Headline3Bold, flex: 1, minWidth: 0, color: COLORS.Text.Primary },
  input: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.Opacity.Gray,
  },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.Opacity.Gray,
  },
  error: { ...Typography.Info, color: COLORS.Text.Error },
});
