import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { APP_LOTTIE_TYPES } from '@/constants/banners';
import { LEADERBOARD_ICON_LOTTIE_DELAY } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { Animation, prepareAnimations } from '@/platform/animation';
import { storage } from '@/platform/storage';
import { GamesTabsImages } from '@/ui/images/gamesTabsImages';
import { SIZES } from '@/ui/theme';
import { useLater } from '@/utils/useLater';

const countKey = 'GAMEPLAY_LEADERBOARD_AS_COUNTER';
const lastCount = 3;
/** Five swings. Whoever has not looked by then pays for more with their battery. */
const swingingMs = 15_000;
const { LEADERBOARD_TAB } = APP_LOTTIE_TYPES;

/** Swings in the first runs of the app, once in each, so that players find the tab. */
export function LeaderboardTabIcon({ isSelected }: { isSelected: boolean }) {
  const [animation, setAnimation] = useState<object>();
  const later = useLater();
  useEffect(() => {
    later(() => {
      swingInThisRun()
        .then((swing) => {
          setAnimation(swing);
          later(() => setAnimation(undefined), swingingMs);
        })
        .catch((error) => Logger.write('The tab of the leaderboards does not move', error));
    }, LEADERBOARD_ICON_LOTTIE_DELAY);
  }, [later]);
  // Whoever has found the tab needs no sign any more.
  if (isSelected && animation) setAnimation(undefined);

  if (animation) return <Animation source={animation} autoPlay loop style={styles.icon} />;
  const { leaderboardSelected, leaderboardUnselected } = GamesTabsImages;
  return (
    <Image source={isSelected ? leaderboardSelected : leaderboardUnselected} style={styles.icon} />
  );
}

/** The animation, if it is to play now. */
async function swingInThisRun(): Promise<object | undefined> {
  const arbiter = GUIElementsController.getInstance();
  if (arbiter.getGUIElementDisability(LEADERBOARD_TAB)) return undefined;
  arbiter.setGUIElementDisability(LEADERBOARD_TAB, true);
  const count = Number(await storage.getItem(countKey)) || 0;
  if (count > lastCount) return undefined;
  await storage.setItem(countKey, `${count + 1}`);
  await prepareAnimations();
  return (await import('@/assets/animations/leaderboardTab.json')).default;
}

const styles = StyleSheet.create({ icon: { width: SIZES.s_16, height: SIZES.s_16 } });
