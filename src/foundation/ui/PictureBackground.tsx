import { ImageBackground, type ImageBackgroundProps, StyleSheet } from 'react-native';

/** A picture cut to fill what lies on it. In a browser it would otherwise keep its own measures. */
export const PictureBackground = (props: ImageBackgroundProps) => (
  <ImageBackground {...props} imageStyle={styles.fill} />
);

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
