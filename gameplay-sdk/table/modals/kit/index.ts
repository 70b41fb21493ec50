export { CloseButton } from './CloseButton';
export { Grid } from './Grid';
export { hitSlops } from './hitSlops';
export { ModalBody } from './ModalBody';
export { ModalContainer } from './ModalContainer';
export { ModalHeader } from './ModalHeader';
export { SlidingWindow } from './SlidingWindow';
