import { type FindText, textsOf } from '../../localeTable';
import { areaOf, findDefaultText } from '../default';
import absent from './absent.json';
import wording from './wording.json';

const left = new Set(absent);
const findWording = textsOf(wording);

/**
 * English reads like the default table but for the rows in wording.json. It leaves out the rows and
 * areas of absent.json, so that the static host's default table can word them anew.
 */
export const findEnglishText: FindText = (key) =>
  findWording(key) ?? (left.has(key) || left.has(areaOf(key)) ? undefined : findDefaultText(key));
