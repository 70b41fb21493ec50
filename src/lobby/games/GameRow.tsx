import {
  type GameRowManners,
  type GameRowProps,
  nameOfButton,
  GameRow as PlainRow,
} from '@/foundation/ui/games/GameRow';
import { useResourceController } from '@/locale';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { isInRupees } from '@/utils/currency';
import { roundFee } from '@/utils/money';
import type { WayIn } from './useWaysIn';

const textKeys = { free: 'Global.Text.Free' } as const;

const manners: GameRowManners = { Text, person: LobbyIcons.OnlineUser };

interface LobbyRowProps extends Omit<GameRowProps, 'manners' | 'mark' | 'amount' | 'button'> {
  /** The name of the rummy that is played. */
  game: string;
  /** Rupees, or chips in a practice game. */
  value: number;
  isPractice: boolean;
  wayIn: WayIn;
}

/** A game of the lobby on one line. */
export function GameRow({ game, value, isPractice, wayIn, ...row }: LobbyRowProps) {
  const { free } = useResourceController(textKeys);
  const hasSign = isInRupees(isPractice);
  const amount = `${hasSign ? '₹' : ''}${roundFee(value)}`;
  const price = hasSign ? amount : `${amount} ${isPractice ? 'Chips' : 'DuverAredu'}`;
  const Button = wayIn.isOpen ? ButtonSuccess : ButtonPrimary;
  return (
    <PlainRow
      {...row}
      manners={manners}
      mark={hasSign ? undefined : isPractice ? appImages.chips : appImages.dezuvOved}
      amount={amount}
      button={
        <Button
          title={wayIn.title}
          accessibilityLabel={nameOfButton(wayIn.title, { ...row, game, price, free })}
          size="xlg"
          fullWidth
          removeHorizontalPadding
          onPress={wayIn.onPress}
          pays={wayIn.isOpen}
        />
      }
    />
  );
}
