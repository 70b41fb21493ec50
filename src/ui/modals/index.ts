export * from './BottomSheetScrollable';
export * from './CloseButton';
export * from './ModalBody';
export * from './ModalContainer';
export * from './ModalHeader';
export * from './modalBackHandlers';
