import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { appEventEmitter } from '@/core/appEventEmitter';
import { LobbyScrollController } from './LobbyScrollController';

const AreListsFree = createContext(true);

/** Whether the lists below the banners scroll by themselves, rather than the page around them. */
export const useAreListsFree = (): boolean => useContext(AreListsFree);

const heightOf = ({ nativeEvent }: LayoutChangeEvent): number => nativeEvent.layout.height;

interface UnderBannersProps {
  banners: ReactNode;
  children: ReactNode;
}

/** A page whose banners go out of the way before anything below them scrolls. */
export function UnderBanners({ banners, children }: UnderBannersProps) {
  const controller = LobbyScrollController.getInstance();
  const page = useRef<ScrollView>(null);
  const bannersHeight = useRef(0);
  const [height, setHeight] = useState(0);
  const [hasBanners, setHasBanners] = useState(true);
  const [isPastBanners, setIsPastBanners] = useState(false);
  useEffect(() => controller.stickyListener(setIsPastBanners), [controller]);
  useEffect(
    () =>
      appEventEmitter.on('scrollLobby', ({ direction, amount }) => {
        const y = direction === 'up' ? amount || bannersHeight.current : 0;
        page.current?.scrollTo({ x: 0, y, animated: true });
      }),
    [],
  );
  return (
    <ScrollView
      ref={page}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={100}
      onLayout={(event) => setHeight(heightOf(event))}
      onScroll={(event) => {
        controller.setCurrentLobbyScroll(event);
        // The controller tells of changes alone, and after a game it still holds what the last page told.
        setIsPastBanners(controller.isTabSticky);
      }}
    >
      <View
        onLayout={(event) => {
          bannersHeight.current = heightOf(event);
          controller.setScrollThreshold(heightOf(event));
          setHasBanners(heightOf(event) > 0);
        }}
      >
        {banners}
      </View>
      <AreListsFree value={isPastBanners || !hasBanners}>
        <View style={[styles.rest, { height }]}>{children}</View>
      </AreListsFree>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ rest: { overflow: 'hidden' } });
