import { expect, type Page } from '@playwright/test';
import { questions } from '../../sandbox/surprises/questions';
import { button, tapTwice } from './screen';

/** Answers the question that stands between a player and their prize, with a hasty thumb. */
export async function answerRightly(page: Page) {
  await expect(page.getByText('Answer this question to claim your reward')).toBeVisible();
  await expect(page.getByRole('radio').first()).toBeVisible();
  for (const { question, answers, correctAnswer } of questions) {
    if (!(await page.getByText(question).isVisible())) continue;
    await page.getByRole('radio', { name: answers[correctAnswer], exact: true }).tap();
  }
  await tapTwice(button(page, 'Submit Answer'), "You've done it!");
}
