/*
 * Shows the network strength at all times and the battery only while it is low. The battery is
 * polled, and the two latest readings that differ are kept, because the tooltip to offer depends
 * on the change between them and not on the level alone. One tooltip tells of a low battery and
 * the other of a connected charger; showing either lifts the block on the other, so they can
 * alternate.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type Battery, readBattery } from '@/platform/battery';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import {
  TOOLTIP_DURATION,
  TOOLTIP_PRIORITY,
  TOOLTIP_THEMES,
} from '../../foundation/constants/tooltips';
import {
  BATTERY_PERCENTAGE_BOUNDS,
  BATTERY_UPDATE_DELAY,
} from '../../foundation/constants/uiTimes';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';
import { useSdkSelector } from '../../store/hooks';
import { type Hint, offerHint } from '../tooltips/offerHint';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { Separator } from './Separator';

/** What may soon keep the player from playing: an empty battery, a weak network. */
export function BatteryAndNetworkIcons() {
  // Until the first reading arrives, now is undefined and only the network icon is drawn.
  const { now, before } = useBattery();
  return (
    <View style={styles.row}>
      {now && isLow(now) && <LowBattery now={now} before={before} />}
      <NetworkIcon />
    </View>
  );
}

function NetworkIcon() {
  // The value doubles as the key into the image table below, so its names must stay equal to HIGH,
  // MEDIUM and LOW.
  const strengthClass = useSdkSelector((state) => state.networkStrengthReducer.strengthClass);
  const { InternetHigh: HIGH, InternetMedium: MEDIUM, InternetLow: LOW } = GamePlayImages;
  return (
    <Image
      accessibilityLabel={`Network: ${strengthClass.toLowerCase()}`}
      source={{ HIGH, MEDIUM, LOW }[strengthClass]}
      resizeMode="contain"
      style={styles.icon}
    />
  );
}

/** In whole per cent. */
const levelOf = ({ level }: Battery) => Math.floor(level * 100);
/**
 * The upper bound is included and zero is not: a level of 0.004 is floored to 0 and does not count
 * as low.
 */
const isLow = (battery: Battery) =>
  levelOf(battery) > 0 && levelOf(battery) <= BATTERY_PERCENTAGE_BOUNDS.LOW_UPPER_BOUND;

/**
 * Both are absent at first, and before stays absent until a second, different reading comes in.
 */
interface Readings {
  now?: Battery;
  /** The last one that was different. */
  before?: Battery;
}

/** A low battery is read more often. */
function useBattery(): Readings {
  const [readings, setReadings] = useState<Readings>({});
  // The effect depends on this boolean and not on the readings, so the timer is restarted only
  // when the battery crosses the bound, not at every new percentage.
  const isAlmostEmpty = !!readings.now && isLow(readings.now);
  useEffect(() => {
    const read = () =>
      void readBattery().then((now) => setReadings((last) => takeReading(last, now)));
    // An interval first fires after a full delay, so one reading is taken at once. The same
    // happens again whenever the pace changes.
    read();
    const { SHORTER_DELAY, LONGER_DELAY } = BATTERY_UPDATE_DELAY;
    const timer = setInterval(read, isAlmostEmpty ? SHORTER_DELAY : LONGER_DELAY);
    return () => clearInterval(timer);
  }, [isAlmostEmpty]);
  return readings;
}

function takeReading(last: Readings, now: Battery): Readings {
  // Readings are compared in whole per cent, so 0.153 and 0.158 are the same unless the charger
  // has come or gone.
  const isSame =
    last.now && levelOf(last.now) === levelOf(now) && last.now.charging === now.charging;
  // Returning the old object lets React skip the render and keeps before intact. After 16, 15 and
  // 15 per cent, before is still 16; storing the repeat would make it 15 and lose the change that
  // batteryHint looks for.
  return isSame ? last : { now, before: last.now };
}

function LowBattery({ now, before }: { now: Battery; before?: Battery }) {
  const box = useRef<View>(null);
  // A string or undefined, so the effect below runs when the kind of hint changes and not at each
  // new percentage. What offerHint returned is then run as cleanup, as it is when the battery is
  // no longer low.
  const hint = batteryHint(now, before);
  useEffect(() => {
    if (hint && box.current) return offerHint(HINTS[hint], box.current);
  }, [hint]);
  return (
    <>
      <View ref={box} collapsable={false} style={styles.battery}>
        <Text style={[styles.level, { color: THEME.gamePlay.topBar.textColor }]}>
          {levelOf(now)}%
        </Text>
        <Image
          source={now.charging ? GamePlayImages.BatteryCharging : GamePlayImages.BatteryLow}
          resizeMode="contain"
          style={styles.icon}
        />
      </View>
      <Separator />
    </>
  );
}

/** Of a low battery the player hears when it has just become low, and when the charger comes or goes. */
function batteryHint(now: Battery, before?: Battery): keyof typeof HINTS | undefined {
  // Suppose the low bound is 15. From 16 to 15 without a charger gives 'low', from 15 to 14 gives
  // nothing, plugging in at 14 gives 'charging', and unplugging gives 'low' again. A first reading
  // that is already charging gives nothing, since no change was seen.
  if (now.charging) return before && !before.charging ? 'charging' : undefined;
  return !before || !isLow(before) || before.charging ? 'low' : undefined;
}

/** Each of the two may show again once the other has. */
const hintOf = (
  type: Hint['type'],
  other: Hint['type'],
  priority: number,
  text: string,
  image: 'BatteryLowTooltip' | 'BatteryChargingTooltip',
): Hint => ({
  type,
  name: 'showBatteryTooltip',
  priority,
  // The text and the image are looked up when this is called, not when the module loads.
  look: () => ({
    message: sdkLocale.get(text),
    theme: TOOLTIP_THEMES.WARNING,
    duration: TOOLTIP_DURATION.BATTERY_TOOLTIP_DURATION,
    imageProperties: {
      imageUrl: GamePlayImages[image],
      imageWidth: SIZES.s_16,
      imageHeight: SIZES.s_16,
    },
  }),
  onShown: () => GUIElementsController.getInstance().setGUIElementDisability(other, false),
});

const { batteryLowTooltip, batteryChargingTooltip } = TOOLTIP_TYPES;
/**
 * The keys are also the return type of batteryHint, so a new kind of hint needs an entry here.
 */
const HINTS = {
  low: hintOf(
    batteryLowTooltip,
    batteryChargingTooltip,
    TOOLTIP_PRIORITY.BATTERY_LOW_TOOLTIP,
    'Gameplay.SystemInfo.BatteryLow',
    'BatteryLowTooltip',
  ),
  charging: hintOf(
    batteryChargingTooltip,
    batteryLowTooltip,
    TOOLTIP_PRIORITY.BATTERY_CHARGING_TOOLTIP,
    'Gameplay.SystemInfo.ChargerConnected',
    'BatteryChargingTooltip',
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  battery: { flexDirection: 'row', alignItems: 'center', marginLeft: 0.2 * HEADER_HEIGHT },
  level: { fontSize: readable(0.35 * HEADER_HEIGHT), marginRight: 0.1 * HEADER_HEIGHT },
  icon: { width: 0.7 * HEADER_HEIGHT, height: 0.5 * HEADER_HEIGHT },
});
