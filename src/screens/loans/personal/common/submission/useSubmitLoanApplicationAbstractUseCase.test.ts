/*
 * Checks how `toSubmission` turns an application's status into a verdict when `find` looks it up.
 * No accepted application is passed in, so the id has to come from `findApplication`.
 */
import { isOver } from '#/core/submission/Submission';
import { type ApplicationStatus, toSubmission } from './useSubmitLoanApplicationAbstractUseCase';

/**
 * Serves two ends: as `readStatus` it is the failed reading under test, and as `submitApplication`
 * it would reject if `find` ever submitted again.
 */
const unreadable = () => Promise.reject(new Error('No answer'));
const reads = (status: ApplicationStatus | 'ENDED') => async () => status;

test.each([
  ['a decision ends the wait', reads('REJECTED'), 'done', 'REJECTED'],
  ['a provisional status is kept for the end of the wait', reads('VERIFY'), 'processing', 'VERIFY'],
  ['an application that cannot be read is pending, not failed', unreadable, 'processing', 'PENDING'],
])('%s', async (_, readStatus, kind, status) => {
  const submission = toSubmission({
    name: 'Apply',
    tellsApart: {},
    submitApplication: unreadable,
    findApplication: async () => 'mine',
    eventsToSubscribe: [],
    onReceiveEvent: () => undefined,
    readStatus,
    provisionalStatuses: ['PENDING', 'VERIFY'],
  });
  // The third row traces the fallback: the rejected reading becomes `PENDING`, which is
  // provisional, so the kind is `processing` and the id is kept.
  const verdict = await submission.find?.({ order: {}, requestId: 'request', sentAt: 0 });
  expect(verdict).toEqual({ kind, result: { applicationId: 'mine', status } });
});

test('an application that has ended makes way for the next one', async () => {
  const { find } = toSubmission({
    name: 'Apply',
    tellsApart: {},
    submitApplication: unreadable,
    findApplication: async () => 'mine',
    eventsToSubscribe: [],
    onReceiveEvent: () => undefined,
    readStatus: reads('ENDED'),
    provisionalStatuses: ['PENDING'],
  });
  expect(isOver((await find?.({ order: {}, requestId: 'request', sentAt: 0 })) ?? undefined)).toBe(true);
});
