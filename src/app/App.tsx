import { Text, View } from 'react-native';
import { AppConfig } from '@/shared/config';

export function App() {
  return (
    <View>
      <Text>{AppConfig.THEME || 'orvane'}</Text>
    </View>
  );
}
