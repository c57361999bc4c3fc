import { Linking } from 'react-native';
import { isRefusedLink, refuse } from './isRefusedLink';
import type { Links } from './types';

export const links: Links = {
  canOpen: async (url) => !isRefusedLink(url) && (await Linking.canOpenURL(url)),
  open: async (url) => (isRefusedLink(url) ? refuse() : Linking.openURL(url)),
  initialUrl: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
