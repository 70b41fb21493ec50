import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { useOpenLobbyTab } from '../useOpenLobbyTab';
import { ComingNext } from './ComingNext';
import { type Subject, subjects } from './subjects';

/** Stands for a page that is still to come, and leads to the games meanwhile. */
export function ComingNextPage({ subject }: { subject: Subject }) {
  const openLobbyTab = useOpenLobbyTab();
  const { icon, title, text } = subjects[subject];
  const action = { title: 'Play now', onPress: () => openLobbyTab(LOBBY_TAB_INDEXES.games) };
  return <ComingNext icon={icon} title={title} text={text} action={action} />;
}
