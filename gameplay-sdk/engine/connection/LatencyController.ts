import { repeatInFront } from '@/foundation/repeatInFront';
import { LATENCY_CHECK_INTERVAL } from '../../foundation/constants/limits';
import {
  LATENCY_CHECK_API_BASEURL,
  LATENCY_CHECK_API_URL,
  NETWORK_ERROR_STRENGTH,
  NETWORK_STRENGTH,
  type NetworkStrength,
  type StrengthClass,
} from '../../foundation/constants/network';
import { httpRequest } from '../../foundation/http/httpRequest';
import { updateNetworkStrength } from '../../store/updateGamePlay';

function classOf(latency: number): StrengthClass {
  if (latency <= NETWORK_STRENGTH.HIGH_STRENGTH_LATENCY_UPPER_BOUND) return 'HIGH';
  return latency >= NETWORK_STRENGTH.LOW_STRENGTH_LATENCY_LOWER_BOUND ? 'LOW' : 'MEDIUM';
}

async function probe(): Promise<NetworkStrength> {
  const start = Date.now();
  try {
    await httpRequest({
      baseURL: LATENCY_CHECK_API_BASEURL,
      url: LATENCY_CHECK_API_URL,
      acceptsText: true,
    });
  } catch {
    return NETWORK_ERROR_STRENGTH;
  }
  const latency = Date.now() - start;
  return { latency, strengthClass: classOf(latency) };
}

/** Measures how strong the network is while a table is open. The store hears of each new class. */
export class LatencyController {
  private static instance?: LatencyController;

  private isInitialized = false;
  private stopProbing = () => {};
  private strengthDetails: NetworkStrength = {
    latency: NETWORK_STRENGTH.LOW_STRENGTH_LATENCY_LOWER_BOUND - 1,
    strengthClass: 'MEDIUM',
  };

  static getInstance(): LatencyController {
    LatencyController.instance ??= new LatencyController();
    return LatencyController.instance;
  }

  init() {
    if (this.isInitialized) return;
    this.isInitialized = true;
    this.startLatencyCalculateInterval();
    this.sendDataToRedux();
  }

  startLatencyCalculateInterval() {
    this.stopProbing = repeatInFront(() => void this.measure(), LATENCY_CHECK_INTERVAL);
  }

  stopLatencyCalculateInterval() {
    this.stopProbing();
  }

  sendDataToRedux() {
    updateNetworkStrength(this.strengthDetails);
  }

  dispose() {
    this.stopLatencyCalculateInterval();
    this.isInitialized = false;
  }

  private async measure() {
    const measured = await probe();
    // A slow probe may end after later ones, which have told the store of their class.
    const isNews = measured.strengthClass !== this.strengthDetails.strengthClass;
    this.strengthDetails = measured;
    if (isNews) this.sendDataToRedux();
  }
}
