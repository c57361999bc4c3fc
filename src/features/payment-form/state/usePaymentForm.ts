import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type SubmitHandler, type UseFormReturn, useForm } from 'react-hook-form';
import { useAppConfig } from '@/entities/app-config';
import { type BankCardOption, type BankOption, buildBankCardOptions } from '@/entities/payment-methods';
import { useTranslation } from '@/shared/i18n';
import type { EncryptedStore } from '@/shared/platform/encryptedStorage/types';
import { getBankOptions } from '../banks';
import { drawnKeysOf } from '../fieldOrder';
import {
  type PaymentFlow,
  readLastBankCard,
  readStoredFieldValues,
  savePaymentFormData,
  savePaymentFormDraftData,
  valueKeysOf,
} from '../memory/fieldValues';
import { openMemory } from '../memory/openMemory';
import { type FormProfile, getProfileFallback, PERSONAL_PROFILE_FIELDS } from '../memory/profileFallback';
import { EnteredValues, type FormSources, getFormValues, type PaymentFormValues } from './formValues';
import { decodePaymentKey, toWholeUnits } from './paymentConfig';
import { useStableProfile } from './useStableProfile';

type SelectedMethod = {
  readonly name?: string | null;
  readonly simpleFields?: readonly (string | null)[] | null;
  readonly cards?: FormSources['cards'];
};

type Options = {
  type: PaymentFlow;
  profile: FormProfile | null | undefined;
  selectedMethod: SelectedMethod | null | undefined;
  /** The amount that the casino proposes in this flow; empty for none. */
  defaultAmount?: string;
  /** The player's verified account, for methods that pay to no other. */
  verifiedAccountNumber?: string;
  /** The player's accounts, for methods that pay to one of them, and the one that he has just added. */
  bankAccounts?: FormSources['bankAccounts'];
  createdBankAccountId?: string;
  /** Hides personal fields that the profile fills. */
  hidePrefilledPersonalFields?: boolean;
};

/** Other values of the form may depend on these. */
const CHOICES = new Set(['bank', 'bankCard', 'country', 'state', 'accountType', 'docType']);
const NO_BANKS: readonly BankOption[] = [];
const NO_ACCOUNTS: FormSources['bankAccounts'] = [];
const NO_CARDS: readonly BankCardOption[] = [];
const NOTHING_ENTERED: PaymentFormValues = {};

/** Adds `isValid` as a getter, because reading it subscribes to validation on every keystroke. */
const withValidity = <Handles extends object>(
  form: UseFormReturn<PaymentFormValues>,
  handles: Handles,
): Handles & { readonly isValid: boolean } => ({
  ...handles,
  get isValid() {
    return form.formState.isValid;
  },
});

/**
 * The state of a payment form: the fields of the chosen method, their values, and what is remembered of them. Values
 * are filled in, cleared and validated here; the fields only show and edit them.
 */
export function usePaymentForm({
  type,
  profile: newestProfile,
  selectedMethod,
  defaultAmount = '',
  verifiedAccountNumber = '',
  bankAccounts = NO_ACCOUNTS,
  createdBankAccountId,
  hidePrefilledPersonalFields = false,
}: Options) {
  const { t } = useTranslation('withdrawalRequestScreen');
  const countryCode = useAppConfig().config?.country?.iso ?? undefined;
  const profile = useStableProfile(newestProfile);
  const methodName = selectedMethod?.name ?? '';
  const cards = selectedMethod?.cards;

  // Methods are refetched often: what is derived from one keeps its identity while its content is the same.
  const fieldNames = selectedMethod
    ? [...(selectedMethod.simpleFields ?? []).filter((name) => name && name !== 'amount'), 'amount'].join()
    : '';
  const fields = useMemo(() => [...new Set(fieldNames.split(',').filter(Boolean))], [fieldNames]);

  const hiddenPersonalFields = useMemo(() => {
    if (!hidePrefilledPersonalFields || !profile) return [];
    const known = getProfileFallback(profile);
    return PERSONAL_PROFILE_FIELDS.filter((name) => fields.includes(name) && known[name].trim());
  }, [hidePrefilledPersonalFields, profile, fields]);
  const visibleFields = useMemo(
    () => fields.filter((name) => !hiddenPersonalFields.some((hidden) => hidden === name)),
    [fields, hiddenPersonalFields],
  );
  const isDepositPhoneLockedToProfile =
    type === 'deposit' && fields.includes('phone') && !!profile?.phone?.trim();

  const bankOptions = fields.includes('bank')
    ? getBankOptions(decodePaymentKey(methodName).paymentSystem)
    : NO_BANKS;
  const bankCardOptions = useMemo(
    () => (fields.includes('bankCard') ? buildBankCardOptions(cards, t('form.newCard')) : NO_CARDS),
    [fields, cards, t],
  );

  const form = useForm<PaymentFormValues>({
    mode: 'onChange',
    defaultValues: NOTHING_ENTERED,
    shouldFocusError: false,
  });
  const { getValues, setValue, subscribe, trigger } = form;
  const [entered] = useState(() => new EnteredValues());
  /** The values that this hook has set; a different one in the form was entered by the player. */
  const known = useRef<PaymentFormValues>({});
  const [memory, setMemory] = useState<EncryptedStore>();
  useEffect(() => void openMemory().then(setMemory), []);

  const sources = useMemo<FormSources>(
    () => ({
      methodName,
      fields,
      profile,
      profileFields: isDepositPhoneLockedToProfile
        ? [...hiddenPersonalFields, 'phone']
        : hiddenPersonalFields,
      bankOptions,
      cards,
      verifiedAccountNumber,
      bankAccounts,
      createdBankAccountId,
      defaultAmount,
      countryCode,
    }),
    [
      methodName,
      fields,
      profile,
      isDepositPhoneLockedToProfile,
      hiddenPersonalFields,
      bankOptions,
      cards,
      verifiedAccountNumber,
      bankAccounts,
      createdBankAccountId,
      defaultAmount,
      countryCode,
    ],
  );

  const fill = useCallback(() => {
    const player = String(sources.profile?.id ?? '');
    const remembered =
      memory && player
        ? {
            record: readStoredFieldValues(memory, type, player),
            bankCard: readLastBankCard(memory, type, player),
          }
        : { record: {} };
    for (const [key, value] of Object.entries(getFormValues(sources, entered, remembered))) {
      known.current[key] = value;
      if (getValues(key) !== value) setValue(key, value);
      // The money goes where the player has seen it, also when a newer account is listed meanwhile.
      if (key === 'bankAccount' && memory && player) entered.set(key, sources.methodName, value);
    }
  }, [sources, memory, type, entered, getValues, setValue]);

  const validation = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Shows the errors of all filled fields, after the fields of this render have registered their rules. */
  const validateFilled = useCallback(() => {
    clearTimeout(validation.current);
    validation.current = setTimeout(() => {
      const filled = visibleFields.flatMap(valueKeysOf).filter((key) => getValues(key));
      if (filled.length > 0) void trigger(filled);
    }, 0);
  }, [visibleFields, getValues, trigger]);
  useEffect(() => () => clearTimeout(validation.current), []);

  const playerId = profile?.id;
  useEffect(() => () => void (playerId && entered.clear()), [playerId, entered]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another method, or a new copy of it, has limits of its own.
  useEffect(() => {
    fill();
    validateFilled();
  }, [fill, validateFilled, selectedMethod]);

  const takeEdit = useEffectEvent((key: string | undefined) => {
    const value = key && getValues(key);
    if (!key || value === undefined || value === known.current[key]) return;
    const previous = known.current[key];
    known.current[key] = value;
    entered.set(key, methodName, value);
    // A postcode belongs to its country, a number to its document.
    if (key === 'country' && previous && value) entered.set('postcode', methodName, '');
    if (key === 'docType') entered.set('docId', methodName, '');
    // After the edit has reached its field, which would overwrite a value that is set earlier.
    if (CHOICES.has(key)) queueMicrotask(fill);
    if (key === 'country') validateFilled();
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ name }) => takeEdit(name) }),
    [subscribe],
  );

  const handleAmountButton = useCallback(
    (amount: number) => {
      const units = toWholeUnits(amount);
      entered.set('amount', '', units);
      setValue('amount', units, { shouldValidate: true });
    },
    [entered, setValue],
  );

  /** Sends the form, or shows all errors and focuses the topmost field that has one. */
  const handleSubmit = (send: SubmitHandler<PaymentFormValues>) =>
    form.handleSubmit(send, (errors) => {
      const first = drawnKeysOf(visibleFields).find((key) => errors[key]);
      if (first) form.setFocus(first);
    });

  /** Stores the form's values; call it when the player submits. */
  const remember = (save: typeof savePaymentFormData) => () => {
    if (!profile) return;
    const submission = { flow: type, profile, methodName, fields, values: { ...getValues() } };
    void openMemory().then((store) => store && save(store, submission));
  };

  return withValidity(form, {
    control: form.control,
    setValue,
    handleSubmit,
    trigger,
    watch: form.watch,
    getValues,
    /** All fields of the method, "amount" last, and those of them to render. */
    fields,
    visibleFields,
    hiddenPersonalFields,
    bankOptions,
    bankCardOptions,
    isBankCardSelectionDisabled: bankCardOptions.length <= 1,
    isDepositPhoneLockedToProfile,
    handleAmountButton,
    savePaymentFormData: remember(savePaymentFormData),
    /** The same before the player leaves the form for a while; the remembered bank account stays. */
    savePaymentFormDraftData: remember(savePaymentFormDraftData),
  });
}

export type PaymentFormState = ReturnType<typeof usePaymentForm>;
