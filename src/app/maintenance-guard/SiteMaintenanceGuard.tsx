import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MaintenanceScreen, MaintenanceType, useMaintenanceStatus } from '@/entities/maintenance';
import { COLORS } from '@/shared/ui';
import { useInterruptedNavigation } from '../interruptedNavigation';
import { useFinishedStart } from '../startGuard';

/** Replaces the application while the server has it switched off, and mounts it again afterwards. */
export function SiteMaintenanceGuard({ children }: { children: ReactNode }) {
  const { siteDisabled, refetch } = useMaintenanceStatus();
  const [isAsking, setIsAsking] = useState(false);

  const askAgain = () => {
    setIsAsking(true);
    // A failure changes nothing: the notice stays, and the player may ask once more.
    refetch()
      .catch(() => {})
      .finally(() => setIsAsking(false));
  };

  useInterruptedNavigation(siteDisabled);
  useFinishedStart(siteDisabled);
  if (!siteDisabled) return children;
  return (
    <SafeAreaView style={styles.screen}>
      <MaintenanceScreen type={MaintenanceType.SITE} onRetry={askAgain} retryLoading={isAsking} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.Background.Black } });
