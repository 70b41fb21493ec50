import { type ComponentType, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isSplashShown, onSplash } from './splash';

/** Lays a splash screen like the system's over the app, for as long as there is nothing else to see. */
export function withSplash(App: ComponentType): ComponentType {
  return function SplashOverApp() {
    const shown = useSyncExternalStore(onSplash, isSplashShown);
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
