import { useCallback, useState } from 'react';
import { OtpDeliveryMethod } from '@/shared/api/federated';
import type { ContactMethod } from '@/shared/lib/contact';
import { useAppConfig } from './useAppConfig';

/** Nothing lets the server choose. */
type DeliveryMethod = OtpDeliveryMethod | undefined;

/** Chooser of the channel by which a contact gets its one-time code first. */
export function useDefaultOtpDeliveryMethod(): (contactType: ContactMethod) => DeliveryMethod {
  const messengerFlow = useAppConfig().config?.otpConfiguration?.phone?.messengerFlow === true;
  // Effects of the code screens depend on it.
  return useCallback(
    (contactType) => (contactType === 'phone' && messengerFlow ? OtpDeliveryMethod.Messenger : undefined),
    [messengerFlow],
  );
}

/**
 * The channel of one screen's codes, which the player may switch.
 * `send` asks for a code by the given channel and tells whether it went out.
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
