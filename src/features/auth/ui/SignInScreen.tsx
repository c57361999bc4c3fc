import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Screen } from '@/shared/ui';

/** The frame of the sign-in forms: its back arrow leaves the sign-in altogether. */
export function SignInScreen({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useNavigation();
  const goBack = () => navigation.getParent()?.goBack();
  return <Screen header={{ title, goBack, testID: 'auth.header' }}>{children}</Screen>;
}
