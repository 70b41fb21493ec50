/*
 * Shows the notice for a failed fetch and the two looks of a list item, with and without a mark.
 * Nothing here holds state, and the retry handler does nothing.
 */
import { StyleSheet } from 'react-native';
import { FailureNotice } from '@/ui/FailureNotice';
import { ListItem } from '@/ui/ListItem';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { Section } from './Section';

const Failure = () => (
  <Section title="What could not be fetched">
    <FailureNotice text="Unable to load games" retry="Reload Games" onRetry={noop} />
  </Section>
);

const points = [
  'A game counts once it has begun, and its bonus comes within a minute of its end.',
  'It can be played with up to five friends.',
];

/**
 * Draws the same points twice, first with the default mark and then numbered from one: index 0
 * gives "1.". The keys repeat between the two maps without a clash, because React compares keys
 * only within one array of children.
 */
const Lists = () => (
  <Section title="Lists">
    {points.map((point) => (
      <ListItem key={point} text={point} style={styles.point} />
    ))}
    {points.map((point, i) => (
      <ListItem key={point} mark={`${i + 1}.`} text={point} style={styles.point} />
    ))}
  </Section>
);

const styles = StyleSheet.create({
  point: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});

export const noticeSections = [Failure, Lists];
