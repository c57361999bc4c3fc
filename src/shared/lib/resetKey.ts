import { createContext } from 'react';

/** Rises when everything below that has failed should be retried. */
export const ResetKeyContext = createContext(0);
