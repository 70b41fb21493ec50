import { SIZES } from '@/ui/theme';
import { LobbyScrollController } from './LobbyScrollController';

const bannerHeight = 200;

function lobby({ pageHeight = 2000 } = {}) {
  const controller = new LobbyScrollController();
  const told: string[] = [];
  const listen = (who: string) => (isOn: boolean) => void told.push(`${who} ${isOn}`);
  controller.stickyListener(listen('tabs'));
  controller.setEnableGameItemsScrollListener(listen('games'));
  controller.setEnableTournamentItemsScrollListener(listen('tournaments'));
  controller.setScrollThreshold(bannerHeight);
  return {
    scrollPage: (y: number) =>
      controller.setCurrentLobbyScroll({
        nativeEvent: {
          contentOffset: { x: 0, y },
          contentSize: { width: 360, height: pageHeight },
          layoutMeasurement: { width: 360, height: 500 },
        },
      }),
    scrollGames: (y: number) => controller.setCurrentGameItemsScroll({ x: 0, y }),
    scrollTournaments: (y: number) => controller.setCurrentTournamentItemsScroll({ x: 0, y }),
    told: () => told.splice(0),
  };
}

it('scrolls the page first, then the list, and hands back when the list is at its start', () => {
  const { scrollPage, scrollGames, told } = lobby();
  scrollPage(100);
  scrollGames(0);
  expect(told()).toEqual([]);

  scrollPage(bannerHeight);
  scrollGames(40);
  expect(told()).toEqual(['tabs true', 'games true']);

  scrollPage(150);
  scrollGames(10);
  expect(told()).toEqual(['tabs false']);
  scrollGames(0);
  expect(told()).toEqual(['games false']);
});

it('lets the games list go on just before the tabs stick, but not the tournaments', () => {
  const { scrollPage, scrollTournaments, told } = lobby();
  scrollPage(bannerHeight - SIZES.s_6);
  scrollTournaments(1);
  expect(told()).toEqual(['games true']);
});

it('sticks the tabs at the end of a page that is too short to reach them', () => {
  const { scrollPage, told } = lobby({ pageHeight: 600 });
  scrollPage(100);
  expect(told()).toEqual(['tabs true']);
  scrollPage(90);
  expect(told()).toEqual(['tabs false']);
});
