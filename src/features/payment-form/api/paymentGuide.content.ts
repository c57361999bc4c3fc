import { graphql } from '@/shared/api/content';

export const GetPaymentGuideDocument = graphql(`
  query GetPaymentGuide($id: String!) {
    getPaymentGuide(id: $id) {
      paymentGuide {
        id
        title
        textGuide
        videoGuide {
          url
        }
        previewImage {
          url
        }
      }
    }
  }
`);
