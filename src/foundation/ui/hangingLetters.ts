/**
 * Telugu and Kannada hang letters beneath their letters, and a text draws nothing outside its box. This makes
 * the box of a low line deeper, and leaves all that stands around it in its place.
 */
export const roomForHangingLetters = (fontSize: number) => {
  const room = Math.ceil(fontSize * 0.4);
  return { paddingBottom: room, marginBottom: -room };
};
