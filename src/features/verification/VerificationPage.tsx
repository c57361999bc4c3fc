import { WebPageView } from '@/shared/ui';

type Props = {
  url: string;
  /**
   * The filter of `useKycWebViewRequestHandler`. It belongs to the screen, because the page may unmount before the
   * verification ends.
   */
  shouldLoad: (url: string, isTopFrame?: boolean) => boolean;
  testID?: string;
};

/** The page of the document check. It takes photos and videos of the player. */
export const VerificationPage = ({ url, shouldLoad, testID }: Props) => (
  <WebPageView
    source={{ uri: url }}
    shouldLoad={shouldLoad}
    // Android does not report navigations by forms, and browsers none by redirects.
    onNavigate={(page) => void shouldLoad(page.url)}
    mediaCapture
    mediaWithoutGesture
    fullscreenVideo
    testID={testID}
  />
);
