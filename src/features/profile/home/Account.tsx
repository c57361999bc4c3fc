import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerificationStatus } from '@/entities/profile';
import { COLORS, Panel, ProfileIcon } from '@/shared/ui';
import { NicknameField } from '../nickname/NicknameField';

type Props = { kycStatus?: string | null; userName: string };

export function Account({ kycStatus, userName }: Props) {
  const [hasNicknameError, setNicknameError] = useState(false);
  return (
    <Panel containerStyle={styles.card}>
      <View style={styles.tile}>
        <ProfileIcon width={24} height={24} fill={COLORS.Icons.Brand} />
      </View>
      <View style={styles.column}>
        <NicknameField userName={userName} onErrorChange={setNicknameError} />
        {/* The error replaces it. */}
        {!hasNicknameError && <VerificationStatus kycStatus={kycStatus} testID="profile.kycStatus" />}
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLORS.Opacity.Gray,
  },
  column: { flex: 1, gap: 4 },
});
