import { DefaultTheme } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { navigationLinking } from '@/features/app-links';
import { rootNavigationRef, TabBarRoutes } from '@/navigation/routes';
import type { NavigationTracing } from '@/shared/platform/errorReporting';
import { NavigationContainer } from '@/shared/platform/navigation';
import { COLORS } from '@/shared/ui';
import { noteNavigation, takeResumedNavigation } from './interruptedNavigation';
import { noteFirstScreen } from './prepareFirstScreen';
import { Splash } from './Splash';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.Background.Main } };

type Props = { children: ReactNode; navigationIntegration: NavigationTracing };

export function NavContainer({ children, navigationIntegration }: Props) {
  const [resumed] = useState(takeResumedNavigation);
  return (
    <NavigationContainer
      ref={rootNavigationRef}
      theme={theme}
      linking={navigationLinking}
      fallback={<Splash />}
      initialState={resumed}
      onStateChange={noteNavigation}
      onReady={() => {
        noteFirstScreen(rootNavigationRef.getCurrentRoute()?.name === TabBarRoutes.Home);
        noteNavigation(rootNavigationRef.getRootState());
        navigationIntegration.registerNavigationContainer(rootNavigationRef);
      }}
    >
      {children}
    </NavigationContainer>
  );
}
