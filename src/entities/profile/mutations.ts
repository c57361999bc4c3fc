import { useMutation } from '@apollo/client/react';
import {
  SendResponsibleGamingRequestDocument,
  UpdatePersonalInformationDocument,
} from './api/profile.federated';

export const useUpdatePersonalInformation = () => useMutation(UpdatePersonalInformationDocument);

/** Asks for a report on a period (`datePeriod`) to an e-mail address (`emailTo`). @public */
export function useResponsibleGamingRequest() {
  const [sendRequest, { data, loading, error }] = useMutation(SendResponsibleGamingRequestDocument);
  return {
    sendRequest: (datePeriod: string, emailTo: string) => sendRequest({ variables: { datePeriod, emailTo } }),
    success: data?.sendResponsibleGamingRequest?.success,
    loading,
    error: error?.message,
  };
}
