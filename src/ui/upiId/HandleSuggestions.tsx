import { SearchDropDown } from '../SearchDropDown';
import { HandleChips } from './HandleChips';
import { handlesFor, nameIn } from './upiHandles';
import { useRoomForList } from './useRoomForList';

const CHIP_COUNT = 5;

interface HandleSuggestionsProps {
  typed: string;
  /** The usual ones first. */
  handles: readonly string[];
  /** The player has taken a suggestion, and needs no other. */
  isChosen: boolean;
  hasChips?: boolean;
  onChoose: (handle: string) => void;
  onChipPress?: (handle: string) => void;
}

/** Ends a UPI id for the player: by the usual endings, and over the keyboard by a list that fits. */
export function HandleSuggestions({
  typed,
  handles,
  isChosen,
  hasChips = true,
  onChoose,
  onChipPress = onChoose,
}: HandleSuggestionsProps) {
  const room = useRoomForList();
  const fitting = isChosen ? [] : handlesFor(typed, handles);
  return (
    <>
      {hasChips ? (
        <HandleChips handles={handles.slice(0, CHIP_COUNT)} onPress={onChipPress} />
      ) : null}
      {fitting.length > 0 && room > 0 ? (
        <SearchDropDown
          dataSource={fitting}
          data={nameIn(typed)}
          dropdownHeight={room}
          onPress={onChoose}
        />
      ) : null}
    </>
  );
}
