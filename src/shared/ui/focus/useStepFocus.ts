import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { DOUBLE_PRESS_MS } from '../button/doublePress';
import { subscribeToBack } from '../system-back/subscribeToBack';
import { focusOn, focusOnNewScreen } from './focusInPage';

/** Follows the steps that replace each other on one screen. */
export function watchSteps() {
  /** The steps that led to the one that is shown, and that one. */
  const path: string[] = [];
  let returnedAt = Number.NEGATIVE_INFINITY;
  return {
    /** Returns whether the step replaces another one. */
    enter(step: string): boolean {
      if (step === path.at(-1)) return false;
      const isNext = path.length > 0;
      const index = path.indexOf(step);
      if (index < 0) path.push(step);
      else {
        path.length = index + 1;
        returnedAt = performance.now();
      }
      return isNext;
    },
    /** The second of two fast presses on "back" is meant for the step that the first one has closed. */
    hasJustReturned: () => performance.now() - returnedAt < DOUBLE_PRESS_MS,
  };
}

/** Of a route, because each step may render its own screen, or of a dialog above it. */
export const StepContext = createContext(watchSteps());

/**
 * Focuses the title of each new step, because the button that led to it is gone, and the focus with it. A `Screen`
 * does this for its own title.
 */
export function useStepFocus(step: string) {
  const title = useRef<Text>(null);
  const isNext = useRef(false);
  const steps = useContext(StepContext);
  const navigation = useContext(NavigationContext);
  // A busy phone handles the second press on "back" before it runs other effects.
  useLayoutEffect(() => {
    isNext.current = steps.enter(step);
    return steps.hasJustReturned() ? subscribeToBack(steps.hasJustReturned, navigation) : undefined;
  }, [steps, step, navigation]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step has a title of its own
  useEffect(() => {
    if (title.current) (isNext.current ? focusOn : focusOnNewScreen)(title.current);
  }, [step]);
  return title;
}
