import { createContext, useContext, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { focusOn, focusOnNewScreen } from './focusInPage';

/** Detects when a step replaces another one. */
export function watchSteps() {
  let shown: string | undefined;
  return (step: string): boolean => {
    const isNext = shown !== undefined && shown !== step;
    shown = step;
    return isNext;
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
  const enter = useContext(StepContext);
  useEffect(() => {
    const isNext = enter(step);
    if (title.current) (isNext ? focusOn : focusOnNewScreen)(title.current);
  }, [enter, step]);
  return title;
}
