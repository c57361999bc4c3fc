import { type RefObject, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/shared/platform/webPage';
import { ErrorPlaceholder } from '../errors';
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
  // What stands in its place until then is the application's own.
  const ground = { backgroundColor: backgroundColor ?? COLORS.Background.Body };
  return (
    <WebPage
      {...page}
      ref={handle}
      style={{ backgroundColor: backgroundColor ?? COLORS.White }}
      renderLoading={() => (
        <View style={[styles.cover, ground]}>
          <ActivityIndicator color={COLORS.Icons.Brand} />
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
