import type { DocumentType } from '@/shared/api/federated';
import type { PaymentMethodFragmentDoc } from './api/paymentMethods.federated';

/** A way to pay in or out, as the casino offers it to this player. */
export type PaymentMethod = DocumentType<typeof PaymentMethodFragmentDoc>;

declare module '@/navigation/routes/routeParams' {
  interface RouteModels {
    paymentMethod: PaymentMethod;
  }
}
