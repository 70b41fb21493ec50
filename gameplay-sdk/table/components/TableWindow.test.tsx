/*
 * Asks a window to close with two pages open, then one, then none, and records who answered.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TableWindow, useStepBack } from './TableWindow';

function Page({ onBack }: { onBack: () => void }) {
  useStepBack(onBack);
  return null;
}

it('goes back from the inner page, then from the outer one, then closes', () => {
  const went: string[] = [];
  const show = (pages: string[]) => (
    <TableWindow onBack={() => went.push('window')}>
      <Text>Here</Text>
      {pages.map((page) => (
        <Page key={page} onBack={() => went.push(page)} />
      ))}
    </TableWindow>
  );
  const { rerender } = render(show(['outer', 'inner']));
  // The first pass shows both pages again, so nothing unmounts before the first request. Each
  // later pass drops the innermost page, whose cleanup removes its step.
  for (const left of [['outer', 'inner'], ['outer'], []]) {
    rerender(show(left));
    fireEvent(screen.getByText('Here'), 'requestClose');
  }
  expect(went).toEqual(['inner', 'outer', 'window']);
});
