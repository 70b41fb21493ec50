import { askOnPage, buttonRow, dialogButton } from '../browser/dialog';
import { askServices } from '../services/servicesHost';
import type { CallerIdentity, CallerIdentityService } from './types';

export type { CallerIdentity } from './types';

const wentBack = 2;
const wantsAnotherNumber = 14;

const noProof = { payload: '', signature: '', signatureAlgorithm: '' };

export const callerIdentityService = (): CallerIdentityService | null => ({ requestTrueProfile });

/**
 * A browser does not know its owner's number. The tester names it on the sandbox's page, whose
 * service signs it as the real one would.
 */
async function requestTrueProfile(): Promise<CallerIdentity> {
  const { phoneNumber } = await askServices<{ phoneNumber?: string }>('/caller-identity/phone');
  if (!phoneNumber) return { success: false, ...noProof };
  const answer = await askOnPage<'agreed' | number>({
    title: `Continue with ${phoneNumber}?`,
    text: 'The caller identity service confirms it, so you need no code.',
    dismissal: wentBack,
    sheet: true,
    content: (settle) => [
      buttonRow(
        dialogButton('Another number', () => settle(wantsAnotherNumber)),
        dialogButton('Continue', () => settle('agreed'), true),
      ),
    ],
  });
  if (answer !== 'agreed') return { success: false, errorCode: answer, ...noProof };
  const proof = await askServices<typeof noProof>('/caller-identity/profile', {});
  return { success: true, ...proof };
}
