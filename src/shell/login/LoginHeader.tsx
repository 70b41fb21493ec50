import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { APP_BG_GRADIENT_COLORS, APP_HEADER_LOGO_ASPECT_RATIO } from '@/constants/visual';
import { Picture } from '@/ui/images/Picture';
import { shellImages } from '@/ui/images/shellImages';
import { SIZES } from '@/ui/theme';

const LOGO_HEIGHT = SIZES.s_28;

/** The logo over each screen of the login, and beside it the way back where there is one. */
export function LoginHeader({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.header}>
      <Picture
        label="Velquaron"
        source={shellImages.logo}
        width={LOGO_HEIGHT * APP_HEADER_LOGO_ASPECT_RATIO}
        height={LOGO_HEIGHT}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: SIZES.s_60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_BG_GRADIENT_COLORS[0],
  },
});
