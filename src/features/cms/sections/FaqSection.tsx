import { StyleSheet, Text, View } from 'react-native';
import { keepGood } from '@/shared/lib/keepGood';
import { listKeys } from '@/shared/lib/listKeys';
import {
  Button,
  ButtonType,
  COLORS,
  FoldingCard,
  followLink,
  HtmlContent,
  READABLE_WIDTH,
  Typography,
} from '@/shared/ui';
import type { SectionKind, SectionProps } from './SectionFrame';

/** What players often ask, with a way to the rest of the answers. */
function Faq({ section: { faq } }: SectionProps) {
  const title = faq?.blockTitle?.trim();
  const buttonText = faq?.buttonText?.trim();
  const link = faq?.mobileLink?.trim();
  const questions = keepGood(faq?.questions);
  const keys = listKeys(questions.map(({ id }) => id));
  return (
    <View style={styles.section} testID="cms-faq">
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.questions}>
        {questions.map(({ id, questionTitle, answer }, index) => (
          <FoldingCard
            key={keys[index]}
            title={questionTitle ?? ''}
            testID={`cms-faq.question.${id}`}
            toggleTestID={`cms-faq.question.${id}.toggle`}
          >
            <HtmlContent html={answer ?? ''} baseStyle={styles.answer} tagsStyles={headings} />
          </FoldingCard>
        ))}
      </View>
      {buttonText && link && (
        <Button
          type={ButtonType.SecondaryGray}
          title={buttonText}
          onPress={() => followLink(link)}
          testID="cms-faq.navigation-button"
        />
      )}
    </View>
  );
}

export const FaqSection: SectionKind = {
  name: 'CmsFaqSection',
  Content: Faq,
  // Its questions come with the page.
  Skeleton: () => null,
  isEmpty: ({ faq }) => !faq?.questions?.length,
};

const styles = StyleSheet.create({
  section: { gap: 16, maxWidth: READABLE_WIDTH, marginHorizontal: 16, marginBottom: 16 },
  title: { ...Typography.Headline1Bold, lineHeight: 24, color: COLORS.Text.Primary },
  questions: { gap: 8 },
  answer: { ...Typography.BodyRegular, lineHeight: 20, color: COLORS.Text.Disable },
});

/** Smaller than the title of the question. */
const headings = {
  h1: { ...Typography.Headline1Bold, marginBottom: 10 },
  h2: { ...Typography.Headline2Bold, marginBottom: 10 },
  h3: { ...Typography.Headline3Bold, marginBottom: 10 },
  h4: { ...Typography.TitleBold, marginBottom: 10 },
};
