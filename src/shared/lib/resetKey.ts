import { createContext } from 'react';

/** Rises when everything below that has failed is to be tried again. */
export const ResetKeyContext = createContext(0);
