/*
 * Builds the settings sheet from two sources: settings of the device, kept in the store, and
 * settings of the game server, looked up by the table's `WSUrl`. Controls hold no value of their
 * own but call a change function and show what comes back. The exception is the choice of missed
 * moves, which shows the player's pick until the server's value changes. Which rows appear depends
 * on the table's variant, on whether it is a practice or private table, and on the configuration.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameSettings } from '../../../engine/connection/messages';
import { VARIANT_TYPE } from '../../../engine/protocol/enums';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { MISS_MOVE_COUNT } from '../../../foundation/constants/gameTypes';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { useCurrentTable, useIsPrivate, useSdkSelector } from '../../../store/hooks';
import { AudioVideoControls } from '../../audioVideo/AudioVideoControls';
import { Block, SheetContent, sheetStyles } from '../../components/SheetContent';
import { CheckboxInput } from './CheckboxInput';
import { changeServerSetting, changeSystemSetting, switchDrop } from './changeSetting';
import { getMissMoveOptions, getSelectedMissMoveOption } from './missMoveOptions';
import { RadioButton } from './RadioButton';
import { type FamilyKeys, familyOf, useSettingsAt } from './serverSettings';

const text = (name: string) => sdkLocale.get(`Gameplay.Settings.${name}`);

/** What the player may set while at a table. */
export function SettingsModified() {
  const { soundEnabled, vibrateEnabledByUser } = useSdkSelector(
    (state) => state.uiGamePlayReducer.gameplaySystemSettings,
  );
  const WSUrl = useCurrentTable((table) => table.WSUrl);
  const settings = useSettingsAt(WSUrl);
  const variantType = useCurrentTable((table) => table.common.variantType);
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const isPrivate = useIsPrivate();
  // Names the server's settings that apply to this variant. When there is no family, the row for
  // dropping after missed moves is left out.
  const family = familyOf(variantType);
  return (
    <SheetContent title={text('Header')}>
      <Block title={text('GameplaySettingsHeader')}>
        <Switch
          label={text('Sound')}
          isOn={soundEnabled}
          turn={() => changeSystemSetting({ soundEnabled: !soundEnabled })}
        />
        {ConfigController.getIsVibrationConfigEnabled() && (
          <Switch
            label={text('Vibrate')}
            isOn={vibrateEnabledByUser}
            turn={() => changeSystemSetting({ vibrateEnabledByUser: !vibrateEnabledByUser })}
          />
        )}
        {isPracticeGame && (
          <Switch
            label={text('PracticeGameHints')}
            isOn={settings.gameConfig}
            turn={() => changeServerSetting(WSUrl, { gameConfig: !settings.gameConfig })}
          />
        )}
        {family && <DropAfter WSUrl={WSUrl} settings={settings} family={family} />}
      </Block>
      {variantType === VARIANT_TYPE.Tournament && (
        <Text style={styles.note}>Drop me after 3 missmove is applicable on all tournament</Text>
      )}
      {isPrivate && ConfigController.getIsAudioVideoInPrivateTablesEnabled() && (
        <AudioVideoControls />
      )}
    </SheetContent>
  );
}

/**
 * `turn` takes no argument: the caller works out the new value from the one it passed as `isOn`.
 */
interface SwitchProps {
  label: string;
  isOn: boolean;
  turn: () => void;
}

/**
 * The label is used twice, as the visible text of the row and as the accessible name of the
 * switch.
 */
const Switch = ({ label, isOn, turn }: SwitchProps) => (
  <Row label={label}>
    <CheckboxInput label={label} checked={isOn} onPress={turn} />
  </Row>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={sheetStyles.row}>
    <Text style={sheetStyles.label}>{label}</Text>
    {children}
  </View>
);

interface DropAfterProps {
  WSUrl: string;
  settings: GameSettings;
  family: FamilyKeys;
}

/** After how many missed moves the game server drops the player. */
function DropAfter({ WSUrl, settings, family }: DropAfterProps) {
  // `over` remembers the server's value at the time of the choice. This hook has to stay above the
  // early return below, since React needs the same hooks in the same order on each render.
  const [chosen, setChosen] = useState<{ value: string; over: string }>();
  // Without the options there is a plain switch. It is the inverse of the server's auto play
  // setting: auto play off means that the player is dropped, so the switch is on.
  if (!ConfigController.getShowMissMoveDropOptions()) {
    return (
      <Switch
        label={text('AutoPlayenabled')}
        isOn={!settings[family.autoPlay]}
        turn={() => switchDrop(WSUrl, family)}
      />
    );
  }

  // Counts and texts are matched by position, so the two lists must keep the same order and
  // length.
  const options = getMissMoveOptions(
    family.missMoves,
    [MISS_MOVE_COUNT.one, MISS_MOVE_COUNT.three],
    [text('OneMissMove'), text('ThreeMissMoves')],
  );
  // The choice shows until the server's word on it is in.
  const stored = settings[family.missMoves];
  // Say the server holds A and the player taps B: `chosen` is B over A, and B shows at once. When
  // the server's value becomes B, it no longer equals `over`, and the stored value takes over. The
  // same happens if the server settles on some third value, so the choice can't hide a newer one.
  const value = chosen?.over === stored ? chosen.value : stored;
  return (
    <View style={[sheetStyles.row, styles.choice]}>
      <Text style={sheetStyles.label}>{text('DropMeAfter')}</Text>
      <RadioButton
        options={options}
        selectedOption={getSelectedMissMoveOption(options, value)}
        onSelectOption={(option) => {
          // Records the value that is being replaced, not just the new one, so that the arrival of
          // an answer can be noticed without a separate flag for waiting.
          setChosen({ value: option.value, over: stored });
          changeServerSetting(WSUrl, {
            [family.missMoves]: option.value,
          });
        }}
      />
    </View>
  );
}

/**
 * `choice` comes after the shared row style and overrides its direction, which puts the options
 * below their label.
 */
const styles = StyleSheet.create({
  note: { color: '#ffffff', opacity: 0.8, fontSize: SIZES.s_12, marginTop: SIZES.s_12 },
  choice: { flexDirection: 'column', alignItems: 'stretch' },
});
