/*
 * Gathers what the rest of the app uses of the locale code, with the shared controller as default
 * export.
 */
import { ResourceController } from './instance';

export { fillTokens, formatText } from './formatText';
export type { LocaleTable } from './localeTable';
export { ResourceControllerClass } from './ResourceControllerClass';
export { addTexts, loadAllTexts } from './tables/default';
export { addTextSource, useResourceController } from './useResourceController';
export default ResourceController;
