import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import { httpRequest } from '../foundation/http/httpRequest';
import type { Answer } from './connection/failures';
import type { TableController } from './TableController';
import { nameOfEvent } from './TableLogger';

/** Shares are percent, probabilities lie between 0 and 1. */
interface ChaosConfig {
  /** The share of news and answers to disturb, and how far off it may be. */
  desiredChaos: number;
  acceptedChaosDelta: number;
  chaosProbability: { inChaosRange: number; belowChaosRange: number };
  /** Until so many events have been counted, each is disturbed with the desired share. */
  chaosProbabilityAllowedThreshold: number;
}

interface Disturbable {
  tableId?: number;
  data: { type?: string };
}

/** Loses news and answers of a table on purpose, to see on test builds how well it recovers. */
export class TableChaosMonkey {
  private tableId = 0;
  private config?: ChaosConfig;
  private readonly eventStats = { totalEvents: 0, chaoses: 0 };

  constructor(private readonly table: TableController) {}

  async init(tableId: number, { variantId }: { variantId: number }) {
    if (ENDPOINT.APP_ENV === 'production') return;
    if (!ConfigController.getGamePlayConfig().enableChaosMonkey) return;
    this.tableId = tableId;
    const { tableLogger } = this.table;
    try {
      const url = `/chaos-monkey/${variantId}.json`;
      const { status, data } = await httpRequest<ChaosConfig>({
        baseURL: ENDPOINT.STATIC_API,
        url,
      });
      if (!status) throw new Error('This is no configuration');
      this.config = data;
      tableLogger.logEvent('Table Chaos enabled:', data);
    } catch (error) {
      tableLogger.logEvent('Table Chaos not enabled:', error);
    }
  }

  /** A disturbed event loses its table: whoever looks at it from now on ignores it. */
  responseBWithChaos<Event extends Disturbable>(event: Event): Event {
    if (!this.config || event.tableId !== this.tableId || !this.disturbs(this.config)) return event;
    event.tableId = undefined;
    this.log(event.data.type, event);
    return event;
  }

  /** A disturbed success becomes a failure. */
  responseWithChaos<Reply extends { type?: string }>(answer: Answer<Reply>): Answer<Reply> {
    const [failure, reply] = answer;
    if (!this.config || failure || !this.disturbs(this.config)) return answer;
    this.log(reply?.type, reply);
    return [true, reply];
  }

  private disturbs(config: ChaosConfig): boolean {
    const isDisturbed = Math.random() < this.probability(config);
    this.eventStats.totalEvents++;
    if (isDisturbed) this.eventStats.chaoses++;
    return isDisturbed;
  }

  private probability({ desiredChaos, acceptedChaosDelta, ...config }: ChaosConfig): number {
    const { totalEvents, chaoses } = this.eventStats;
    const currentChaos = totalEvents ? (chaoses / totalEvents) * 100 : 0;
    if (currentChaos >= desiredChaos + acceptedChaosDelta) return 0;
    if (currentChaos >= desiredChaos - acceptedChaosDelta) {
      return config.chaosProbability.inChaosRange;
    }
    return totalEvents <= config.chaosProbabilityAllowedThreshold
      ? desiredChaos / 100
      : config.chaosProbability.belowChaosRange;
  }

  private log(type: string | undefined, details: unknown) {
    this.table.tableLogger.logEvent(`Table Chaos: ${nameOfEvent(type)}:`, details);
  }
}
