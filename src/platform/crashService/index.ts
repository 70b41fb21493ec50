import { tellServices } from '../services/servicesHost';
import { onUnhandledError } from './unhandledErrors';

interface CrashServiceOptions {
  /** Where the reports go; empty means nowhere. */
  dsn: string;
  environment: string;
  release: string;
  dist: string;
  enabled: boolean;
  enableAutoSessionTracking?: boolean;
  enableNativeCrashHandling?: boolean;
}

interface CrashUser {
  id: string;
}

const keptLines = 100;

let options: CrashServiceOptions | undefined;
let stopListening = () => {};
const recentLines: string[] = [];

/** Reports go out from here on, with those that nobody caught. */
export function startCrashService(given: CrashServiceOptions): void {
  options = given;
  stopListening();
  stopListening = onUnhandledError(crashScope.captureException);
}

/** A line that travels with later reports, to show what came before them. */
export function addCrashLine(text: string): void {
  recentLines.push(text);
  if (recentLines.length > keptLines) recentLines.shift();
}

export type CrashScope = ReturnType<typeof createCrashScope>;

/** Reports of one part of the app, with a user and tags of their own. */
export function createCrashScope() {
  let user: CrashUser | null = null;
  let tags: Record<string, unknown> = {};

  const report = (content: object): string => {
    const id = `${Date.now().toString(36)}${Math.random().toString(36).slice(2, 10)}`;
    if (options?.enabled && options.dsn) {
      const { environment, release, dist } = options;
      const lines = [...recentLines];
      tellServices('/crash-reports', {
        id,
        environment,
        release,
        dist,
        user,
        tags,
        lines,
        ...content,
      });
    }
    return id;
  };

  return {
    setUser(given: CrashUser | null): void {
      user = given;
    },
    setTags(given: Record<string, unknown>): void {
      tags = { ...tags, ...given };
    },
    /** Both give the report's id. */
    captureException: (error: unknown): string => report({ exception: describe(error) }),
    captureMessage: (message: string): string => report({ message }),
  };
}

/** The scope of the app itself. */
export const crashScope = createCrashScope();

function describe(error: unknown) {
  if (error instanceof Error) {
    const { name, message, stack } = error;
    return { name, message, stack };
  }
  return { name: 'Error', message: toText(error) };
}

function toText(value: unknown): string {
  try {
    return typeof value === 'string' ? value : (JSON.stringify(value) ?? String(value));
  } catch {
    return String(value);
  }
}
