/*
 * Makes the controller that useResourceController falls back to without a named source.
 */
import { ResourceControllerClass } from './ResourceControllerClass';

export const ResourceController = ResourceControllerClass.getInstance();
