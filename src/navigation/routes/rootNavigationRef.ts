import { createNavigationContainerRef } from '@react-navigation/native';
import type { MainStackParamList } from './routeParams';

/** Navigates from outside of a screen. Check `isReady()` first: calls before that are lost. */
export const rootNavigationRef = createNavigationContainerRef<MainStackParamList>();
