export * from './colors';
export * from './gradients';
export * from './languages';
export * from './modal';
export * from './normalize';
export * from './sizes';
