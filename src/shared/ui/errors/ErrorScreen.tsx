import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '../button';
import { AdditionalHeader } from '../header';
import { errorCasinoPicture, errorPicture, warningPicture } from '../images';
import { READABLE_WIDTH } from '../screen/readableWidth';
import { COLORS, Typography } from '../theme';

export enum ErrorScreenType {
  OneButton = 0,
  TwoButton = 1,
}

export enum ErrorScreenImageType {
  Warning = 0,
  Error = 1,
  Casino = 2,
}

const pictures: Record<ErrorScreenImageType, typeof errorPicture> = {
  [ErrorScreenImageType.Warning]: warningPicture,
  [ErrorScreenImageType.Error]: errorPicture,
  [ErrorScreenImageType.Casino]: errorCasinoPicture,
};

type Props = {
  type?: ErrorScreenType;
  imageType?: ErrorScreenImageType;
  /** Of the title bar. */
  title?: string;
  header?: string;
  info?: string;
  /** Only a screen with two buttons offers to try again. */
  onTryAgainPress?: () => void;
  /** Look of the way home when it is the only button. */
  goHomeBtnType?: ButtonType;
};

/** A whole screen for something that cannot be shown, with a button to the home. The parent handles the safe area. */
export function ErrorScreen({
  type = ErrorScreenType.OneButton,
  imageType = ErrorScreenImageType.Casino,
  title = '',
  header,
  info,
  onTryAgainPress,
  goHomeBtnType = ButtonType.Secondary,
}: Props) {
  const { t } = useTranslation('errorScreen');
  const navigation = useNavigation();
  const hasTwoButtons = type === ErrorScreenType.TwoButton;
  // Goes back to the existing tab bar instead of opening a second one.
  const goHome = () =>
    navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Home }, { pop: true });

  return (
    <View style={styles.screen}>
      <AdditionalHeader title={title} />
      <View style={styles.content}>
        <View style={styles.texts}>
          {header && (
            <Text role="heading" style={styles.header}>
              {header}
            </Text>
          )}
          {info && <Text style={styles.info}>{info}</Text>}
        </View>
        <Image source={pictures[imageType] ?? errorCasinoPicture} />
        <View style={styles.buttons}>
          {hasTwoButtons && (
            <Button
              title={t('tryAgainButton')}
              onPress={onTryAgainPress}
              wrapperStyle={styles.button}
              testID="errorScreen.tryAgain.button"
            />
          )}
          <Button
            title={t('goHomeButton')}
            type={hasTwoButtons ? ButtonType.Secondary : goHomeBtnType}
            onPress={goHome}
            wrapperStyle={styles.button}
            testID="errorScreen.goHome.button"
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: 16,
    width: '100%',
    maxWidth: READABLE_WIDTH,
    padding: 16,
  },
  texts: { gap: 16 },
  header: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  info: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 8, width: '100%' },
  button: { flex: 1 },
});
