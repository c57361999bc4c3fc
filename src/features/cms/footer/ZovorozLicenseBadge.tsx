import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { links } from '@/shared/platform/links';
import { PressableOpacity } from '@/shared/ui';
import { fetchZovorozSealData, type SealData } from './zovorozSeal';

/** The authority's seal. A press opens its page, which says whether the licence is valid. */
export function ZovorozLicenseBadge({ licenceId }: { licenceId: string }) {
  const [seal, setSeal] = useState<SealData>();
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    let isWanted = true;
    void fetchZovorozSealData(licenceId).then((data) => {
      if (isWanted) setSeal(data);
    });
    return () => {
      isWanted = false;
    };
  }, [licenceId, attempt]);
  useAskAgain(!seal, () => setAttempt(attempt + 1));

  if (!seal) return <View style={styles.badge} testID="footer.zovoroz.placeholder" />;
  return (
    <PressableOpacity
      role="link"
      accessibilityLabel="Zovoroz"
      hitSlop={8}
      onPress={() => void links.open(seal.verificationUrl).catch(() => {})}
      style={styles.badge}
      testID="footer.zovoroz.badge"
    >
      <Image
        source={{ uri: seal.imageUrl }}
        resizeMode="contain"
        style={styles.picture}
        testID="footer.zovoroz.image"
      />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  badge: { width: 48, height: 48 },
  picture: { width: '100%', height: '100%' },
});
