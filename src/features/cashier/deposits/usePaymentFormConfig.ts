import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import type { PaymentConfig } from '@/entities/payment-methods';
import type { DocumentType } from '@/shared/api/content';
import { keepGood } from '@/shared/lib/keepGood';
import {
  GetPaymentFormConfigDocument,
  type PaymentConfigFragmentDoc,
} from '../api/paymentFormConfig.content';

type PaymentFormConfig = { readonly deposit: PaymentConfig; readonly withdrawal: PaymentConfig };

const NOTHING_SET: PaymentConfig = {
  amountPreset: [],
  defaultAmount: '',
  additionalInfo: '',
  termsAndConditions: '',
};

/** Used until the server has answered. */
export const DEFAULT_CONFIG: PaymentFormConfig = { deposit: NOTHING_SET, withdrawal: NOTHING_SET };

const readConfig = (
  config: DocumentType<typeof PaymentConfigFragmentDoc> | null | undefined,
): PaymentConfig =>
  config
    ? {
        amountPreset: keepGood(config.amountPreset).map(String),
        defaultAmount: config.defaultAmount ? String(config.defaultAmount) : '',
        additionalInfo: config.additionalInfo ?? '',
        additionalInfoColor: config.additionalInfoColor,
        termsAndConditions: config.termsAndConditions ?? '',
      }
    : NOTHING_SET;

/**
 * The configuration of payment forms; each form that opens requests it. `isKnown`: the server has answered, if only
 * that nobody has configured any. Before that it is not known whether there are terms to agree to.
 */
export function usePaymentFormConfig() {
  const { data, loading, error, refetch } = useQuery(GetPaymentFormConfigDocument, {
    fetchPolicy: 'no-cache',
  });
  const config = data?.paymentFormConfig?.config;
  const paymentFormConfig = useMemo(
    () =>
      config
        ? { deposit: readConfig(config.deposit), withdrawal: readConfig(config.withdrawal) }
        : DEFAULT_CONFIG,
    [config],
  );
  return { paymentFormConfig, isKnown: !!data, loading, error, refetch };
}
