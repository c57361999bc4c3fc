import { graphql } from '@/shared/api/content';

export const PromoLabelFragmentDoc = graphql(`
  fragment PromoLabel on PromoLabel {
    text
    backgroundColor
    textColor
  }
`);

export const BonusContentFragmentDoc = graphql(`
  fragment BonusContent on BonusContent {
    fullBio
    userBonusStatus
  }
`);

export const BonusFragmentDoc = graphql(`
  fragment Bonus on PromoBonus {
    type
    id
    campaignId
    bonusAmount
    name
    minDeposit
    rulesUrl
    appDeeplinkRulesUrl
    shortBio
    fullBioHeader
    fullBio
    buttonText
    redirectUrl
    redirectMobileAppUrl
    image {
      ...Icon
    }
    labels {
      ...PromoLabel
    }
    content {
      ...BonusContent
    }
  }
`);
