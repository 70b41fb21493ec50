/*
 * Shows a bottom sheet with a heading and one row for each text. A press hands the row's text to
 * the owner, which also controls whether the sheet is visible.
 */
import { useEffect, useEffectEvent } from 'react';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SheetOption } from '@/ui/modals/SheetOption';
import { noop } from '@/utils/callbacks';

interface OptionSelectModalProps {
  isVisible?: boolean;
  header: string;
  /** Each text stands only once. */
  optionList?: readonly string[];
  /** The sheet stays open until its owner hides it. */
  onSelect: (option: string) => void;
  onLoad?: () => void;
  handleClose: () => void;
}

/** Offers texts to choose from. */
export function OptionSelectModal({
  isVisible = false,
  header,
  optionList = [],
  onSelect,
  onLoad = noop,
  handleClose,
}: OptionSelectModalProps) {
  // The effect can call the latest onLoad without listing it as a dependency. A new callback on a
  // later render therefore reports nothing; only a change of isVisible to true does.
  const tellOpened = useEffectEvent(onLoad);
  useEffect(() => {
    if (isVisible) tellOpened();
  }, [isVisible]);
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleClose} actions={() => null}>
      <SheetHeading text={header} onClose={handleClose} />
      {optionList.map((option) => (
        <SheetOption key={option} text={option} onPress={() => onSelect(option)} />
      ))}
    </BottomSheet>
  );
}
