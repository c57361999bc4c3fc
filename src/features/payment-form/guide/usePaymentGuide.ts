import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from '@/shared/i18n';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { showToastError } from '@/shared/ui';
import { GetPaymentGuideDocument } from '../api/paymentGuide.content';

type Guide = { readonly richtext: string; readonly videoUrl?: string; readonly previewImageUrl?: string };

/**
 * The guide of a payment method. It opens once there is something to read or watch, else a message says that there is
 * not.
 */
export function usePaymentGuide(paymentGuideId: string | null | undefined) {
  const client = useApolloClient();
  const { t } = useTranslation(['errorPlaceholder', 'helpCenter']);
  const untilSeen = useUntilSeen();
  const [guide, setGuide] = useState<Guide>();
  const [loading, setLoading] = useState(false);
  /** Rises with each request, and when its answer is no longer wanted. */
  const request = useRef(0);

  const close = () => {
    request.current += 1;
    setGuide(undefined);
    setLoading(false);
  };

  const open = async () => {
    if (!paymentGuideId) return;
    request.current += 1;
    const own = request.current;
    setLoading(true);
    const answer = await client
      .query({
        query: GetPaymentGuideDocument,
        variables: { id: paymentGuideId },
        fetchPolicy: 'cache-first',
      })
      .catch(() => undefined);
    if (own !== request.current) return;
    setLoading(false);
    const found = answer?.data?.getPaymentGuide?.paymentGuide;
    const next = {
      richtext: found?.textGuide ?? '',
      videoUrl: found?.videoGuide?.url ?? undefined,
      previewImageUrl: found?.previewImage?.url ?? undefined,
    };
    if (next.richtext.trim() || next.videoUrl) setGuide(next);
    else if (await untilSeen())
      showToastError(
        t(answer?.data ? 'helpCenter:contentComingSoon' : 'errorPlaceholder:defaultDescription'),
      );
  };

  // Another method has another guide.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the id is what it waits for
  useEffect(() => close, [paymentGuideId]);

  return { ...guide, isOpen: guide !== undefined, loading, open, close };
}

export type PaymentGuide = ReturnType<typeof usePaymentGuide>;
