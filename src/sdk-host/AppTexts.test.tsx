/*
 * Draws a header of the gameplay SDK inside the app's texts and changes the language while it is
 * on screen. The text has to follow without a new render from outside.
 */
import { PrizeHeader, type TournamentRecord } from '@gameplay-sdk';
import { act, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import ResourceController from '@/locale';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { AppTexts } from './AppTexts';

jest.mock('@/core/http/httpRequest');

it('has tournaments speak the language of the lobby around them', async () => {
  addGameSlices();
  // No request succeeds, so neither text can come from a server's answer.
  jest.mocked(httpRequest).mockRejectedValue(new Error('No line'));
  const Lobby = withStore(AppTexts);
  const tournament = { maxDealsPerRound: 2, status: 5 } as TournamentRecord;
  const header = <PrizeHeader tournament={tournament}>{null}</PrizeHeader>;
  render(<Lobby>{header}</Lobby>);
  expect(screen.getByText('2 Deals')).toBeTruthy();
  // Waits inside act so that the redraw caused by the new table is done before the text is read.
  await act(() => ResourceController.load('hi'));
  expect(screen.getByText('2 डील्स')).toBeTruthy();
});
