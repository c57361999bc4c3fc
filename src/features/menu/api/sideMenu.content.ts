import { graphql } from '@/shared/api/content';

export const SideMenuSettingsDocument = graphql(`
  query SideMenuSettings {
    sideMenuSettings {
      sideMenu
    }
  }
`);
