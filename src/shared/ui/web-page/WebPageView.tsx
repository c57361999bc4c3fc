import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/shared/platform/webPage';
import { ErrorPlaceholder } from '../errors';
import { Waiting } from '../screen/Waiting';
import { COLORS } from '../theme';

type Props = Omit<WebPageProps, 'ref' | 'renderLoading' | 'renderError' | 'style'> & {
  ref?: RefObject<WebPageHandle | null>;
  /** Of pages that bring none of their own: white, as in browsers. */
  backgroundColor?: string;
};

/** A web page that fills its place: a spinner until it is there, a way to try again when it does not come. */
export function WebPageView({ ref, backgroundColor, ...page }: Props) {
  const ownRef = useRef<WebPageHandle>(null);
  const handle = ref ?? ownRef;
  // What stands in its place until then looks like the screen that waited for the address.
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
