let first: { url: string } | null = null;

/** The phone opens the app by this link, or without one. */
export const openByLink = (url?: string) => {
  first = url === undefined ? null : { url };
};

export const initialDynamicLink = async () => first;
export const onDynamicLink = () => () => {};
