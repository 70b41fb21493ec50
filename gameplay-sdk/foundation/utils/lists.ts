/** Any item of the list, each as likely as the others. */
export function getRandomArrayItem<Item>(list?: readonly Item[] | null): Item | null | undefined {
  return Array.isArray(list) ? list[Math.floor(Math.random() * list.length)] : null;
}

/** Sorts table ids that are texts by their numbers. */
export const sortGamesByAscendingOrder = (a: string, b: string): number =>
  Number.parseInt(a, 10) - Number.parseInt(b, 10);
