import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

registerRootComponent(() => (
  <View>
    <Text testID="first-screen">Hello</Text>
  </View>
));
