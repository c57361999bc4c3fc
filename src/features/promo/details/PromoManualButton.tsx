import type { PromoPageItem } from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { usePendingLaunchStore } from '@/navigation/routes';
import { Button, followLink } from '@/shared/ui';

type Props = { card: PromoPageItem; closeModal: () => void; openRegistration: () => void };

/** The button of an offer that the casino manages by hand, with a link and a text from the server. */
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
      // After the registration the player continues to the offer's link.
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
