/*
 * Offers one tooltip four times under each remote text and checks which offers may show, then lets
 * the storage fail.
 */
import { TOOLTIP_TYPES, TOOLTIP_VISIBILITY_KEY_MAP } from '@/constants/tooltips';
import { firebaseService } from '@/core/services/firebaseService';
import { storage } from '@/platform/storage';
import { getShowTooltipBasedOnASCount, incrementTooltipCountAs } from './tooltipCounts';

const tooltip = TOOLTIP_TYPES.HELP_CENTER_LANGUAGE_TOOLTIP;

// The first two rows show a default limit of 3. Empty text keeps that default, while text that
// cannot be parsed hides the tooltip altogether.
it.each([
  ['no limits', '', [true, true, true, false]],
  ['limits for others', '{"MISSIONS_TOOLTIP":9}', [true, true, true, false]],
  ['a limit of its own', `{"${tooltip}":2}`, [true, true, false, false]],
  ['a limit of none', `{"${tooltip}":0}`, [false, false, false, false]],
  ['an unreadable text', '{', [false, false, false, false]],
])('with %s a tooltip shows so often', async (_what, text, expected) => {
  await storage.multiRemove(await storage.getAllKeys());
  jest
    .spyOn(firebaseService, 'remoteConfigGetValue')
    .mockReturnValue({ text, boolean: false, number: 0, source: 'remote' });
  const shown: boolean[] = [];
  for (const _time of expected) {
    shown.push(await getShowTooltipBasedOnASCount(tooltip));
    // Raised after a refusal too, so the four offers meet the counts 0, 1, 2 and 3. A limit of 2
    // lets the first two through.
    await incrementTooltipCountAs(TOOLTIP_VISIBILITY_KEY_MAP[tooltip]);
  }
  expect(shown).toEqual(expected);
});

it('a storage that fails shows a tooltip rather than hiding it', async () => {
  // The failed read counts as 0, which is below the default limit.
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('full'));
  jest
    .spyOn(firebaseService, 'remoteConfigGetValue')
    .mockReturnValue({ text: '', boolean: false, number: 0, source: 'static' });
  expect(await getShowTooltipBasedOnASCount(tooltip)).toBe(true);
});
