import { createEmitter } from './createEmitter';

const log = jest.fn();
const bus = createEmitter<{ scrolled: [to: string, by: number]; left: [] }>('bus', log);

it('calls listeners in order until they are taken away, whether or not one fails', () => {
  const heard: string[] = [];
  const failure = new Error('gone');
  const first = bus.on('scrolled', (to, by) => heard.push(`1 ${to} ${by}`));
  bus.on('scrolled', () => {
    throw failure;
  });
  bus.on('scrolled', (to) => {
    heard.push(`2 ${to}`);
    first();
  });
  bus.emit('scrolled', 'up', 5);
  bus.emit('scrolled', 'down', 5);
  bus.emit('left');
  expect(heard).toEqual(['1 up 5', '2 up', '2 down']);
  expect(log).toHaveBeenCalledWith('bus', 'A listener for scrolled failed', failure);
});
