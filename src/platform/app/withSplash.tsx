import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { onSplash } from './splash';

/** Lays the splash screen over the app whenever the script asks for it again. */
export function withSplash(App: ComponentType): ComponentType {
  return function SplashOverApp() {
    const [shown, setShown] = useState(false);
    useEffect(() => onSplash(setShown), []);
    return (
      <View style={styles.root}>
        <App />
        {shown && (
          <View style={styles.splash}>
            <ActivityIndicator size="large" color="#CDA777" />
          </View>
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  splash: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#220027',
  },
});
