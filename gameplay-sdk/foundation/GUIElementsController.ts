import { ConfigController } from './config/ConfigController';
import { DeviceData } from './deviceData';

/**
 * Lets tooltips and nudges take turns. Each registers, waits a moment for others, and then asks: the
 * highest priority may show, and none while a sheet is open.
 */
export class GUIElementsController {
  private static instance?: GUIElementsController;

  /** By element. */
  private readonly priority_map = new Map<string, number>();
  /** True for elements that have had their try. */
  private readonly disability_map = new Map<string, boolean>();
  private isAnyGUIElementVisible = false;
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

  setGUIElementDisability(id: string, isDisabled: boolean) {
    this.disability_map.set(id, isDisabled);
  }

  getGUIElementDisability(id: string): boolean {
    return this.disability_map.get(id) ?? false;
  }

  registerGUIElement(id: string, priority = 0) {
    this.priority_map.set(id, priority);
  }

  deRegisterGUIElement(id: string) {
    this.priority_map.delete(id);
  }

  /** Whoever is refused is no longer registered. */
  canShowGUIElement(id: string, allowOverModal = false): boolean {
    const isFree = !this.isAnyGUIElementVisible && (allowOverModal || !this.isAnyModalVisible);
    const highest = Math.max(...this.priority_map.values());
    if (!isFree || this.priority_map.get(id) !== highest) {
      this.deRegisterGUIElement(id);
      return false;
    }
    this.isAnyGUIElementVisible = true;
    return true;
  }

  /** Ends the contest: everybody else who took part has lost. */
  handleSuccessfulShowOfGUIElement() {
    this.priority_map.clear();
    this.isAnyGUIElementVisible = false;
  }

  getIsAnyGUIElementVisible(): boolean {
    return this.isAnyGUIElementVisible;
  }

  setIsAnyModalVisible(isVisible: boolean) {
    this.isAnyModalVisible = isVisible;
  }
}
