import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { WOWCardLoader } from '../frame/WOWCardLoader';

interface RefreshedCardProps {
  isRefreshing: boolean;
  children: ReactNode;
}

/** Keeps a card's height while it is read anew, so that nothing else moves under the thumb. */
export function RefreshedCard({ isRefreshing, children }: RefreshedCardProps) {
  const [height, setHeight] = useState(0);
  if (isRefreshing) {
    return (
      <View style={{ minHeight: height }}>
        <WOWCardLoader />
      </View>
    );
  }
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
  );
}
