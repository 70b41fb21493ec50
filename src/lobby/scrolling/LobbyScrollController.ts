import type { NativeScrollEvent } from 'react-native';
import { SIZES } from '@/ui/theme';

interface Offset {
  x: number;
  y: number;
}

type Listener = (isOn: boolean) => void;

interface PageScrollEvent {
  nativeEvent: Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;
}

const start: Offset = { x: 0, y: 0 };

/** One of the lists inside the page, and whether it may scroll by itself. */
class NestedList {
  private offset = start;
  private isEnabled = false;
  private listener?: Listener;

  setListener = (listener: Listener): void => {
    this.listener = listener;
  };

  setOffset(offset: Offset): void {
    this.offset = offset;
  }

  permit(isEnabled: boolean): void {
    if (!this.listener) return;
    this.isEnabled = isEnabled;
    this.listener(isEnabled);
  }

  /** A list scrolls once the tabs stick, and hands back to the page when it is at its start again. */
  follow(isTabSticky: boolean): void {
    if (!this.isEnabled && isTabSticky) this.permit(true);
    else if (this.isEnabled && !isTabSticky && this.offset.y === 0) this.permit(false);
  }
}

/**
 * Lets the lobby's page and the lists in it scroll as one: first the page, until the games' tabs stick
 * at its top, then the list. Components report their scrolling here and are told what they may do.
 */
export class LobbyScrollController {
  private static instance?: LobbyScrollController;

  static getInstance(): LobbyScrollController {
    LobbyScrollController.instance ??= new LobbyScrollController();
    return LobbyScrollController.instance;
  }

  private readonly gameItems = new NestedList();
  private readonly privateGameItems = new NestedList();
  private readonly tournamentItems = new NestedList();
  private readonly leaderboardItems = new NestedList();

  private currentLobbyScroll = start;
  private hasScrolledToBottom = false;
  /** The page's offset at which the tabs reach the top. */
  private scrollThreshold = 0;
  isTabSticky = false;
  private stickyCallback?: Listener;

  setEnableGameItemsScrollListener = this.gameItems.setListener;
  setEnablePrivateGameItemsScrollListener = this.privateGameItems.setListener;
  setEnableTournamentItemsScrollListener = this.tournamentItems.setListener;
  setEnableLeaderboardItemsScrollListener = this.leaderboardItems.setListener;

  setCurrentGameItemsScroll = this.reporterOf(this.gameItems);
  setCurrentPrivateGameItemsScroll = this.reporterOf(this.privateGameItems);
  setCurrentTournamentItemsScroll = this.reporterOf(this.tournamentItems);
  setCurrentLeaderboardItemsScroll = this.reporterOf(this.leaderboardItems);

  stickyListener(listener: Listener): void {
    this.stickyCallback = listener;
  }

  setScrollThreshold(height: number): void {
    this.scrollThreshold = height;
  }

  setCurrentLobbyScroll({ nativeEvent }: PageScrollEvent): void {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    this.currentLobbyScroll = contentOffset;
    this.hasScrolledToBottom =
      Math.floor(layoutMeasurement.height + contentOffset.y) === Math.floor(contentSize.height);
    this.triggerStickyCallback();
  }

  private triggerStickyCallback(): void {
    if (!this.stickyCallback) return;
    const { y } = this.currentLobbyScroll;
    if (this.isTabSticky) {
      if (y < this.scrollThreshold) this.stick(false);
    } else if (y >= this.scrollThreshold || this.hasScrolledToBottom) {
      this.stick(true);
    } else if (y >= this.scrollThreshold - SIZES.s_6) {
      // Almost there: the finger goes on in the list without a stop.
      this.gameItems.permit(true);
      this.leaderboardItems.permit(true);
    }
  }

  private stick(isSticky: boolean): void {
    this.isTabSticky = isSticky;
    this.stickyCallback?.(isSticky);
  }

  private reporterOf(list: NestedList) {
    return (offset: Offset): void => {
      list.setOffset(offset);
      list.follow(this.isTabSticky);
    };
  }
}
