import { useCurrentTable, useSdkSelector } from '../../store/hooks';

/** Whether the table helps with the hand: in practice games, where the player has asked for it. */
export function useHints(): boolean {
  const WSUrl = useCurrentTable((table) => table.WSUrl);
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const isAskedFor = useSdkSelector(
    ({ gamePlayRoomReducer: { settings } }) => settings[WSUrl]?.gameConfig ?? false,
  );
  return isPracticeGame && isAskedFor;
}
