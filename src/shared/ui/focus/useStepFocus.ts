import { createContext, useContext, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { focusOn, focusOnNewScreen } from './focusInPage';

/** Tells whether a step takes the place of another one. */
export function watchSteps() {
  let shown: string | undefined;
  return (step: string): boolean => {
    const isNext = shown !== undefined && shown !== step;
    shown = step;
    return isNext;
  };
}

/** Of a route, since each step may draw a screen of its own, or of what lies over it. */
export const StepContext = createContext(watchSteps());

/**
 * For the title of a step: the next one is read from there on, since the button that led to it is gone, and the focus
 * with it. A `Screen` does it for its own.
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
