/*
 * Joins the picture maps into one, which drawingOf consults after the playing cards; where two
 * maps share a name, the later spread wins.
 */
import { drawCard } from '../cards/faces';
import { documents } from './documents';
import { gamePlay } from './gamePlay';
import { help } from './help';
import { identity } from './identity';
import { appLobby, lobby } from './lobby';
import { money } from './money';
import type { Drawings } from './picture';
import { rewards } from './rewards';
import { shared } from './shared';

const drawings: Drawings = {
  ...shared,
  ...gamePlay,
  ...lobby,
  ...appLobby,
  ...money,
  ...identity,
  ...documents,
  ...rewards,
  ...help,
};

/** The drawing, an SVG text, of a picture file such as "img/logo.png". */
export function drawingOf(file: string): string {
  // drawCard gets the full name, but the map is keyed without extension: "img/logo.png" is looked
  // up as "img/logo".
  const drawing = drawCard(file) ?? drawings[file.replace(/\.\w+$/, '')];
  if (!drawing) throw new Error(`Nobody has drawn ${file} yet`);
  return drawing;
}

export const drawn = Object.keys(drawings);
