import { useWindowDimensions, type ViewStyle } from 'react-native';

const WRAP: ViewStyle = { flexWrap: 'wrap', alignContent: 'center' };

/** For a row of texts: with larger letters than normal, what does not fit beside the rest moves below it. */
export const useRowWrap = () => (useWindowDimensions().fontScale > 1 ? WRAP : undefined);
