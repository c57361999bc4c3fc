import { graphql } from '@/shared/api/content';

export const TabBarSettingsDocument = graphql(`
  query TabBarSettings {
    tabBarSettings {
      tabBar
    }
  }
`);
