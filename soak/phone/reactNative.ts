export const Platform = { OS: 'android' };
