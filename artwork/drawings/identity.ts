/*
 * Draws the pictures for checking a player's identity, bank and location, and for choosing and
 * uploading files. One card layout, identityCard, serves several documents, which differ just in
 * the colour of the head and the words. The finished texts are mapped by name without extension,
 * as drawingOf looks them up, and are all built when the module loads.
 */
import { glyph } from '../glyph';
import { centred } from '../lettering';
import { glow, green, red, white } from '../look';
import { glint } from '../parts/festive';
import * as marks from '../parts/marks';
import { sheet } from '../parts/money';
import { silhouette } from '../parts/people';
import { bank, camera, folder, map, photo, pin, shield } from '../parts/things';
import { circle, down, line, put, rect, slant, svg } from '../svg';
import { type Drawings, icon, inFolder, scene } from './picture';

/** An identity card, 100 by 66, without any state's emblem. */
export const identityCard = (head: string, words: string) =>
  [
    rect(2, 19, 96, 66, 8, '#00000044'),
    rect(2, 16, 96, 66, 8, slant('#EAF4FF', '#FFF8E6')),
    `<path d="M2 32V24a8 8 0 0 1 8-8h80a8 8 0 0 1 8 8v8z" fill="${head}"/>`,
    centred(words, 50, 28, { size: 10, weight: 800, fill: white, spacing: 0.6 }),
    rect(10, 40, 24, 30, 3, white),
    put(silhouette('#8C82A8'), 22, 56, 24),
    line('M42 45h44M42 55h34M42 65h40', '#A79FBD', 5),
  ].join('');

/**
 * Rings around the middle, with radii 30, 49, 68, 87 and 106, that fade from opacity 0.3 to 0.08.
 * Just the innermost is filled. At a height of 220 the largest fits within the 110 above and below
 * the middle; a sixth ring would be cut off there.
 */
const ripples = (width: number, height: number) =>
  scene(
    width,
    height,
    [0, 1, 2, 3, 4]
      .map(
        (i) =>
          `<circle cx="${width / 2}" cy="${height / 2}" r="${30 + i * 19}" fill="${i === 0 ? '#ffffff14' : 'none'}" stroke="#ffffff" stroke-opacity="${0.3 - i * 0.055}" stroke-width="1.4"/>`,
      )
      .join(''),
    2,
  );

/**
 * The two large cards scale the layout by 1.2 and lift it by 17, because the card begins at y 16:
 * its face then runs from 2.2 to 81.4 in a picture 84 high. The img folder is also filled by help,
 * which index.ts spreads later, so names there must differ from the ones used here.
 */
export const identity: Drawings = {
  ...inFolder('kyc', {
    'pan-card': svg(
      { width: 120, height: 84 },
      `<g transform="translate(0 -17) scale(1.2)">${identityCard('#27306E', 'PAN CARD')}</g>`,
    ),
    'document-card': svg(
      { width: 120, height: 84 },
      `<g transform="translate(0 -17) scale(1.2)">${identityCard('#78006B', 'ADDRESS PROOF')}</g>`,
    ),
    'bank-verification-error-bg': scene(
      328,
      180,
      [
        rect(0, 0, 328, 180, 0, down('#5A1030', '#2B0A2E')),
        glow('#FB5263', 164, 86, 110),
        put(bank(), 164, 84, 104),
        put(marks.no, 208, 124, 40),
      ].join(''),
      2,
    ),
    'verified-icon': icon(marks.yes, 32),
    'failed-icon': icon(marks.no, 32),
    'safe-n-secure': icon(shield(marks.tick(white), green), 32),
    'kyc-verification-no-reward': icon(
      glow() +
        put(identityCard('#27306E', 'YOUR CARD'), 50, 52, 78) +
        put(shield(marks.tick(white), green), 80, 74, 36) +
        glint(16, 20, 14),
      130,
    ),
    'voter-id-icon': icon(identityCard('#5A3C99', 'VOTER'), 40),
    'aadhaar-icon': icon(identityCard('#C8502A', 'AADHAAR'), 40),
  }),
  ...inFolder('img', {
    'camera-upload-icon': icon(camera(), 32),
    'gallery-upload-icon': icon(photo, 32),
    'file-upload-icon': icon(folder(), 32),
    'bullet-bg': icon(circle(50, 50, 48, '#ffffff22')),
    'bullet-tick': icon(marks.yes),
    'rings-bg': ripples(328, 220),
    location: icon(pin(), 40),
    'unable-to-detect-location': icon(
      glow() +
        put(map, 50, 62, 70) +
        put(pin(), 50, 40, 54) +
        put(marks.disc(red, marks.question(white)), 72, 28, 24),
      130,
    ),
    'location-permission': icon(glow() + put(map, 50, 62, 70) + put(pin(), 50, 38, 58), 130),
    'dark-blue-tick-golden-bg': icon(marks.goldTick),
    email_tick: icon(glyph('mail-check', { colour: '#78D621' })),
    checked: icon(marks.yes),
    'pdf-file': icon(
      sheet(66, 84, 2) +
        rect(24, 60, 52, 22, 5, red.base) +
        centred('PDF', 50, 77, { size: 18, weight: 800, fill: white }),
      40,
    ),
  }),
};
