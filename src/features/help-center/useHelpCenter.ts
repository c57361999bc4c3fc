import { useQuery } from '@apollo/client/react';
import type { DocumentType } from '@/shared/api/content';
import { keepGood, readList } from '@/shared/lib/keepGood';
import type { Load } from '@/shared/ui';
import { HelpCenterDocument, type HelpCenterSectionFragmentDoc } from './api/helpCenter.content';

type ServerSection = DocumentType<typeof HelpCenterSectionFragmentDoc>;
export type HelpCenterSubsection = NonNullable<ServerSection['subsections']>[number];
type HelpCenterSection = Omit<ServerSection, 'subsections'> & { subsections: HelpCenterSubsection[] };

/** The questions and answers, in the server's order; both screens share one answer. */
export function useHelpCenter(): Load<HelpCenterSection[]> {
  const {
    data: answer,
    loading,
    refetch,
    error,
  } = useQuery(HelpCenterDocument, {
    context: { needsAnswer: true },
  });
  const sections = readList(answer?.helpCenter?.helpCenter?.sections)?.map((section) => ({
    ...section,
    subsections: keepGood(section.subsections),
  }));
  // An answer without the list is a failure, not an empty list.
  return { data: sections ?? (answer && null), loading, refetch, error };
}
