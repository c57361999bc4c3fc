import type { PromoPageItem } from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { usePendingLaunchStore } from '@/navigation/routes';
import { Button, followLink } from '@/shared/ui';

type Props = { card: PromoPageItem; closeModal: () => void; openRegistration: () => void };

/** The button of an offer that the casino's staff looks after: it leads wherever they say. */
export function PromoManualButton({ card, closeModal, openRegistration }: Props) {
  const isAuth = useAuth((state) => state.isAuth);
  const { buttonLabel, mobileHref } = card;
  if (!buttonLabel || !mobileHref) return null;

  const target = isAuth ? mobileHref : card.loggedOutRedirectMobileAppUrl || card.loggedOutRedirectUrl;
  const open = () => {
    closeModal();
    if (target) {
      followLink(target);
    } else {
      // Who has signed up goes on to where the offer leads.
      usePendingLaunchStore.getState().setPendingAppLink(mobileHref);
      openRegistration();
    }
  };
  return (
    <Button
      title={(!isAuth && card.loggedOutButtonText) || buttonLabel}
      onPress={open}
      testID="promoModal.manual"
    />
  );
}
