export * from './bestDeclaration';
export * from './cards';
export * from './declaration';
export * from './games';
export * from './melds';
