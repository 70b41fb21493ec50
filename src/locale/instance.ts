import { ResourceControllerClass } from './ResourceControllerClass';

export const ResourceController = new ResourceControllerClass();
