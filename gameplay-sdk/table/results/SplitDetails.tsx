export const SplitDetails = () => null;
