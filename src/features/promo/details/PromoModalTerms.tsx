import type { View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, FoldingCard, HtmlContent } from '@/shared/ui';

type Props = {
  rulesText: string;
  /** Scrolls the details until the view is visible. */
  reveal: (view: View | null) => void;
};

const TEXT_TAGS = { a: { color: COLORS.Text.Brand } };

/** The terms, folded at first. */
export function PromoModalTerms({ rulesText, reveal }: Props) {
  const { t } = useTranslation('promo');
  if (!rulesText.trim()) return null;
  return (
    <FoldingCard
      title={t('termsAndConditions')}
      onUnfolded={reveal}
      testID="promo-bonusRulesTextModal"
      toggleTestID="promo-bonusRulesTextModal.toggle"
    >
      <HtmlContent html={rulesText} tagsStyles={TEXT_TAGS} />
    </FoldingCard>
  );
}
