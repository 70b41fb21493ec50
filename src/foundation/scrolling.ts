import type { NativeScrollEvent } from 'react-native';

const PADDING_TO_BOTTOM_OF_FLATLIST_ITEMS = 1;

export function isCloseToBottom(
  event?: Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'> | null,
): boolean {
  if (!event) return false;
  const { layoutMeasurement, contentOffset, contentSize } = event;
  const visibleBottom = layoutMeasurement.height + contentOffset.y;
  return visibleBottom >= contentSize.height - PADDING_TO_BOTTOM_OF_FLATLIST_ITEMS;
}
