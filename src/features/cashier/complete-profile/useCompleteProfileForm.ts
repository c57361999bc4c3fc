import { useMemo, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useAppConfig } from '@/entities/app-config';
import { useProfile, useUpdatePersonalInformation } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { assertSucceeded, getServerMessage, isRefusal, useSubmission } from '@/shared/submission';
import { showToastError } from '@/shared/ui';
import {
  addressOf,
  buildCompleteProfilePrefill,
  buildUpdatePersonalInformationInput,
  COMPLETE_PROFILE_FIELDS,
  type CompleteProfileValues,
  hasProfileValue,
  isProfileComplete,
} from './profileFields';

/** The form that completes a profile. It is done when the server's profile is complete. */
export function useCompleteProfileForm() {
  const { t } = useTranslation('completeProfile');
  const profile = useProfile((state) => state.profile);
  const loadProfile = useProfile((state) => state.loadProfile);
  const marketCountry = useAppConfig().config?.country?.iso ?? '';
  const [update] = useUpdatePersonalInformation();
  const { submit, isRunning } = useSubmission({ lock: 'completeProfile' });

  const known = useMemo(() => buildCompleteProfilePrefill(profile), [profile]);
  const disabledFields = useMemo(
    () => new Set(COMPLETE_PROFILE_FIELDS.filter((name) => hasProfileValue(known[name]))),
    [known],
  );
  const form = useForm<CompleteProfileValues>({
    mode: 'onChange',
    defaultValues: { ...known, country: known.country || marketCountry },
  });
  const resolvedCountryCode = useWatch({ control: form.control, name: 'country' }) || marketCountry;

  /** What the server has saved already, so that only corrections are sent again. */
  const stored = useRef('');
  async function store(values: CompleteProfileValues): Promise<void> {
    const input = buildUpdatePersonalInformationInput(values, disabledFields);
    const text = JSON.stringify(input);
    if (stored.current === text) return;
    const { data } = await update({ variables: { input } });
    assertSucceeded(data?.updatePersonalInformation);
    stored.current = text;
  }

  const send = async (values: CompleteProfileValues) => {
    const outcome = await submit(async () => {
      const told = await store(values).then(
        // The service that knows the addresses may be down: he must get on all the same.
        () => ({ kycAddress: addressOf(values) }),
        (failure) => {
          if (isRefusal(failure)) throw failure;
          // After a lost answer the profile itself shows whether the server has saved it.
          return undefined;
        },
      );
      if (!isProfileComplete(await loadProfile({ told }))) throw new Error('The profile is still incomplete');
    });
    if (outcome && outcome.status !== 'done')
      showToastError(getServerMessage(outcome.failure) ?? t('saveError'));
  };

  return {
    control: form.control,
    trigger: form.trigger,
    isValid: form.formState.isValid,
    fields: COMPLETE_PROFILE_FIELDS.map((name) => ({ name, disabled: disabledFields.has(name) })),
    resolvedCountryCode,
    save: () => form.handleSubmit(send)(),
    isSaving: isRunning,
  };
}
