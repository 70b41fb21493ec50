/*
 * Starts a fresh store, configuration and user for one phone, asks for the seats already held and
 * then sets the player going. Callers get the phone, the store and the player's isOnline, and a
 * restart calls startApp again.
 */
import { configureStore } from '@reduxjs/toolkit';
import { GamesController } from '../../gameplay-sdk/engine/GamesController';
import { ConfigController } from '../../gameplay-sdk/foundation/config/ConfigController';
import { UserInfo } from '../../gameplay-sdk/foundation/UserInfo';
import { gameReducers } from '../../gameplay-sdk/store/gameReducers';
import { GamePlayReduxStore } from '../../gameplay-sdk/store/storeHolder';
import type { Variant } from '../../sandbox/world/variants';
import { belongingTo, type Sleeper } from '../time';
import type { Answers } from './answers';
import { startPlayer } from './player';
import type { Servers } from './servers';

/** The app as it starts on a phone: nothing in memory, and the player's seats to take up again. */
export function startApp(
  { network, player, world }: Servers,
  answers: Answers,
  offered?: readonly Variant[],
) {
  const phone: Sleeper = { awakeFrom: 0 };
  // All of it runs as belonging to this phone, which is what soakTables ends when it kills the
  // app.
  return belongingTo(phone, () => {
    // The store's own checks take longer than everything else.
    const middleware = { immutableCheck: false, serializableCheck: false };
    const store = configureStore({
      reducer: gameReducers,
      middleware: (usual) => usual(middleware),
    });
    // Set before the player starts, whose looks at the tables read from this store.
    GamePlayReduxStore.setInstance(store);
    const { api, static: content } = world.hosts;
    ConfigController.init({
      additionalParams: {
        isCashApp: true,
        customEndpoint: { REST_API: api, STATIC_API: content },
      },
    });
    UserInfo.getInstance().setUserId(player.userId);
    // Not awaited: the player starts at once, while the seats are still being taken up.
    void GamesController.refreshJoinedGamesConnection();
    return { phone, store, ...startPlayer(network.url, player.userId, answers, offered) };
  });
}
