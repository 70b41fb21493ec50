import type { Card } from '@rummy';
import { namesOf } from '@/foundation/namesOf';
import { createEmitter } from '../foundation/createEmitter';
import type { VexaRoomName } from '../store/payloads';
import type { Spot } from './decks/spots';

export const EM_UI_EVENTS = {
  ...namesOf([
    'shiftCard',
    'selectedCardsUpdation',
    'networkReconnection',
    'showDiscardPile',
    'discardCard',
    'changeCurrentTableId',
    'showTournamentCardDetails',
    'closeTournamentCardDetails',
    'showTournamentFAQs',
    'hideTournamentFAQs',
  ]),
  fadeInFadeOutAnimation: namesOf(['startFadeIn', 'startFadeOut']),
  finishAnimations: namesOf(['startFinishNoAnimation']),
  vexaSdkEvents: namesOf([
    'toggleParticipantAudioTrack',
    'toggleParticipantVideoTrack',
    'toggleLocalAudioTrack',
    'toggleLocalVideoTrack',
  ]),
} as const;

/** How far a finger has carried a card. */
interface PanGesture {
  dx: number;
  dy: number;
}

interface InRoom {
  vexaRoomName: VexaRoomName;
}

interface TournamentFAQsView {
  header: string;
  /** In per cent. */
  commission: string;
  tournamentType: 'cashTournament' | 'freeTournament' | 'satelliteTournament';
  tournamentId: number;
}

export interface UiEvents {
  /** A dragged card passes others; `coordinates` is where it started. */
  shiftCard: { gestureState: PanGesture; coordinates: { x: number; y: number } };
  selectedCardsUpdation: undefined;
  networkReconnection: { status: boolean };
  showDiscardPile: boolean;
  /** The player has discarded: the card goes on from where it is now. */
  discardCard: { discardedCard: Card; from: Spot };
  changeCurrentTableId: { tableId: number };
  /** Durations are milliseconds. */
  startFadeIn: { duration: number; tableId: number };
  startFadeOut: { duration: number };
  /** The card that lay on the finish slot goes back into the hand. */
  startFinishNoAnimation: { card: Card; id: string };
  toggleLocalAudioTrack: InRoom & { isAudioEnabled: boolean };
  toggleLocalVideoTrack: InRoom & { isVideoEnabled: boolean };
  toggleParticipantAudioTrack: InRoom & { isAudioEnabled: boolean; userId: number };
  toggleParticipantVideoTrack: InRoom & {
    isVideoEnabled: boolean;
    participantDetails: { sid: string };
  };
  showTournamentCardDetails: number;
  closeTournamentCardDetails: undefined;
  showTournamentFAQs: TournamentFAQsView;
  hideTournamentFAQs: number;
}

/** Between the pieces of the table screen: what neither the engine nor the store needs to know. */
export const uiBus = createEmitter<UiEvents>('uiBus');
