/**
 * Turns the arguments of the start command into checked options. One loop walks the arguments over
 * a set of defaults, so a repeated option keeps its last value. Names from a fixed list and ports
 * have a check each, and whatever fails throws an OptionError with a line fit for the user.
 */
export type Flavour = 'cash' | 'practice';

export interface StartOptions {
  flavour: Flavour;
  situation: string;
  port: number;
  dev: boolean;
}

/**
 * Its own class lets the caller print the message alone and keep the stack for unexpected errors.
 */
export class OptionError extends Error {}

const flavours: readonly string[] = ['cash', 'practice'] satisfies Flavour[];

export function readOptions(args: string[], situations: readonly string[]): StartOptions {
  const options: StartOptions = {
    flavour: 'cash',
    situation: 'returning-player',
    port: 4000,
    dev: false,
  };
  for (let i = 0; i < args.length; i++) {
    const [name, inline] = (args[i] ?? '').split('=', 2);
    // Called only by options that take a value, since it may step i past the next argument. A
    // missing value becomes '', which toPort reads as 0 and refuses.
    const value = () => inline ?? args[++i] ?? '';
    switch (name) {
      case '--dev':
        options.dev = true;
        break;
      case '--flavour':
        options.flavour = oneOf('flavour', value(), flavours) as Flavour;
        break;
      case '--situation':
        options.situation = oneOf('situation', value(), situations);
        break;
      case '--port':
        options.port = toPort(value());
        break;
      default:
        throw new OptionError(
          `Unknown option "${name}". Known: --flavour, --situation, --port, --dev.`,
        );
    }
  }
  return options;
}

function oneOf(what: string, value: string, known: readonly string[]): string {
  if (known.includes(value)) return value;
  throw new OptionError(`Unknown ${what} "${value}". Known: ${known.join(', ')}.`);
}

function toPort(text: string): number {
  const port = Number(text);
  if (Number.isInteger(port) && port >= 1024 && port <= 65_000) return port;
  throw new OptionError(`"${text}" is not a port between 1024 and 65000.`);
}
