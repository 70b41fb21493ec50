/*
 * Checks that borrowPorts skips stretches of ports that are borrowed or in use.
 */
import { createServer } from 'node:http';
import { borrowPorts } from './ports';

it('ports that somebody uses, or has borrowed at the same moment, are lent to nobody else', async () => {
  const [one, other] = await Promise.all([borrowPorts(), borrowPorts()]);
  expect(other.port).not.toBe(one.port);

  const stranger = createServer();
  // Offset 3 is among the ports that findTaken tries, so the stretch stays taken after giveBack.
  await new Promise((resolve) => stranger.listen(one.port + 3, 'localhost', () => resolve(0)));
  one.giveBack();
  const next = await borrowPorts();
  expect([one.port, other.port]).not.toContain(next.port);
  stranger.close();
  other.giveBack();
  next.giveBack();
});
