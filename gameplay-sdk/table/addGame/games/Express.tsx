import { DealsSwitch } from '@/foundation/ui/games/DealsSwitch';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { EXPRESS_TABS } from '../../../foundation/constants/gameTypes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { useSdkSelector } from '../../../store/hooks';
import { setCurrentMaxDeals } from '../gameRoomLobbyActions';

const text = (name: string) => sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`);

/** Chooses between games of one deal and of two. */
export function Express() {
  const chosen = useSdkSelector((state) => state.gameRoomLobbyReducer.currentMaxDeals);
  return (
    <DealsSwitch
      Text={Text}
      tabs={[
        {
          deals: EXPRESS_TABS.deal1,
          title: getFormattedMessage(text('Deal1'), [UNICODE_SYMBOLS.bullet]),
          icon: GameRoomLobbyIcons.ExpressIcon,
        },
        { deals: EXPRESS_TABS.deal2, title: text('Deal2') },
      ]}
      chosen={chosen}
      onChoose={setCurrentMaxDeals}
    />
  );
}
