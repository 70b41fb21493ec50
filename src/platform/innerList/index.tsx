import { ScrollView } from 'react-native';
import type { InnerListProps } from './types';

/** A list in a page that scrolls, too. While it is held, a finger on it moves the page. */
export const InnerList = ({ isHeld, ...rest }: InnerListProps) => (
  <ScrollView {...rest} nestedScrollEnabled scrollEnabled={!isHeld} />
);
