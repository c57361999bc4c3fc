import type { TypedDocumentNode } from '@apollo/client';

export { type DocumentType, graphql } from './generated/gql';
export {
  BankAccountStatus,
  BankCardsStatus,
  ContactMode,
  ContactType,
  Device,
  DeviceType,
  GameContentType,
  GameV2Sort,
  OtpDeliveryMethod,
  SpinGrantStatus,
  WheelStateStatus,
  WinnersTableMode,
  WithdrawalStatus,
} from './generated/graphql';

/** The variables that an operation takes. */
export type VariablesOf<Document> =
  Document extends TypedDocumentNode<unknown, infer Variables> ? Variables : never;
