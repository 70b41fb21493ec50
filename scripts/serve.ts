/*
 * Serves the app and its sandbox on neighbouring ports. The options are read and the ports checked
 * first, so that a bad option or a taken port ends the run before anything is built or started.
 * Then the app's source is readied, a finished bundle or a running bundler, and the sandbox starts
 * before the app is served.
 */
import { startSandbox } from '../sandbox/main';
import { situationNames } from '../sandbox/situations';
import { serveApp } from './appServer';
import { buildBundle } from './bundle';
import { runExpo } from './expo';
import { hostsFor, portOffsets } from './hosts';
import { OptionError, readOptions, type StartOptions } from './options';
import { findTaken } from './ports';

/**
 * The sandbox's offsets end at 9, so this is the next port after them.
 */
const bundlerOffset = 10;

async function main() {
  const options = readOptions(process.argv.slice(2), situationNames);
  await requireFreePorts(options);

  const from = options.dev ? startBundler(options.port) : await builtApp();
  await startSandbox(options);
  const { port, flavour } = options;
  await serveApp({ port, flavour, from });

  const { app, page } = hostsFor(options.port);
  console.log(`\n  The app:      ${app}\n  The sandbox:  ${page}\n\nCtrl-C ends both.`);
}

async function builtApp() {
  console.log('Building the app (seconds when nothing changed) …');
  return { folder: await buildBundle('web') };
}

function startBundler(port: number) {
  const bundlerPort = port + bundlerOffset;
  runExpo(['start', '--port', `${bundlerPort}`], {
    env: { CI: 'false' },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  return { bundlerPort };
}

async function requireFreePorts({ port, dev }: StartOptions) {
  // From port 4000 this looks at 4000 to 4009, and with --dev at 4010 too.
  const last = dev ? bundlerOffset : Math.max(...Object.values(portOffsets));
  const taken = await findTaken(port, port + last);
  if (taken) throw new OptionError(`Port ${taken} is taken. Choose another start with --port.`);
}

// Leaving in the ordinary way takes the bundler along, whenever it happens.
process.on('SIGINT', () => process.exit());
// Dying of the signal itself would skip the exit handlers, and with them the one that kills the
// bundler.
process.on('SIGTERM', () => process.exit());

main().catch((error: unknown) => {
  console.error(error instanceof OptionError ? error.message : error);
  process.exit(1);
});
