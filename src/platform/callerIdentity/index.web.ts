import { askOnPage, buttonRow, dialogButton } from '../browser/dialog';
import { element } from '../browser/element';
import { askServices } from '../services/servicesHost';
import type { CallerIdentity, CallerIdentityService } from './types';

export type { CallerIdentity } from './types';

const wentBack = 2;
const wantsAnotherNumber = 14;

const noProof = { payload: '', signature: '', signatureAlgorithm: '' };

export const callerIdentityService = (): CallerIdentityService | null => ({ requestTrueProfile });

/**
 * A browser does not know its owner's number. The tester names one, and the service of the sandbox
 * signs it as the real one would.
 */
async function requestTrueProfile(): Promise<CallerIdentity> {
  const number = element('input', {
    type: 'tel',
    className: 'vq-input',
    placeholder: 'Your 10 digit number',
    maxLength: 10,
    pattern: '[0-9]{10}',
    required: true,
  });
  const answer = await askOnPage<string | number>({
    title: 'Continue with your number?',
    text: 'The caller identity service confirms it, so you need no code.',
    dismissal: wentBack,
    sheet: true,
    content: (settle) => [
      number,
      buttonRow(
        dialogButton('Another number', () => settle(wantsAnotherNumber)),
        dialogButton(
          'Continue',
          () => {
            if (number.reportValidity()) settle(number.value);
          },
          true,
        ),
      ),
    ],
  });
  if (typeof answer === 'number') return { success: false, errorCode: answer, ...noProof };
  const phoneNumber = `+91${answer}`;
  const proof = await askServices<typeof noProof>('/caller-identity/profile', { phoneNumber });
  return { success: true, ...proof };
}
