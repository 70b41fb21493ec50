import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { hideSplash } from '@/platform/app';

export function App() {
  useEffect(hideSplash, []);
  return (
    <View>
      <Text>Velquaron</Text>
    </View>
  );
}
