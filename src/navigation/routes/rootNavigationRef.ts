import { createNavigationContainerRef } from '@react-navigation/native';
import type { MainStackParamList } from './routeParams';

/**
 * The way to navigate from outside a screen. Ask `isReady()` first and skip the navigation when it says no:
 * nothing is kept for later.
 */
export const rootNavigationRef = createNavigationContainerRef<MainStackParamList>();
