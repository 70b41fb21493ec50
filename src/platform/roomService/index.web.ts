export { initRoomService } from './browserRoom';
export { LocalVideo, RemoteVideo, RoomView } from './browserViews';
export * from './types';

export const hasRoomService: boolean = true;
