import type { ScrollViewProps } from 'react-native';

export interface InnerListProps extends Omit<ScrollViewProps, 'scrollEnabled' | 'style'> {
  isHeld: boolean;
}
