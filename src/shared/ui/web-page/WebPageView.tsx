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
export function WebPageView({ ref, backgroundColor = COLORS.White, ...page }: Props) {
  const ownRef = useRef<WebPageHandle>(null);
  const handle = ref ?? ownRef;
  const ground = { backgroundColor };
  return (
    <WebPage
      {...page}
      ref={handle}
      style={ground}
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
