import { cloneElement } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ArrowUpIcon, COLORS, type ListIcon, ServerPicture, Typography } from '@/shared/ui';

type Props = {
  title: string;
  Icon?: ListIcon;
  iconUrl?: string | null;
  additionalInfo?: string | null;
  collapsed: boolean;
  onPress: () => void;
  /** Of the arrow, when it does something other than the rest. */
  onPressIcon?: () => void;
  testID?: string;
};

/** The first row of a group. The arrow is a sibling, not a child, because it may have an action of its own. */
export function MenuCollapsibleListHeader({
  title,
  Icon,
  iconUrl,
  additionalInfo,
  collapsed,
  onPress,
  onPressIcon,
  testID,
}: Props) {
  const highlighted = !collapsed && styles.highlighted;
  return (
    <View style={styles.row}>
      <Pressable
        role={onPressIcon ? 'link' : 'button'}
        aria-expanded={onPressIcon ? undefined : !collapsed}
        onPress={onPress}
        style={styles.main}
        testID={testID}
      >
        {iconUrl ? (
          <ServerPicture uri={iconUrl} width={20} />
        ) : (
          Icon && cloneElement(Icon, { fill: collapsed ? COLORS.Icons.Tertiary : COLORS.Icons.Brand })
        )}
        <View style={styles.texts}>
          <Text style={[styles.title, highlighted]}>{title}</Text>
          {additionalInfo ? <Text style={[styles.info, highlighted]}>{additionalInfo}</Text> : null}
        </View>
      </Pressable>
      <Pressable
        // Where the whole row folds the group, a screen reader should not find the arrow as well.
        accessible={!!onPressIcon}
        aria-hidden={!onPressIcon}
        tabIndex={onPressIcon ? 0 : -1}
        role="button"
        accessibilityLabel={title}
        aria-expanded={!collapsed}
        hitSlop={10}
        onPress={onPressIcon ?? onPress}
        style={styles.arrow}
        testID={testID && `${testID}.arrow`}
      >
        <ArrowUpIcon
          color={collapsed ? COLORS.Text.Primary : COLORS.Text.Brand}
          style={collapsed && styles.down}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingLeft: 16,
  },
  texts: { flex: 1 },
  title: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary },
  info: { ...Typography.Info, color: COLORS.Text.Info },
  highlighted: { color: COLORS.Text.Brand },
  arrow: { justifyContent: 'center', paddingHorizontal: 16 },
  down: { transform: [{ rotate: '180deg' }] },
});
