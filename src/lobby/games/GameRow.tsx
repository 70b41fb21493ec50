import {
  type GameRowManners,
  type GameRowProps,
  GameRow as PlainRow,
} from '@/foundation/ui/games/GameRow';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { isInRupees } from '@/utils/currency';
import { roundFee } from '@/utils/money';
import type { WayIn } from './useWaysIn';

const manners: GameRowManners = { Text, person: LobbyIcons.OnlineUser };

interface LobbyRowProps extends Omit<GameRowProps, 'manners' | 'mark' | 'amount' | 'button'> {
  /** Rupees, or chips in a practice game. */
  value: number;
  isPractice: boolean;
  wayIn: WayIn;
}

/** A game of the lobby on one line. */
export function GameRow({ value, isPractice, wayIn, ...row }: LobbyRowProps) {
  const hasSign = isInRupees(isPractice);
  const Button = wayIn.isOpen ? ButtonSuccess : ButtonPrimary;
  return (
    <PlainRow
      {...row}
      manners={manners}
      mark={hasSign ? undefined : isPractice ? appImages.chips : appImages.dezuvOved}
      amount={`${hasSign ? '₹' : ''}${roundFee(value)}`}
      button={
        <Button
          title={wayIn.title}
          size="xlg"
          fullWidth
          removeHorizontalPadding
          onPress={wayIn.onPress}
        />
      }
    />
  );
}
