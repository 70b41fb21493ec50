import { StyleSheet } from 'react-native';
import { GameRow, type GameRowProps, nameOfButton } from '@/foundation/ui/games/GameRow';
import { GamePlayImages, GameRoomLobbyIcons } from '../../../foundation/assets';
import { ButtonPrimary, ButtonSuccess } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { roundFee } from '../../../foundation/utils/formats';
import { hitSlops } from '../../components/hitSlops';
import { inCurrency } from '../../inCurrency';

/** What the button of a row says and does. */
export interface WayIn {
  title: string;
  /** Leads to a seat, rather than to a deposit first. */
  isOpen: boolean;
  onPress: () => void;
}

interface SheetRowProps extends Omit<GameRowProps, 'manners' | 'mark' | 'amount' | 'button'> {
  /** The name of the rummy that is played. */
  game: string;
  /** Rupees, or chips in a practice game. */
  value: number;
  isPractice: boolean;
  wayIn: WayIn;
}

/** Chips and DuverAredu bear a picture in place of a sign. */
export const isInRupees = (isPractice: boolean): boolean =>
  !isPractice && !!ConfigController.isCashApp();

/** A game of the sheet on one line, as it stands in the lobby. */
export function SheetRow({ game, value, isPractice, wayIn, ...row }: SheetRowProps) {
  const Button = wayIn.isOpen ? ButtonSuccess : ButtonPrimary;
  const hasSign = isInRupees(isPractice);
  const price = inCurrency(roundFee(value), isPractice);
  const free = sdkLocale.get('Global.Text.Free');
  return (
    <GameRow
      {...row}
      manners={{ Text, person: GameRoomLobbyIcons.OnlineUser }}
      mark={hasSign ? undefined : isPractice ? GamePlayImages.Chips : GamePlayImages.DezuvOved}
      amount={`${hasSign ? UNICODE_SYMBOLS.rupee : ''}${roundFee(value)}`}
      button={
        <Button
          title={wayIn.title}
          accessibilityLabel={nameOfButton(wayIn.title, { ...row, game, price, free })}
          size="lg"
          fullWidth
          removeHorizontalPadding
          hitSlop={hitSlops.startGame}
          onPress={wayIn.onPress}
          pays={wayIn.isOpen}
        />
      }
      style={styles.row}
    />
  );
}

// On its side a phone shows few rows: they keep the height that they have in the lobby.
const styles = StyleSheet.create({ row: { aspectRatio: undefined, height: SIZES.s_50 } });
