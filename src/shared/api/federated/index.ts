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
