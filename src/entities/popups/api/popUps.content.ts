import { graphql } from '@/shared/api/content';

export const PopUpStandardModalFragmentDoc = graphql(`
  fragment PopUpStandardModal on PopUpStandardModal {
    enabled
    title
    text
    buttonText
    image {
      ...Icon
    }
    displayOnMobileApp
  }
`);

export const GetPopUpConfigurationDocument = graphql(`
  query GetPopUpConfiguration {
    popUpConfiguration {
      popUpConfiguration {
        registrationPopUp {
          ...PopUpStandardModal
        }
        depositPopUp {
          ...PopUpStandardModal
        }
        withdrawalPopUp {
          enabled
        }
        verificationPopUp {
          content {
            enabled
            text
            buttonText
            mobileAppLink
            displayOnMobileApp
          }
        }
      }
    }
  }
`);
