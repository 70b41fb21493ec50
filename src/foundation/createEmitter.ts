/** More listeners than screens and tables need: somebody forgets to remove theirs. */
const LISTENER_LIMIT = 35;

type Listener<Values extends unknown[]> = (...values: Values) => void;

/**
 * A bus of named events, each with a list of values. Listeners hear of it at once, in the order in
 * which they came; one that fails doesn't keep the news from the others.
 */
export function createEmitter<Events extends Record<keyof Events, unknown[]>>(
  busName: string,
  log: (...parts: unknown[]) => void,
) {
  type Name = keyof Events & string;
  const listeners = new Map<Name, readonly Listener<never>[]>();
  const listenersOf = (name: Name) => listeners.get(name) ?? [];

  function removeListener<Event extends Name>(name: Event, listener: Listener<Events[Event]>) {
    const removed = listenersOf(name).lastIndexOf(listener);
    listeners.set(
      name,
      listenersOf(name).filter((_, index) => index !== removed),
    );
  }

  return {
    /** Returns the function that takes the listener away again. */
    on<Event extends Name>(name: Event, listener: Listener<Events[Event]>): () => void {
      const all = [...listenersOf(name), listener];
      listeners.set(name, all);
      if (all.length > LISTENER_LIMIT) log(busName, `${all.length} listeners for ${name}`);
      return () => removeListener(name, listener);
    },

    removeListener,

    /** Returns whether anybody listened. */
    emit<Event extends Name>(name: Event, ...values: Events[Event]): boolean {
      const called = listenersOf(name) as readonly Listener<Events[Event]>[];
      for (const listener of called) {
        try {
          listener(...values);
        } catch (error) {
          log(busName, `A listener for ${name} failed`, error);
        }
      }
      return called.length > 0;
    },
  };
}
