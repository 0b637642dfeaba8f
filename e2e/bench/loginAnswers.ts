import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { CAST_PASSCODE } from '../../bank/customer/cast.ts';
import { MINUTE } from '../../bank/frame/time.ts';
import { passcodeField } from '../support/signIn.ts';
import type { Phone } from '../support/stage.ts';
import { momentShown } from './measure.ts';

/** So long that a busy machine asks together what belongs together, and paints the home before another answer comes. */
const ANSWER_TIME = 3000;
/** The browser's times are not quite exact. */
const TOLERANCE = ANSWER_TIME / 10;

interface Answer {
  start: number;
  end: number;
}

function recordAnswers(page: Page): Answer[] {
  const answers: Answer[] = [];
  page.on('requestfinished', (request) => {
    const { startTime, responseEnd } = request.timing();
    answers.push({ start: startTime, end: startTime + responseEnd });
  });
  return answers;
}

/** The most answers of which each was asked for after the one before it had come. */
function countInARow(answers: Answer[]): number {
  let count = 0;
  let lastEnd = 0;
  for (const { start, end } of answers.toSorted((a, b) => a.end - b.end)) {
    if (start < lastEnd - TOLERANCE) continue;
    count += 1;
    lastEnd = end;
  }
  return count;
}

/** How often in a row the bank keeps the customer waiting between the last digit of the passcode and the home screen. */
export async function countLoginAnswers({ page, practice, passTime }: Phone): Promise<number> {
  await passcodeField(page).waitFor();
  // What the start has asked about maintenance is old by now.
  await passTime(3 * MINUTE);
  const answers = recordAnswers(page);
  await passcodeField(page).pressSequentially(CAST_PASSCODE.slice(0, -1));
  // What can be asked without the last digit has been answered when it comes.
  let known: number;
  do {
    known = answers.length;
    await sleep(5000);
  } while (answers.length > known);

  for (const operation of ['/am/', '*'])
    await practice.addFault({ kind: 'slow', operation, ms: ANSWER_TIME, times: 100 });
  answers.length = 0;
  await momentShown(page, 'DashboardReady', () => passcodeField(page).press(CAST_PASSCODE.slice(-1)));
  return countInARow(answers.filter(({ start, end }) => end - start > ANSWER_TIME - TOLERANCE));
}
