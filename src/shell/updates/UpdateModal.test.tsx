/*
 * Shows an optional update, then lets table 7 call the player, and checks that this does not count
 * as putting the update off.
 */
import { render } from '@testing-library/react-native';
import { withStore } from '@/store/withStore';
import { useCallInSheets } from '@/ui/modals/tableCalls';
import { UpdateModal } from './UpdateModal';

const Prompt = withStore(function Prompt({ calling }: { calling: readonly number[] }) {
  useCallInSheets(calling, null);
  return (
    <UpdateModal
      isVisible
      isMandatory={false}
      isDownloading={false}
      progress={0}
      handleLater={putOff}
      handleInstall={() => {}}
    />
  );
});
/**
 * Prompt reads this only when it renders, by which time it has been set.
 */
const putOff = jest.fn();

it('is not put off by a table that calls the player', () => {
  const { rerender } = render(<Prompt calling={[]} />);
  rerender(<Prompt calling={[7]} />);
  expect(putOff).not.toHaveBeenCalled();
});
