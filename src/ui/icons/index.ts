export * from './Icon';
export * from './svgIcons';
