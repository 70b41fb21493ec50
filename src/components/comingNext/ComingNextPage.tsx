import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import ResourceController from '@/locale';
import { openDialer } from '@/utils/appLinks';
import { useOpenLobbyTab } from '../useOpenLobbyTab';
import { ComingNext } from './ComingNext';
import { type Subject, subjects } from './subjects';

/** Stands for a page that is still to come, and leads to the games or to support meanwhile. */
export function ComingNextPage({ subject }: { subject: Subject }) {
  const openLobbyTab = useOpenLobbyTab();
  const { icon, title, text, ...rest } = subjects[subject];
  const phone = ResourceController.get('Support.Text.CallUsNumber');
  const action =
    'canCall' in rest
      ? { title: `Call ${phone}`, onPress: () => openDialer(phone) }
      : { title: 'Play now', onPress: () => openLobbyTab(LOBBY_TAB_INDEXES.games) };
  return <ComingNext icon={icon} title={title} text={text} action={action} />;
}
