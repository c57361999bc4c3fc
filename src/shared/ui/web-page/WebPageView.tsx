import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/shared/platform/webPage';
import { ErrorPlaceholder } from '../errors';
import { Waiting } from '../screen/Waiting';
import { COLORS } from '../theme';

type Props = Omit<WebPageProps, 'ref' | 'renderLoading' | 'renderError' | 'style'> & {
  ref?: RefObject<WebPageHandle | null>;
  /** For pages without a background of their own: white, as in browsers. */
  backgroundColor?: string;
};

/** A web page that fills its parent, with a spinner while it loads and a retry button when it fails. */
export function WebPageView({ ref, backgroundColor, ...page }: Props) {
  const ownRef = useRef<WebPageHandle>(null);
  const handle = ref ?? ownRef;
  // The end of a load is also reported after a failure.
  const hasFailed = useRef(false);
  const hasLoaded = useRef(false);
  // While it loads it looks like the screen that waited for the address.
  const ground = { backgroundColor: backgroundColor ?? COLORS.Background.Black };
  return (
    <WebPage
      {...page}
      ref={handle}
      onLoadStart={() => {
        hasFailed.current = false;
        page.onLoadStart?.();
      }}
      onLoadError={() => {
        hasFailed.current = true;
        page.onLoadError?.();
      }}
      onLoadEnd={() => {
        if (!hasFailed.current) hasLoaded.current = true;
        page.onLoadEnd?.();
      }}
      style={{ backgroundColor: backgroundColor ?? COLORS.White }}
      renderLoading={() => (
        <View style={[styles.cover, ground]}>
          <Waiting />
        </View>
      )}
      renderError={() => (
        <View style={[styles.cover, ground]}>
          <Failure
            backgroundColor={ground.backgroundColor}
            onRetry={() => handle.current?.reload()}
            // Later failures may be those of a form that the player has sent, a payment for instance.
            mayRepeat={() => !hasLoaded.current}
          />
        </View>
      )}
    />
  );
}

type FailureProps = { backgroundColor: string; onRetry: () => void; mayRepeat: () => boolean };

function Failure({ backgroundColor, onRetry, mayRepeat }: FailureProps) {
  useAskAgain(true, () => {
    if (mayRepeat()) onRetry();
  });
  return <ErrorPlaceholder containerStyle={{ backgroundColor }} onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
