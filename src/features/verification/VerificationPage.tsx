import { WebPageView } from '@/shared/ui';

type Props = {
  url: string;
  /** The filter of `useKycWebViewRequestHandler`. It belongs to the screen, since the page may be gone before it ends. */
  shouldLoad: (url: string, isTopFrame?: boolean) => boolean;
  testID?: string;
};

/** The page of the service that checks documents. It takes photos and films the player. */
export const VerificationPage = ({ url, shouldLoad, testID }: Props) => (
  <WebPageView
    source={{ uri: url }}
    shouldLoad={shouldLoad}
    // Android does not ask about an address that a sent form leads to, and a browser about none of a redirect.
    onNavigate={(page) => void shouldLoad(page.url)}
    mediaCapture
    mediaWithoutGesture
    fullscreenVideo
    testID={testID}
  />
);
