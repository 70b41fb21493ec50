/*
 * Fills a bottom sheet with one section each for deposits, winnings and the reward. Two complete
 * sets of text keys are built when the module loads, and isTestUser picks one of them, so the
 * markup is the same for both kinds of player. The parent owns the visibility, and every way of
 * closing goes through handleClose.
 */
import { useResourceController } from '@/locale';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SheetText } from './SheetTexts';

const infoText = (name: string) => `WalletScreen.InfoModal.${name}`;

const common = {
  button: infoText('button'),
  deposit: infoText('heading.Deposit'),
  winnings: infoText('heading.Winnings'),
  winningsPlay: infoText('winningText1'),
  winningsLeave: infoText('winningText2'),
};
/**
 * The reward's name becomes part of the key, so its spelling has to match the locale keys: 'bonus'
 * gives "WalletScreen.InfoModal.NewVersion.bonusText1" for first.
 */
const rewardTexts = (reward: 'bonus' | 'RuvaRozo') => ({
  first: infoText(`NewVersion.${reward}Text1`),
  second: infoText(`NewVersion.${reward}Text2`),
  third: infoText(`NewVersion.${reward}Text3`),
  fourth: infoText(`NewVersion.${reward}Text4`),
});
/**
 * Only the deposit text, the reward heading and the four reward texts differ between the sets. A
 * text needed by both belongs in common, or one kind of player would miss it.
 */
const textKeys = {
  bonus: {
    ...common,
    ...rewardTexts('bonus'),
    depositText: infoText('depositText1'),
    reward: infoText('heading.Bonus'),
  },
  ruvaRozo: {
    ...common,
    ...rewardTexts('RuvaRozo'),
    depositText: infoText('depositText1RaraZara'),
    reward: infoText('heading.RuvaRozo'),
  },
};

interface WalletInfoModalProps {
  isVisible: boolean;
  /** Has game cash in place of a bonus. */
  isTestUser: boolean;
  handleClose: () => void;
}

/** Explains what deposits, winnings and the bonus are good for. */
export function WalletInfoModal({ isVisible, isTestUser, handleClose }: WalletInfoModalProps) {
  const texts = useResourceController(isTestUser ? textKeys.ruvaRozo : textKeys.bonus);
  // Only the top heading is given the close handler. The fourth reward text is set small and in
  // italics, apart from the three before it.
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={handleClose}
      closeBtnText={texts.button}
    >
      <SheetHeading text={texts.deposit} onClose={handleClose} />
      <SheetText text={texts.depositText} />
      <SheetHeading text={texts.winnings} />
      <SheetText text={texts.winningsPlay} />
      <SheetText text={texts.winningsLeave} />
      <SheetHeading text={texts.reward} />
      <SheetText text={texts.first} />
      <SheetText text={texts.second} />
      <SheetText text={texts.third} />
      <SheetText text={texts.fourth} isSmall />
    </BottomSheetScrollable>
  );
}
