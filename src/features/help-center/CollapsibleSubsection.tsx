import { FoldingCard, HtmlContent } from '@/shared/ui';
import type { HelpCenterSubsection } from './useHelpCenter';

/** A question that unfolds its answer. */
export const CollapsibleSubsection = ({
  subsection: { id, title, content },
}: {
  subsection: HelpCenterSubsection;
}) => (
  <FoldingCard title={title ?? ''} toggleTestID={`helpCenter.question.${id}`}>
    <HtmlContent html={content ?? ''} />
  </FoldingCard>
);
