/**
 * Lets several tasks cover the same screen. The latest has the say, and the end of one uncovers nothing
 * that another needs covered.
 */
export function createCovers<Cover extends object>(draw: (latest?: Cover) => void) {
  const covers = new Set<Cover>();
  const drawLatest = () => draw([...covers].at(-1));
  return {
    /** Gives the function that ends it. */
    add(cover: Cover): () => void {
      covers.add(cover);
      drawLatest();
      return () => {
        if (covers.delete(cover)) drawLatest();
      };
    },
    clear() {
      covers.clear();
      drawLatest();
    },
  };
}
