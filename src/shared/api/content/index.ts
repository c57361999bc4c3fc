export { type DocumentType, graphql } from './generated/gql';
export {
  BetType,
  Device,
  OrderDirection,
  PaymentMethod,
  PopUpShowAgainAfterClosing,
  TransactionFields,
} from './generated/graphql';
