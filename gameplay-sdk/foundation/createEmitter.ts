import { Logger } from './logger';

/** More listeners than tables and screens need: somebody forgets to remove theirs. */
const listenerLimit = 35;

type Listener<Payload> = (payload: Payload) => void;

/**
 * A bus of named events. Each is delivered at once, to the listeners in the order of their
 * subscription; a listener that fails doesn't keep the news from the others.
 */
export function createEmitter<Events extends object>(busName: string) {
  type Name = keyof Events & string;
  const listeners = new Map<Name, readonly Listener<never>[]>();
  const listenersOf = (name: Name) => listeners.get(name) ?? [];

  function removeListener<Event extends Name>(name: Event, listener: Listener<Events[Event]>) {
    const removed = listenersOf(name).lastIndexOf(listener);
    listeners.set(
      name,
      listenersOf(name).filter((_, i) => i !== removed),
    );
  }

  return {
    /** Returns the function that takes the listener away again. */
    on<Event extends Name>(name: Event, listener: Listener<Events[Event]>): () => void {
      const all = [...listenersOf(name), listener];
      listeners.set(name, all);
      if (all.length > listenerLimit) {
        Logger.write(busName, `${all.length} listeners for ${name}`);
      }
      return () => removeListener(name, listener);
    },

    removeListener,

    emit<Event extends Name>(
      name: Event,
      ...payload: undefined extends Events[Event] ? [Events[Event]?] : [Events[Event]]
    ) {
      for (const listener of listenersOf(name) as readonly Listener<unknown>[]) {
        try {
          listener(payload[0]);
        } catch (error) {
          Logger.write(busName, `A listener for ${name} failed`, error);
        }
      }
    },
  };
}
