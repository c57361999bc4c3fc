import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Typography } from '@/shared/ui';
import { MenuCollapsibleList, type MenuEntry } from './MenuCollapsibleList';

const LANGUAGES = [
  { code: 'en', flag: '🇺🇸' },
  { code: 'ru', flag: '🇷🇺' },
  { code: 'es', flag: '🇪🇸' },
] as const;

/** The current language, with the others to choose from below it. */
export function LanguageSelector() {
  const { t, i18n } = useTranslation('languageSelector');
  const current = LANGUAGES.find(({ code }) => code === i18n.resolvedLanguage);
  const entry = ({ code, flag }: (typeof LANGUAGES)[number]): MenuEntry => ({
    title: t(code),
    icon: <Flag text={flag} />,
    testID: `menu.language.${code}`,
  });
  return (
    <MenuCollapsibleList
      firstItemColored
      data={[
        { ...entry(current ?? LANGUAGES[0]), testID: 'menu.language' },
        ...LANGUAGES.filter((language) => language !== current).map((language) => ({
          ...entry(language),
          onPress: () => void i18n.changeLanguage(language.code),
        })),
      ]}
    />
  );
}

/** Flags ignore the colour of the row's icons. */
const Flag = ({ text }: { text: string; fill?: unknown }) => (
  <Text aria-hidden style={styles.flag}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ flag: { ...Typography.ButtonSmallRegular, fontSize: 16 } });
