export * from '@/foundation/ui/normalize';
export * from '@/foundation/ui/sizes';
export * from './colors';
export * from './gradients';
export * from './languages';
export * from './layout';
export * from './modal';
