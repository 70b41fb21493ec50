/*
 * Pipes the samples of each score through lame and saves an MP3 under the score's name.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { project } from '../allPictures';
import { scores } from './scores';
import { rate } from './synth';

const folder = join(project, 'src/assets/sounds');

/** Needs the encoder "lame" on this machine. */
export function renderSounds() {
  mkdirSync(folder, { recursive: true });
  // Raw input has no header, so these flags must match what mix returns: one channel of signed
  // 16-bit samples. The encoder wants kilohertz, hence 44100 / 1000 = 44.1.
  const samples = ['-r', '-s', `${rate / 1000}`, '--bitwidth', '16', '--signed', '-m', 'm'];
  const small = ['-b', '64', '-q', '0', '--noreplaygain', '-t'];
  for (const [name, score] of Object.entries(scores)) {
    const target = join(folder, `${name}.mp3`);
    execFileSync('lame', ['--silent', ...samples, ...small, '-', target], {
      input: Buffer.from(score.buffer),
      stdio: ['pipe', 'ignore', 'ignore'],
    });
  }
}
