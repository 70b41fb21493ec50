/** The band over the table between a finish and the results. */
export const FinishDeclareMessages = () => null;
