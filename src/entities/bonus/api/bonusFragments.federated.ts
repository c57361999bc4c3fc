import { graphql } from '@/shared/api/federated';

export const UserBonusWagerProgressFragmentDoc = graphql(`
  fragment UserBonusWagerProgress on WagerProgress {
    percentage
    wageredAmount
    totalRequired
  }
`);

export const UserBonusFreespinBalanceFragmentDoc = graphql(`
  fragment UserBonusFreespinBalance on FreespinBonusBalance {
    freespinStartCount
    freespinCurrentCount
  }
`);

export const UserBonusFreespinSettingsFragmentDoc = graphql(`
  fragment UserBonusFreespinSettings on FreespinSettings {
    freespinsCount
    freespinsCalculation
    gameIds
    minDeposit
    freespinsCalculation
    depositBasedLevels {
      depositAmountFrom
      freespinsCount
    }
  }
`);

export const UserBonusCasinoSettingsFragmentDoc = graphql(`
  fragment UserBonusCasinoSettings on CasinoSettings {
    freespinSettings {
      ...UserBonusFreespinSettings
    }
    games {
      gameId
    }
  }
`);

export const UserPromoLabelFragmentDoc = graphql(`
  fragment UserPromoLabel on PromoLabel {
    text
    backgroundColor
    textColor
    backgroundMobileGradient {
      ...MobileGradient
    }
  }
`);

export const UserBonusContentFragmentDoc = graphql(`
  fragment UserBonusContent on BonusContent {
    fullBio
    userBonusStatus
  }
`);

export const UserBonusFragmentDoc = graphql(`
  fragment UserBonus on GetUserBonus {
    id
    bonusId
    status
    acceptedAt
    activatedAt
    expiredAt
    canceledAt
    bonusAmount
    bonusName
    minDeposit
    buttonText
    redirectUrl
    redirectMobileAppUrl
    campaignId
    wager
    wagerProgress {
      ...UserBonusWagerProgress
    }
    freespinBonusBalance {
      ...UserBonusFreespinBalance
    }
    casinoSettings {
      ...UserBonusCasinoSettings
    }
    rulesUrl
    appDeeplinkRulesUrl
    shortBio
    fullBio
    fullBioHeader
    image {
      ...Icon
    }
    labels {
      ...UserPromoLabel
    }
    content {
      ...UserBonusContent
    }
  }
`);

export const PromoPageUserBonusFragmentDoc = graphql(`
  fragment PromoPageUserBonus on UserBonus {
    id
    bonusId
    status
    expiredAt
    hideTimer
    canceledAt
    bonusAmount
    bonusName
    bonusType
    bonusPercentage
    maxBonusAmount
    cashbackPercentage
    displayInMiniBonuses
    miniBonusName
    minDeposit
    depositBasedBonusLevels {
      depositAmountFrom
      bonusAmount
    }
    buttonText
    availableButtonName
    redirectUrl
    redirectMobileAppUrl
    campaignId
    wager
    wagerProgress {
      ...UserBonusWagerProgress
    }
    freespinBonusBalance {
      ...UserBonusFreespinBalance
    }
    casinoSettings {
      ...UserBonusCasinoSettings
    }
    icon {
      ...Icon
    }
    rulesUrl
    appDeeplinkRulesUrl
    shortBio
    fullBio
    fullBioHeader
    rulesText
    image {
      ...Icon
    }
    labels {
      ...UserPromoLabel
    }
    teaserButtonName
    teaserActiveButtonName
    content {
      ...UserBonusContent
    }
  }
`);

export const PromoPageBonusFragmentDoc = graphql(`
  fragment PromoPageBonus on Bonus {
    id
    campaignId
    type
    name
    bonusAmount
    bonusPercentage
    maxBonusAmount
    displayInMiniBonuses
    miniBonusName
    minDeposit
    depositBasedBonusLevels {
      depositAmountFrom
      bonusAmount
    }
    rulesUrl
    appDeeplinkRulesUrl
    shortBio
    fullBio
    rulesText
    buttonText
    availableButtonName
    redirectUrl
    redirectMobileAppUrl
    loggedOutButtonText
    loggedOutRedirectUrl
    loggedOutRedirectMobileAppUrl
    icon {
      ...Icon
    }
    image {
      ...Icon
    }
    labels {
      ...UserPromoLabel
    }
    teaserButtonName
    teaserActiveButtonName
    content {
      ...UserBonusContent
    }
    casinoSettings {
      ...UserBonusCasinoSettings
    }
  }
`);
