import { useEffect, useState } from 'react';
import { PermissionsAndroid } from 'react-native';

/**
 * Whether a page can load that may take photos. Its file inputs open no camera before the application may use one, and
 * the library never asks: the player is asked first. When he refuses, the page goes on without.
 */
export function useCamera(isWanted = false): boolean {
  const [isAsked, setIsAsked] = useState(!isWanted);
  useEffect(() => {
    if (isAsked) return;
    const goOn = () => setIsAsked(true);
    PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA).then(goOn, goOn);
  }, [isAsked]);
  return isAsked;
}
