import { graphql } from '@/shared/api/federated';

export const WheelSectorFieldsFragmentDoc = graphql(`
  fragment WheelSectorFields on WheelSector {
    id
    position
    label
    title
    type
    rewardBonusCampaignId
    color
    sectorColor
    textColor
    iconUrl
  }
`);

export const WheelBandFieldsFragmentDoc = graphql(`
  fragment WheelBandFields on WheelBand {
    id
    externalId
    name
    title
    spinDurationMs
    position
    buttonTitle
    buttonTitleAnimation
    buttonTitleWin
    buttonTitleNoPrize
    buttonWebLinkWin
    buttonWebLinkNoPrize
    buttonMobileAppLinkWin
    buttonMobileAppLinkNoPrize
    winText
    noPrizeText
    conditionText
    rules
    sectors {
      ...WheelSectorFields
    }
  }
`);

export const WheelSpinResultFieldsFragmentDoc = graphql(`
  fragment WheelSpinResultFields on SpinResult {
    spinId
    campaignId
    spinNo
    wheelId
    spinDurationMs
    wheel {
      ...WheelBandFields
    }
    sector {
      ...WheelSectorFields
    }
    grantStatus
    spinsRemaining
    resetAt
    replayed
  }
`);

export const WheelBoardDocument = graphql(`
  query WheelBoard @federated {
    wheelCampaign {
      campaignId
      name
      currentVersionId
      wheels {
        ...WheelBandFields
      }
    }
    wheelState {
      campaignId
      status
      lockedWheelId
      lockedWheel {
        ...WheelBandFields
      }
      spinsRemaining
      resetAt
    }
  }
`);

export const WheelPendingSpinResultDocument = graphql(`
  query WheelPendingSpinResult @federated {
    wheelPendingSpinResult {
      ...WheelSpinResultFields
    }
  }
`);

export const SpinWheelDocument = graphql(`
  mutation SpinWheel($campaignId: ID!, $idempotencyKey: String!) @federated {
    spinWheel(campaignId: $campaignId, idempotencyKey: $idempotencyKey) {
      ...WheelSpinResultFields
    }
  }
`);

export const MarkWheelSpinResultShownDocument = graphql(`
  mutation MarkWheelSpinResultShown($spinId: ID!) @federated {
    markWheelSpinResultShown(spinId: $spinId)
  }
`);

export const WheelSpinsDocument = graphql(`
  query WheelSpins($page: Int, $limit: Int) @federated {
    wheelSpins(page: $page, limit: $limit) {
      items {
        id
        wheelId
        wheelName
        sectorId
        sectorLabel
        sectorType
        sectorColor
        createdAt
      }
    }
  }
`);
