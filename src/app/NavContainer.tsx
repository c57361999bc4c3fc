import { DefaultTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { navigationLinking } from '@/features/app-links';
import { rootNavigationRef } from '@/navigation/routes';
import type { NavigationTracing } from '@/shared/platform/errorReporting';
import { NavigationContainer } from '@/shared/platform/navigation';
import { COLORS } from '@/shared/ui';
import { Splash } from './Splash';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.Background.Main } };

type Props = { children: ReactNode; navigationIntegration: NavigationTracing };

export function NavContainer({ children, navigationIntegration }: Props) {
  return (
    <NavigationContainer
      ref={rootNavigationRef}
      theme={theme}
      linking={navigationLinking}
      fallback={<Splash />}
      onReady={() => navigationIntegration.registerNavigationContainer(rootNavigationRef)}
    >
      {children}
    </NavigationContainer>
  );
}
