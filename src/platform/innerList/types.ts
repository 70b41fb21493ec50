/*
 * Keeps scrollEnabled and style from callers, since isHeld decides the scrolling instead.
 */
import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export interface InnerListProps extends Omit<ScrollViewProps, 'scrollEnabled' | 'style'> {
  ref?: Ref<ScrollView>;
  isHeld: boolean;
}
