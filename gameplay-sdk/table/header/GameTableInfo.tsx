/*
 * Shows the general rules of the current table as rows of label and value, or a message with a
 * retry button while nothing is known. The rules live in the store: a read only starts the
 * request, and the rows appear when the selector finds the result. Reads start on mount, when the
 * table or the joined games change, and when the player presses Retry. They all go through one
 * guarded function, so the triggers need no checks of their own.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GameRoomLobbyIcons, type ImageSource } from '../../foundation/assets';
import { ButtonPrimary } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { TARQUEL_GAME_TABLE_INFO_GAME_TYPE_KEY } from '../../foundation/constants/display';
import { SPEED_VARIANT_TYPES } from '../../foundation/constants/gameTypes';
import { readable, SIZES } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';
import { useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { getGameTableInfo } from '../../store/updateGamePlay';
import { Block, SheetContent, sheetStyles } from '../components/SheetContent';

/** The rules of the game at this table. */
export function GameTableInfo() {
  // Missing info and missing rules are different cases. Without info the message and the button
  // are drawn, also during loading, when the button is disabled; with info that has no general
  // rules only the sheet's title remains.
  const { info, isLoading, read } = useTableInfo();
  return (
    <SheetContent title={sdkLocale.get('Gameplay.Information.GameplayInfoHeader')}>
      {info ? (
        !isEmpty(info.generalRules) && (
          <Block title="Game Info">
            {Object.entries(info.generalRules ?? {}).map(([label, value]) => (
              <View key={label} style={sheetStyles.row}>
                <Text style={sheetStyles.label}>{label}</Text>
                {label === TARQUEL_GAME_TABLE_INFO_GAME_TYPE_KEY && (
                  <SpeedBadges
                    isRapid={!!info.isTurbo}
                    isExpress={info.speedVariant === SPEED_VARIANT_TYPES.ultra}
                  />
                )}
                <Text style={[sheetStyles.label, { color: THEME.secondary_color }]}>{value}</Text>
              </View>
            ))}
          </Block>
        )
      ) : (
        <>
          <Text weight="bold-italic" style={styles.failure}>
            {GamePlayMessages.gameTableInfoErrorMessage}
          </Text>
          <ButtonPrimary
            size="xxlg"
            title="Retry"
            disabled={isLoading}
            isLoading={isLoading}
            onPress={read}
          />
        </>
      )}
    </SheetContent>
  );
}

/**
 * Undefined and an object without keys count alike.
 */
const isEmpty = (info?: object) => !info || Object.keys(info).length === 0;

/** What is known of the table. While nothing is, each news of the joined games is a new try. */
function useTableInfo() {
  const tableId = useCurrentTableId();
  const info = useSdkSelector((state) => state.gameTableInfoReducer.tables[tableId]?.infoData);
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames);
  const [isLoading, setIsLoading] = useState(false);
  // The address comes from the joined games and may be absent when the sheet opens. That is why
  // the effect below also depends on joinedGames: the news that brings the address starts the
  // read.
  const wsUrl = joinedGames?.[tableId]?.wsUrl;

  const read = async () => {
    // Does nothing during a request, without an address, or once there is info. Updates of the
    // joined games can therefore call this freely without loading the rules twice.
    if (isLoading || !wsUrl || !isEmpty(info)) return;
    setIsLoading(true);
    // The function that getGameTableInfo returns is called directly with the store's dispatch. Its
    // result is not used here; the info arrives through the selector above.
    await getGameTableInfo(tableId, wsUrl)(GamePlayReduxStore.getInstance().dispatch);
    setIsLoading(false);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure alone is no reason to try again.
  useEffect(() => void read(), [tableId, joinedGames]);
  // An empty object is passed on as undefined, so the view has a single test for having nothing to
  // show.
  return { info: isEmpty(info) ? undefined : info, isLoading, read };
}

/**
 * The flags are independent: one comes from isTurbo and the other from speedVariant, so both
 * badges, one or none may appear.
 */
interface SpeedBadgesProps {
  isRapid: boolean;
  isExpress: boolean;
}

/**
 * Stands between label and value in the game type row. It takes the free width and aligns its
 * badges to the end, next to the value.
 */
const SpeedBadges = ({ isRapid, isExpress }: SpeedBadgesProps) => (
  <View style={styles.badges}>
    {isRapid && <SpeedBadge icon={GameRoomLobbyIcons.VorozEzaraIcon} name="Rapid" />}
    {isExpress && <SpeedBadge icon={GameRoomLobbyIcons.ExpressIcon} name="Express" />}
  </View>
);

/**
 * The name completes the locale key, so 'Rapid' looks up GameRoomLobbyScreen.Text.Rapid. A new
 * badge needs a text under its own name.
 */
const SpeedBadge = ({ icon, name }: { icon: ImageSource; name: 'Rapid' | 'Express' }) => (
  <View style={styles.badge}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <Text style={styles.speed}>{sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`)}</Text>
  </View>
);

const styles = StyleSheet.create({
  failure: {
    flexGrow: 1,
    color: '#ffffff',
    fontSize: SIZES.s_14,
    textAlign: 'center',
    marginVertical: SIZES.s_40,
  },
  badges: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  badge: { flexDirection: 'row', alignItems: 'center', marginRight: SIZES.s_8 },
  icon: { width: SIZES.s_12, height: SIZES.s_12, marginRight: SIZES.s_3 },
  speed: { color: '#ffffff', fontSize: readable(SIZES.s_10), textTransform: 'uppercase' },
});
