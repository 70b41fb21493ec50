import { type Ref, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { InnerList } from '@/platform/innerList';
import { useAreListsFree } from './UnderBanners';

interface ListUnderBannersProps
  extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle' | 'onLayout' | 'onScroll'> {
  ref?: Ref<ScrollView>;
}

/** Scrolls once the banners are out of the way. One that is not at its start can always go back there. */
export function ListUnderBanners({ onScroll, ...rest }: ListUnderBannersProps) {
  const areListsFree = useAreListsFree();
  const [isAtStart, setIsAtStart] = useState(true);
  return (
    <InnerList
      {...rest}
      isHeld={!areListsFree && isAtStart}
      scrollEventThrottle={100}
      onScroll={(event) => {
        setIsAtStart(event.nativeEvent.contentOffset.y <= 0);
        onScroll?.(event);
      }}
    />
  );
}
