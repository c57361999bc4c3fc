import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps, ReactElement } from 'react';
import { errorReporting } from '@/shared/platform/errorReporting';
import { ScreenLayout, SheetEdges } from '@/shared/ui';
import { isInFront } from '../routes';

/**
 * A stack that goes back to a screen that is already open, instead of opening it a second time, and in which only the
 * screen in front can navigate. Each screen has an error boundary and knows its safe areas.
 */
export function createStackNavigator<ParamList extends ParamListBase>() {
  const Stack = createNativeStackNavigator<ParamList>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when a stack's module loads
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
    <SheetEdges>
      <Stack.Navigator UNSTABLE_router={adaptRouter} screenLayout={layout} {...props} />
    </SheetEdges>
  );
  return { ...Stack, Navigator };
}

const layout = ({ options, children }: { options: { headerShown?: boolean }; children: ReactElement }) => (
  <ScreenLayout hasHeader={options.headerShown !== false}>{children}</ScreenLayout>
);

type Target = { payload?: { name: string; params?: object } };

/** These change nothing that the player sees. */
const QUIET_ACTIONS = ['SET_PARAMS', 'REPLACE_PARAMS', 'PRELOAD'];

/**
 * A late answer, or the second of two fast presses: the screen that asks has been left. Links and calls of
 * `rootNavigationRef` have no source; swipes and the system's header name their target.
 */
const isLate = ({ type, source, target }: NavigationAction): boolean =>
  !!source && !target && !QUIET_ACTIONS.includes(type) && isInFront(source) === false;

function adaptRouter<ParamList extends ParamListBase, Action extends NavigationAction>(
  original: Router<StackNavigationState<ParamList>, Action>,
): Partial<Router<StackNavigationState<ParamList>, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (isLate(action)) {
        errorReporting.addBreadcrumb({
          category: 'navigation',
          message: `Ignored ${action.type}: its screen is not in front`,
        });
        return state;
      }
      const { payload } = action as Target;
      // A pushed screen is always new, unless its parameters identify it.
      const returns =
        action.type === 'NAVIGATE' ||
        (action.type === 'PUSH' && payload && options.routeGetIdList[payload.name]);
      const asked = returns ? { ...action, type: 'NAVIGATE', payload: { ...payload, pop: true } } : action;
      return original.getStateForAction(state, asked, options);
    },
    shouldActionChangeFocus: (action) => original.shouldActionChangeFocus(action) && !isLate(action),
  };
}
