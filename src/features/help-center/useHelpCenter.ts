import { useQuery } from '@apollo/client/react';
import type { DocumentType } from '@/shared/api/content';
import type { Load } from '@/shared/ui';
import { HelpCenterDocument, type HelpCenterSectionFragmentDoc } from './api/helpCenter.content';

type ServerSection = DocumentType<typeof HelpCenterSectionFragmentDoc>;
export type HelpCenterSubsection = NonNullable<ServerSection['subsections']>[number];
type HelpCenterSection = Omit<ServerSection, 'subsections'> & { subsections: HelpCenterSubsection[] };

/** A server list may have holes: the rest is shown. */
const entriesOf = <Entry>(list: readonly Entry[] | null | undefined): Entry[] => list?.filter(Boolean) ?? [];

/** The questions and answers, in the server's order; both screens share one answer. */
export function useHelpCenter(): Load<HelpCenterSection[]> {
  const { data: answer, loading, refetch, error } = useQuery(HelpCenterDocument);
  const sections = answer?.helpCenter?.helpCenter?.sections;
  const data = sections
    ? entriesOf(sections).map((section) => ({ ...section, subsections: entriesOf(section.subsections) }))
    : answer && null;
  return { data, loading, refetch, error };
}
