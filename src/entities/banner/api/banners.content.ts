import { graphql } from '@/shared/api/content';

export const BannerButtonFragmentDoc = graphql(`
  fragment BannerButton on BannerButton {
    buttonText
    buttonColor
    buttonHoverColor
    buttonTextColor
    buttonTextHoverColor
    buttonMobileGradient {
      ...MobileGradient
    }
    buttonHoverMobileGradient {
      ...MobileGradient
    }
  }
`);

export const BannerFragmentDoc = graphql(`
  fragment Banner on Banner {
    id
    title
    titleColor
    text
    textColor
    customContent
    mobileLink
    image {
      ...Icon
    }
    button {
      ...BannerButton
    }
    mobileGradient {
      ...MobileGradient
    }
    customContentMobileGradient {
      ...MobileGradient
    }
  }
`);

export const BannersPlacementDocument = graphql(`
  query BannersPlacement {
    bannersPlacement(device: mobile) {
      bannersPlacement {
        mainBanners {
          ...Banner
        }
        lobbyBanners {
          ...Banner
        }
      }
    }
  }
`);

export const BannersByIdDocument = graphql(`
  query BannersById($ids: [String!]!) {
    bannersById(ids: $ids, device: mobile) {
      ...Banner
    }
  }
`);
