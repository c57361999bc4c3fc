import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps, ReactElement } from 'react';
import { ScreenLayout } from '@/shared/ui';

/**
 * A stack that goes back to a screen that is already open, instead of opening it a second time. Each screen has an
 * error boundary.
 */
export function createStackNavigator<ParamList extends ParamListBase>() {
  const Stack = createNativeStackNavigator<ParamList>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when a stack's module loads
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator UNSTABLE_router={returningToOpenScreens} screenLayout={layout} {...props} />
  );
  return { ...Stack, Navigator };
}

const layout = ({ options, children }: { options: { headerShown?: boolean }; children: ReactElement }) => (
  <ScreenLayout hasHeader={options.headerShown !== false}>{children}</ScreenLayout>
);

type Target = { payload?: { name: string; params?: object } };

function returningToOpenScreens<ParamList extends ParamListBase, Action extends NavigationAction>(
  original: Router<StackNavigationState<ParamList>, Action>,
): Partial<Router<StackNavigationState<ParamList>, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { payload } = action as Target;
      // A pushed screen is always new, unless its parameters identify it.
      const returns =
        action.type === 'NAVIGATE' ||
        (action.type === 'PUSH' && payload && options.routeGetIdList[payload.name]);
      const asked = returns ? { ...action, type: 'NAVIGATE', payload: { ...payload, pop: true } } : action;
      return original.getStateForAction(state, asked, options);
    },
  };
}
