import { useEffect, useState } from 'react';
import { PermissionsAndroid } from 'react-native';

/**
 * Whether a page that may take photos can load. Its file inputs open no camera without the application's permission,
 * and the library never asks for it, so we ask first. If the player refuses, the page loads without it.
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
