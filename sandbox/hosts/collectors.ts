/*
 * Writes the logs and counters that clients post into the journal, and answers with an empty
 * object.
 */
import { forEverybody } from '../http/routes';

/**
 * A single value counts as a list of one, so both forms give one entry per line.
 */
const lines = (value: unknown): unknown[] => (Array.isArray(value) ? value : [value]);

export const logRoutes = forEverybody({
  'POST /logsHandler': ({ world, input }) => {
    const userId = input.number('userId', 0);
    for (const line of lines(input.values.logs)) world.journal.write('logs', { userId, line });
    return {};
  },
});

export const counterRoutes = forEverybody({
  'POST /gresso/:area': ({ world, input, part }) => {
    input.text('feature');
    world.journal.write('counters', { area: part('area'), ...input.values });
    return {};
  },
});
