import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToastCard } from './ToastCard';
import { addToastHost, useToastStore } from './toastStore';

/**
 * Renders the toasts. The application root mounts one; every dialog, which is a window of its own, mounts another,
 * and the newest one renders.
 */
export function ToastHost() {
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => addToastHost(host), [host]);
  const toast = useToastStore((state) => (state.hosts.at(-1) === host ? state.toast : undefined));
  const area = useRef<View>(null);

  return (
    <View ref={area} collapsable={false} style={styles.area}>
      {toast && <ToastCard key={toast.id} toast={toast} area={area} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
});
