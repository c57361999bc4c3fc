import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { SvgUriColored, useAspectRatio } from '@/shared/ui';

const WIDTH = 100;

type Size = { width: number; height: number };

/** The picture at a card's right edge. It covers its column from the top left corner. */
export function CardImage({ uri }: { uri: string }) {
  const [column, setColumn] = useState<Size>();
  const [aspectRatio, onLoad] = useAspectRatio(uri);
  return (
    <View aria-hidden onLayout={({ nativeEvent }) => setColumn(nativeEvent.layout)} style={styles.column}>
      {isSvgAddress(uri) ? (
        <SvgUriColored
          uri={uri}
          width="100%"
          height="100%"
          preserveAspectRatio="xMinYMin slice"
          preserveColors
        />
      ) : (
        <Image
          source={{ uri }}
          onLoad={onLoad}
          style={column && aspectRatio ? cover(column, aspectRatio) : styles.unknown}
        />
      )}
    </View>
  );
}

const cover = ({ width, height }: Size, aspectRatio: number): Size =>
  aspectRatio > width / height
    ? { width: height * aspectRatio, height }
    : { width, height: width / aspectRatio };

const styles = StyleSheet.create({
  column: { width: WIDTH, overflow: 'hidden' },
  unknown: { width: '100%', height: '100%', opacity: 0 },
});
