/*
 * Draws one button of the bar by looking up the text, gradient and ink of a move and passing them
 * to ControlButton with the press handler; switching tables has a look of its own with an image.
 */
import { GamePlayImages } from '../../foundation/assets';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { THEME, type Theme } from '../../foundation/theme';
import { ControlButton } from '../components/ControlButton';
import type { Move } from './allowedMoves';

type Colors = keyof Theme['buttons'];

/**
 * The type asks for a face for every move but 'switchTable', so a new Move does not compile until
 * it has an entry here.
 */
const FACES: Record<Exclude<Move, 'switchTable'>, [text: string, colors: Colors, ink?: string]> = {
  finish: ['FINISH', 'finish'],
  declare: ['DECLARE', 'declare'],
  drop: ['DROP', 'drop', '#fff'],
  autoDrop: [GamePlayMessages.buttonText.autoDrop, 'drop', '#fff'],
  discard: ['DISCARD', 'discard'],
  group: ['GROUP', 'group'],
  sort: ['SORT', 'sort'],
  startGame: ['START GAME', 'startGame'],
  invite: ['INVITE', 'invite'],
};

export function MoveButton({ move, onPress }: { move: Move; onPress: () => void }) {
  if (move === 'switchTable') {
    return (
      <ControlButton
        gradientColors={['#E8D3AF', '#C49152']}
        buttonText="SWITCH TABLE"
        textColor="rgba(0, 0, 0, 0.8)"
        imgSource={GamePlayImages.Swap}
        onPress={onPress}
      />
    );
  }
  // The return above has ruled out 'switchTable', which lets move index FACES. A face without an
  // ink gets black: 'finish' is written in '#000', 'drop' in '#fff'.
  const [text, colors, ink = '#000'] = FACES[move];
  return (
    <ControlButton
      gradientColors={THEME.buttons[colors]}
      buttonText={text}
      textColor={ink}
      onPress={onPress}
    />
  );
}
