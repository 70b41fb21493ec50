import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { SavedCard as SavedCardRecord } from '../depositRecords';
import type { PayingProps } from './deposit';
import { Ruled } from './ModeRow';
import { SavedCardItem } from './SavedCardItem';

const textKeys = { done: 'Tokenization.Text.TokenizationDone' } as const;

interface SavedCardProps extends PayingProps {
  cards?: readonly SavedCardRecord[];
  /** The player secures a card by paying with it, so one that is secured cannot be chosen. */
  isTokenizationFlow?: boolean;
  /** Told of a card that the server takes, as it begins to pay. */
  onPaying?: (card: SavedCardRecord) => void;
}

/** The cards that the gateway keeps for the player; each pays with its security code. */
export function SavedCard({
  cards = [],
  isTokenizationFlow = false,
  onPaying,
  ...deposit
}: SavedCardProps) {
  const texts = useResourceController(textKeys);
  const [chosen, setChosen] = useState<string>();
  const items = cards.map((card) => {
    const isChosen = card.cardToken === chosen;
    const isDone = isTokenizationFlow && card.token?.tokenizationStatus === true;
    return (
      <Fragment key={card.cardToken}>
        <SavedCardItem
          {...deposit}
          cardDetails={card}
          isActive={isChosen && !isDone}
          isEditable={!isDone}
          setActive={() => setChosen(card.cardToken)}
          isTokenizationFlow={isTokenizationFlow}
          onPaying={onPaying}
        />
        {isChosen && isDone ? <Text style={styles.done}>{texts.done}</Text> : null}
      </Fragment>
    );
  });
  return <Ruled>{items}</Ruled>;
}

const styles = StyleSheet.create({
  done: {
    paddingHorizontal: SIZES.s_16,
    paddingBottom: SIZES.s_8,
    color: COLORS.danger2,
    fontSize: SIZES.s_12,
    fontStyle: 'italic',
  },
});
