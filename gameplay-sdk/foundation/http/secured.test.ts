/*
 * Checks which socket addresses are raised to `wss`, with each row setting its own environment.
 * `localhost.example` is raised in production because a local name must end right after
 * `localhost`.
 */
import { ConfigController } from '../config/ConfigController';
import { secured } from './secured';

it.each([
  ['production', 'ws://games.example/lobby', 'wss://games.example/lobby'],
  ['production', 'wss://games.example', 'wss://games.example'],
  ['production', 'ws://localhost:4006', 'ws://localhost:4006'],
  ['production', 'ws://localhost.example', 'wss://localhost.example'],
  ['development', 'ws://games.example', 'ws://games.example'],
])('in %s %s is reached at %s', (APP_ENV, url, expected) => {
  ConfigController.init({ additionalParams: { customEndpoint: { APP_ENV } } });
  expect(secured(url)).toBe(expected);
});
