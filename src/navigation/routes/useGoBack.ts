import { useNavigation } from '@react-navigation/native';

/** Goes back. Does nothing on the first screen, which a link may have opened. */
export function useGoBack(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
}
