import { ElementTurns } from '@/foundation/ElementTurns';
import { ConfigController } from './config/ConfigController';
import { DeviceData } from './DeviceData';

/** Lets tooltips and nudges take turns: the highest priority may show, and none while a sheet is open. */
export class GUIElementsController extends ElementTurns {
  private static instance?: GUIElementsController;

  private isAnyModalVisible = false;

  static getInstance(): GUIElementsController {
    GUIElementsController.instance ??= new GUIElementsController();
    return GUIElementsController.instance;
  }

  /** Whether animations may play on this device. */
  static canShowLottie(): boolean {
    const { isEnabled, disableFor } = ConfigController.getGamePlayConfig().lottieConfig;
    if (!isEnabled) return false;
    const { deviceModel, osVersion } = DeviceData.getInstance().getDeviceInfoWithoutAlteration();
    const isDisabled =
      disableFor?.devices?.includes(deviceModel) || disableFor?.osVersions?.includes(osVersion);
    return !isDisabled;
  }

  /** Whoever is refused is no longer registered. */
  canShowGUIElement(id: string, allowOverModal = false): boolean {
    const isFree = !this.isAnyGUIElementVisible && (allowOverModal || !this.isAnyModalVisible);
    if (!isFree || this.priority_map.get(id) !== this.highestPriority) {
      this.deRegisterGUIElement(id);
      return false;
    }
    this.isAnyGUIElementVisible = true;
    return true;
  }

  setIsAnyModalVisible(isVisible: boolean) {
    this.isAnyModalVisible = isVisible;
  }
}
