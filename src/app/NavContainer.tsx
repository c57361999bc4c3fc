import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { rootNavigationRef } from '@/navigation/routes';
import type { NavigationTracing } from '@/shared/platform/errorReporting';
import { COLORS } from '@/shared/ui/theme';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.Background.Main } };

type Props = { children: ReactNode; navigationIntegration: NavigationTracing };

export function NavContainer({ children, navigationIntegration }: Props) {
  return (
    <NavigationContainer
      ref={rootNavigationRef}
      theme={theme}
      onReady={() => navigationIntegration.registerNavigationContainer(rootNavigationRef)}
    >
      {children}
    </NavigationContainer>
  );
}
