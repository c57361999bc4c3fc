import { useNavigation } from '@react-navigation/native';

/** Leaves the screen; does nothing on the first one, which a link may have opened. */
export function useGoBack(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
}
