import { useQuery } from '@apollo/client/react';
import { useMemo, useState } from 'react';
import type { PaymentConfig } from '@/entities/payment-methods';
import { isMissing } from '@/shared/api';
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
 * The configuration of payment forms; each form that opens requests it. `isKnown`: the server has answered for this
 * form, if only that nobody has configured it. Before that it is not known whether there are terms to agree to.
 */
export function usePaymentFormConfig(form: keyof PaymentFormConfig) {
  const { data, loading, error, refetch } = useQuery(GetPaymentFormConfigDocument, {
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  // A gap in the other form's half makes the query ask again, and a failure then must not close this form.
  const [known, setKnown] = useState<typeof data>();
  if (data && data !== known && !isMissing(error, form)) setKnown(data);

  const config = known?.paymentFormConfig?.config;
  const paymentFormConfig = useMemo(
    () =>
      config
        ? { deposit: readConfig(config.deposit), withdrawal: readConfig(config.withdrawal) }
        : DEFAULT_CONFIG,
    [config],
  );
  return { paymentFormConfig, isKnown: !!known, loading, error, refetch };
}
