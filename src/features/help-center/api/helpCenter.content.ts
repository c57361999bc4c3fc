import { graphql } from '@/shared/api/content';

export const HelpCenterSubsectionFragmentDoc = graphql(`
  fragment HelpCenterSubsection on HelpCenterSubsection {
    sort
    title
    content
    enabled
    id
  }
`);

export const HelpCenterSectionFragmentDoc = graphql(`
  fragment HelpCenterSection on HelpCenterSection {
    sort
    sectionTitle
    icon
    route
    enabled
    id
    subsections {
      ...HelpCenterSubsection
    }
  }
`);

export const HelpCenterDocument = graphql(`
  query HelpCenter {
    helpCenter {
      helpCenter {
        id
        pageTitle
        sections {
          ...HelpCenterSection
        }
      }
    }
  }
`);
