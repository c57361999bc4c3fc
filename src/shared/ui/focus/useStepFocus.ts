import { createContext, useContext, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { focusOn } from './focusInPage';

/** Tells whether a step takes the place of another one. */
export function watchSteps() {
  let shown: string | undefined;
  return (step: string): boolean => {
    const isNext = shown !== undefined && shown !== step;
    shown = step;
    return isNext;
  };
}

/** Of the route, since each step may draw a screen of its own. */
export const StepContext = createContext(watchSteps());

/** The next step of a flow is read from its title on: the button that led there is gone, and the focus with it. */
export function useStepFocus(step: string) {
  const title = useRef<Text>(null);
  const enter = useContext(StepContext);
  useEffect(() => {
    if (enter(step) && title.current) focusOn(title.current);
  }, [enter, step]);
  return title;
}
