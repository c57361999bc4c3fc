import { graphql } from './index';

export const IconFragmentDoc = graphql(`
  fragment Icon on Media {
    url
    alt
  }
`);

export const MobileGradientFragmentDoc = graphql(`
  fragment MobileGradient on MobileGradient {
    colors
    locations
  }
`);
