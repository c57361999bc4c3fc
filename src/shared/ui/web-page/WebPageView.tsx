import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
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
  // While it loads it looks like the screen that waited for the address.
  const ground = { backgroundColor: backgroundColor ?? COLORS.Background.Black };
  return (
    <WebPage
      {...page}
      ref={handle}
      style={{ backgroundColor: backgroundColor ?? COLORS.White }}
      renderLoading={() => (
        <View style={[styles.cover, ground]}>
          <Waiting />
        </View>
      )}
      renderError={() => (
        <View style={[styles.cover, ground]}>
          <ErrorPlaceholder containerStyle={ground} onRetry={() => handle.current?.reload()} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
