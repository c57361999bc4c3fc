import { useCallback, useState } from 'react';
import { OtpDeliveryMethod } from '@/shared/api/federated';
import type { ContactMethod } from '@/shared/lib/contact';
import { useAppConfig } from './useAppConfig';

/** Undefined lets the server choose. */
type DeliveryMethod = OtpDeliveryMethod | undefined;

/** Returns a function that chooses the channel for a contact's first one-time code. */
export function useDefaultOtpDeliveryMethod(): (contactType: ContactMethod) => DeliveryMethod {
  const messengerFlow = useAppConfig().config?.otpConfiguration?.phone?.messengerFlow === true;
  // Memoised, because effects of the code screens depend on it.
  return useCallback(
    (contactType) => (contactType === 'phone' && messengerFlow ? OtpDeliveryMethod.Messenger : undefined),
    [messengerFlow],
  );
}

/**
 * The channel of a code screen, which the player may switch. `send` requests a code by the given channel and returns
 * whether it was sent.
 */
export function useOtpDeliveryMethod(
  contactType: ContactMethod,
  send: (method: DeliveryMethod) => Promise<boolean>,
) {
  const [switched, setSwitched] = useState<DeliveryMethod>();
  const initial = useDefaultOtpDeliveryMethod()(contactType);
  const current = initial && (switched ?? initial);

  return {
    resend: () => send(current),
    /** Present while the player has a choice. */
    delivery: current && {
      deliveryMethod: current,
      onSwitch: async (method: OtpDeliveryMethod) => {
        const isSent = await send(method);
        if (isSent) setSwitched(method);
        return isSent;
      },
    },
    reset: useCallback(() => setSwitched(undefined), []),
  };
}
