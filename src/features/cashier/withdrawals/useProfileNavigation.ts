import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ProfileStackParamList } from '@/navigation/routes';

/** The navigation of the screens around withdrawals, which all stand in the player's account. */
export const useProfileNavigation = () => useNavigation<NativeStackNavigationProp<ProfileStackParamList>>();
