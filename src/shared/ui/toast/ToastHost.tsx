import { Fragment, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveSheets } from './AboveSheets';
import { ToastCard } from './ToastCard';
import { addToastHost, useToastStore } from './toastStore';

type Props = {
  /** True for the application root, which an iPhone's sheets cover. */
  isBelowSheets?: boolean;
};

/**
 * Renders the toasts. The application root mounts one; every dialog, which is a window of its own, mounts another,
 * and the newest one renders.
 */
export function ToastHost({ isBelowSheets = false }: Props) {
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => addToastHost(host), [host]);
  const toast = useToastStore((state) => (state.hosts.at(-1) === host ? state.toast : undefined));
  const area = useRef<View>(null);
  const Layer = isBelowSheets ? AboveSheets : Fragment;

  return (
    <View ref={area} collapsable={false} style={styles.area}>
      {toast && (
        <Layer key={toast.id}>
          <ToastCard toast={toast} area={area} />
        </Layer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
});
