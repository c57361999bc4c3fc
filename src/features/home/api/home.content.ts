import { graphql } from '@/shared/api/content';

export const HomeMainDataDocument = graphql(`
  query HomeMainData {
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
    qabsPlacement {
      qabsPlacement {
        mainQabs {
          ...Qab
        }
      }
    }
    footer {
      appFooter
    }
  }
`);
