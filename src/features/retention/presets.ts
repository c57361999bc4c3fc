import type { ImageSourcePropType } from 'react-native';
import { AuthStackRoutes, DepositStackRoutes, MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import type { TextKey } from '@/shared/i18n';
import { giftPicture, presentCoinsPicture } from '@/shared/ui/images';

export const RetentionType = { Registration: 'registration', Deposit: 'deposit' } as const;
export type RetentionType = (typeof RetentionType)[keyof typeof RetentionType];

export type RetentionPreset = {
  type: RetentionType;
  title: TextKey;
  message: TextKey;
  buttonText: TextKey;
  image: ImageSourcePropType;
  /** Leaving this route without having finished brings the pop-up. */
  watchRoute: MainStackRoutes;
  /** At most once in a run of the application. */
  sessionOnce: boolean;
  /** Leads back into the flow. */
  onContinue: () => void;
};

export const RETENTION_PRESETS: Record<RetentionType, RetentionPreset> = {
  [RetentionType.Registration]: {
    type: RetentionType.Registration,
    title: 'retentionModal:registration.title',
    message: 'retentionModal:registration.message',
    buttonText: 'retentionModal:registration.button',
    image: giftPicture,
    watchRoute: MainStackRoutes.Auth,
    sessionOnce: false,
    onContinue: () =>
      rootNavigationRef.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes.Registration }),
  },
  [RetentionType.Deposit]: {
    type: RetentionType.Deposit,
    title: 'retentionModal:deposit.title',
    message: 'retentionModal:deposit.message',
    buttonText: 'retentionModal:deposit.button',
    image: presentCoinsPicture,
    watchRoute: MainStackRoutes.Deposit,
    sessionOnce: true,
    onContinue: () =>
      rootNavigationRef.navigate(MainStackRoutes.Deposit, { screen: DepositStackRoutes.Deposit }),
  },
};
