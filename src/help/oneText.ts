/** A parameter that a link may bring several times. */
export type LinkText = string | readonly string[];

export const oneText = (given?: LinkText): string | undefined =>
  typeof given === 'string' ? given : given?.[0];
