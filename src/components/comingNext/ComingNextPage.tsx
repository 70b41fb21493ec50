import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { setCurrentLobbyTab } from '@/lobby/lobbyActions';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import { openDialer } from '@/utils/appLinks';
import { useOpenScreen } from '../useOpenScreen';
import { ComingNext } from './ComingNext';
import { type Subject, subjects } from './subjects';

/** Stands for a page that is still to come, and leads to the games or to support meanwhile. */
export function ComingNextPage({ subject }: { subject: Subject }) {
  const openScreen = useOpenScreen();
  const dispatch = useAppDispatch();
  const { icon, title, text, ...rest } = subjects[subject];
  const play = () => {
    void dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.games));
    openScreen(ROUTES.Lobby);
  };
  const phone = ResourceController.get('Support.Text.CallUsNumber');
  const action =
    'canCall' in rest
      ? { title: `Call ${phone}`, onPress: () => openDialer(phone) }
      : { title: 'Play now', onPress: play };
  return <ComingNext icon={icon} title={title} text={text} action={action} />;
}
