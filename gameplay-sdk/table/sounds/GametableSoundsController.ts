import { EM_EVENTS, engineBus, type TableEvent } from '../../engine/eventBus';
import { SHOULD_PLAY_SOUND } from '../../foundation/constants/gameplayEvents';
import { TableFlags } from '../TableFlags';

const HEARD_REQUESTS: readonly string[] = ['requestDiscardCard', 'requestPickCard'];
const HEARD_NEWS: readonly string[] = [
  'start_game_response',
  'declare_response',
  'dropb_response',
  'moveb_response',
  'discardb_response',
  'finishb_response',
  'declareb_response',
  'game_settlement_response',
  'table_settlement_response',
];

/**
 * One gate for each table, opened by what happens there and closed by the next sound. So everything
 * on the screen may ask for the sound of one event, and it is heard once.
 */
export class GametableSoundsController {
  private static instance?: GametableSoundsController;

  static getInstance(): GametableSoundsController {
    GametableSoundsController.instance ??= new GametableSoundsController();
    return GametableSoundsController.instance;
  }

  private readonly flags = new TableFlags();

  constructor() {
    engineBus.on(EM_EVENTS.processUIRequest, this.processUIRequest);
    engineBus.on(EM_EVENTS.processUIResponse, this.processUIResponse);
  }

  setControls(tableId: number, name: string, value: boolean) {
    this.flags.set(tableId, name, value);
  }

  getControls(tableId: number, name: string): boolean {
    return this.flags.get(tableId, name);
  }

  /** For a table that comes on screen: what happened there meanwhile stays silent. */
  resetControls(tableId: number) {
    this.flags.reset(tableId);
  }

  processUIRequest = ({ tableId, requestType }: { tableId: number; requestType: string }) => {
    if (HEARD_REQUESTS.includes(requestType)) this.setControls(tableId, SHOULD_PLAY_SOUND, true);
  };

  processUIResponse = ({ tableId, data }: TableEvent) => {
    if (tableId && HEARD_NEWS.includes(data.type)) {
      this.setControls(tableId, SHOULD_PLAY_SOUND, true);
    }
  };
}
