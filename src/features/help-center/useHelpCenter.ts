import { useQuery } from '@apollo/client/react';
import type { DocumentType } from '@/shared/api/content';
import { HelpCenterDocument, type HelpCenterSectionFragmentDoc } from './api/helpCenter.content';

export type HelpCenterSection = DocumentType<typeof HelpCenterSectionFragmentDoc>;
export type HelpCenterSubsection = NonNullable<HelpCenterSection['subsections']>[number];

/** A server list may have holes: the rest is shown. */
const entriesOf = <Entry>(list: readonly Entry[] | null | undefined): Entry[] => list?.filter(Boolean) ?? [];

/** The questions and answers, in the server's order; both screens share one answer. */
export function useHelpCenter() {
  const { data, loading, refetch, error } = useQuery(HelpCenterDocument);
  const sections = entriesOf(data?.helpCenter?.helpCenter?.sections).map((section) => ({
    ...section,
    subsections: entriesOf(section.subsections),
  }));
  return { sections, loading, refetch, error };
}
