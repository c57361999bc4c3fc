import { graphql } from '@/shared/api/federated';

export const PromoPageBonusesDocument = graphql(`
  query promoPageBonuses @federated {
    promoPageBonuses {
      success
      message
      error {
        message
        stack
      }
      items {
        __typename
        ... on UserBonus {
          ...PromoPageUserBonus
        }
        ... on Bonus {
          ...PromoPageBonus
        }
      }
    }
  }
`);

export const ActiveUserBonusesDocument = graphql(`
  query activeUserBonuses @federated {
    activeUserBonuses {
      userBonuses {
        id
        campaignId
        bonusId
        status
        ranking
        acceptedAt
        activatedAt
        expiredAt
        minutesToDeposit
        bonusName
        minDeposit
        depositCardName
        blockBonusBalance
        bonusBalance {
          amount
        }
        paymentMethodEligibility
        eligiblePaymentMethods
        depositBasedBonusLevels {
          depositAmountFrom
          bonusAmount
        }
        withdrawalsBlocked
        casinoSettings {
          ...UserBonusCasinoSettings
        }
        icon {
          ...Icon
        }
        wagerProgress {
          ...UserBonusWagerProgress
        }
      }
    }
  }
`);

export const GetUserBonusDocument = graphql(`
  query getUserBonus($bonusId: Int!, $userBonusId: Int) @federated {
    getUserBonus(bonusId: $bonusId, userBonusId: $userBonusId) {
      userBonus {
        id
        bonusId
        status
      }
    }
  }
`);

export const ApplyBonusDocument = graphql(`
  mutation ApplyBonus($bonusId: Int!, $userBonusId: Int) @federated {
    applyBonus(bonusId: $bonusId, userBonusId: $userBonusId) {
      success
      message
    }
  }
`);

export const CancelBonusByPlayerDocument = graphql(`
  mutation CancelBonusByPlayer($bonusId: Int!, $userBonusId: Int) @federated {
    cancelBonusByPlayer(bonusId: $bonusId, userBonusId: $userBonusId) {
      success
      message
    }
  }
`);
