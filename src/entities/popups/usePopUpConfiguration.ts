import { useLaterQuery } from '@/shared/api';
import type { DocumentType } from '@/shared/api/content';
import { GetPopUpConfigurationDocument, type PopUpStandardModalFragmentDoc } from './api/popUps.content';

export type PopUpStandardModal = DocumentType<typeof PopUpStandardModalFragmentDoc>;

/** Texts and switches of the pop-ups that the server configures; null until it has answered. */
export function usePopUpConfiguration() {
  const { data } = useLaterQuery(GetPopUpConfigurationDocument, {
    fetchPolicy: 'cache-and-network',
  });
  return { popUpConfiguration: data?.popUpConfiguration?.popUpConfiguration ?? null };
}
