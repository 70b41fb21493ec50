import { type ReactNode, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WHATSAPP_REMINDER_IMAGE_URL } from '@/constants/webAddresses';
import { captureView } from '@/platform/viewCapture';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { COLORS } from '@/ui/theme';
import { prizeText } from '../card/texts';

interface Reminder {
  /** To be laid out somewhere; the player doesn't see it. */
  picture: ReactNode;
  /** Draws it into a file, once, and gives the file's address. */
  capture: () => Promise<string>;
}

/** A picture of the reward that waits for a friend. */
export function useReminderPicture(rupees: number): Reminder {
  const view = useRef<View>(null);
  const captured = useRef('');
  const [isOffline, setIsOffline] = useState(false);
  const capture = async () => {
    captured.current ||= await captureView(view, { format: 'png', quality: 0.8 });
    return captured.current;
  };
  const picture = (
    <View ref={view} collapsable={false} pointerEvents="none" style={styles.picture}>
      <Image
        source={
          isOffline ? referralImages.whatsappReminderImage : { uri: WHATSAPP_REMINDER_IMAGE_URL }
        }
        defaultSource={referralImages.whatsappReminderImage}
        onError={() => setIsOffline(true)}
        style={styles.background}
      />
      <Text weight="bold" style={styles.amount}>
        {prizeText(rupees)}
      </Text>
    </View>
  );
  return { picture, capture };
}

// The picture is the same on every phone, so nothing here follows the screen.
const styles = StyleSheet.create({
  picture: { position: 'absolute', zIndex: -1, width: 500, height: 500, opacity: 0 },
  background: { width: 500, height: 500 },
  amount: {
    position: 'absolute',
    top: 275,
    left: 36,
    color: COLORS.accent6,
    fontSize: 50,
    lineHeight: 70,
  },
});
