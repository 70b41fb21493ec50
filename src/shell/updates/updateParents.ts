/** Where updates are asked for. */
export const UPDATE_UTIL_PARENT_COMPONENT = {
  authStack: 'authStack',
  appStack: 'appStack',
} as const;
