import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { appEventEmitter } from '@/core/appEventEmitter';
import { setQuestIdToScrollTo } from '@/lobby/lobbyActions';
import { useAppDispatch, useAppSelector } from '@/store';

/** The cards above the list come one by one and push it down. */
const REST_MS = 400;

/** Has the page scroll to the quest that a link or a banner leads to, once nothing moves any more. */
export function useQuestInView() {
  const dispatch = useAppDispatch();
  const wanted = useAppSelector((state) => state.lobbyReducer.questIdToScrollTo);
  const [listTop, setListTop] = useState<number>();
  const [questTops, setQuestTops] = useState<Readonly<Record<number, number>>>({});
  const questTop = questTops[wanted];
  useEffect(() => {
    if (!wanted || listTop === undefined || questTop === undefined) return undefined;
    const timer = setTimeout(() => {
      appEventEmitter.emit('scrollEarnMoney', { verticalCoordinate: listTop + questTop });
      void dispatch(setQuestIdToScrollTo(0));
    }, REST_MS);
    return () => clearTimeout(timer);
  }, [wanted, listTop, questTop, dispatch]);

  return {
    onListLayout: ({ nativeEvent }: LayoutChangeEvent) => setListTop(nativeEvent.layout.y),
    onQuestLayout: ({ nativeEvent }: LayoutChangeEvent, questId: number) =>
      setQuestTops((tops) => ({ ...tops, [questId]: nativeEvent.layout.y })),
  };
}
