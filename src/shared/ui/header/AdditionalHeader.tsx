import { type ReactNode, type Ref, useContext } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { PressableOpacity } from '../button/PressableOpacity';
import { StepContext } from '../focus/useStepFocus';
import { ArrowRightIcon, FilterIcon } from '../icons';
import { COLORS, Typography } from '../theme';

export type AdditionalHeaderProps = {
  title?: string;
  titleRef?: Ref<Text>;
  /** Without the button its space stays, so that the title remains centred. */
  withBackBtn?: boolean;
  /** Replaces going back in the navigator; called even when there is nothing to go back to. */
  goBack?: () => void;
  withFilter?: boolean;
  isFilterOpened?: boolean;
  onFilterPress?: () => void;
  rightView?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  backButtonContainerStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
};

/** The plain title bar with a back arrow that most screens draw at their top. */
export function AdditionalHeader({
  title,
  titleRef,
  withBackBtn = true,
  goBack,
  withFilter,
  isFilterOpened,
  onFilterPress,
  rightView,
  containerStyle,
  backButtonContainerStyle,
  onLayout,
  testID,
}: AdditionalHeaderProps) {
  const leave = useGoBack();
  const steps = useContext(StepContext);
  const { t } = useTranslation(['stackNavigator', 'filters']);
  const part = (name: string) => testID && `${testID}.${name}`;

  return (
    <View style={[styles.bar, containerStyle]} onLayout={onLayout} testID={testID}>
      <View style={!withBackBtn && styles.hidden} aria-hidden={!withBackBtn} testID={part('hiddenView')}>
        <PressableOpacity
          accessibilityLabel={t('stackNavigator:back')}
          hitSlop={30}
          onPress={() => steps.hasJustReturned() || (goBack ?? leave)()}
          style={backButtonContainerStyle}
          testID={part('backButton')}
        >
          <ArrowRightIcon
            width={16}
            height={16}
            color={COLORS.Icons.Brand}
            style={styles.back}
            testID={part('backButton.icon')}
          />
        </PressableOpacity>
      </View>
      <View style={styles.titleArea} testID={part('titleContainer')}>
        <Text ref={titleRef} role="heading" numberOfLines={2} style={styles.title} testID={part('title')}>
          {title}
        </Text>
      </View>
      <View style={styles.actions} testID={part('actions.container')}>
        {withFilter && (
          <PressableOpacity
            accessibilityLabel={t('filters:show')}
            aria-expanded={isFilterOpened ?? false}
            hitSlop={15}
            onPress={() => onFilterPress?.()}
            testID={part('filter.button')}
          >
            <FilterIcon
              fill={isFilterOpened ? COLORS.Buttons.BrandClick : 'none'}
              testID={part('filter.button.icon')}
            />
          </PressableOpacity>
        )}
        {rightView}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: COLORS.Background.Black,
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
  back: { transform: [{ rotate: '180deg' }] },
  titleArea: { flex: 1, paddingHorizontal: 8 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
    minWidth: 16,
    // Buttons are higher than a title. The bar keeps its height, so that titles are at the same position on all
    // screens.
    marginVertical: -8,
  },
});
