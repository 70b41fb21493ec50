import { ResourceController } from './instance';

export { ResourceControllerClass } from './ResourceControllerClass';
export type { LocaleTable } from './types';
export { useResourceController } from './useResourceController';
export default ResourceController;
