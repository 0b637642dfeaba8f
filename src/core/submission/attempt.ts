import type { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import type { FollowedRequest } from './followRequest';
import { isRefusal } from './isRefusal';
import { logSubmissionError } from './logSubmissionError';

/** `cancelled`: the customer closed a step-up or was logged out first, and this attempt did nothing. */
type Ending = 'ended' | 'cancelled';

const isCancelledStepUp = ({ errorCode }: AppError) => errorCode === AuthAppErrorCodes.stepUpAuthenticationCancelled;

async function lookUpAfterLostAnswer<Order, Result>(followed: FollowedRequest<Order, Result>) {
  const { tries = 1, interval = 0 } = followed.submission.lookUps ?? {};
  let wasAsked = false;
  for (let tried = 0; tried < tries && !followed.verdict(); tried += 1) {
    if (tried > 0) await followed.untilDecided(interval);
    wasAsked = await followed.lookUp();
  }
  return wasAsked;
}

async function send<Order, Result>(followed: FollowedRequest<Order, Result>, isRetry: boolean): Promise<Ending> {
  const { submission, request } = followed;
  let isSent = false;
  let error: AppError | undefined;
  try {
    const order = submission.prepare ? await submission.prepare(request.order, { isRetry }) : request.order;
    if (followed.isLoggedOut()) return 'cancelled';
    isSent = true;
    followed.learn(await submission.send(order, request.requestId, request.isAnother));
  } catch (thrown) {
    logSubmissionError(thrown);
    error = toAppError(thrown);
    if (isCancelledStepUp(error)) return 'cancelled';

    // A failed retry says nothing about the first attempt, unless the bank names the request that it refuses.
    const isAboutRequest = error.additionalData?.refusedRequestId === request.requestId;
    const isFinal = isRetry ? isSent && isAboutRequest : !isSent || isAboutRequest || isRefusal(error);
    // Any other error may have come after the booking, while the answer was put together.
    if (isFinal && isSent && (!isAboutRequest || submission.isDoneOnce)) await followed.lookUp();
    // Of an earlier go, the reason may be gone by now.
    if (isFinal) followed.learn({ kind: 'refused', error, ...(isAboutRequest && { isOver: true }) });
  }

  const wasAsked = await lookUpAfterLostAnswer(followed);
  // Such an operation cannot name a request. Its refusal holds once the bank has shown that it has no such order.
  if (submission.hasNoRequestId && wasAsked && !followed.verdict() && isRefusal(error)) {
    followed.learn({ kind: 'refused', error });
  }
  return 'ended';
}

/** Keeps the customer waiting for a decision, for as long as the submission says. */
async function awaitDecision<Order, Result>(followed: FollowedRequest<Order, Result>) {
  const { patience } = followed.submission;
  followed.keepAsking();
  if (patience && followed.verdict()?.kind === 'processing') await followed.untilDecided(patience);
}

export async function sendFirst<Order, Result>(followed: FollowedRequest<Order, Result>): Promise<Ending> {
  const ending = await send(followed, false);
  if (ending === 'ended') await awaitDecision(followed);
  return ending;
}

/**
 * Asks what became of the request, and sends it again only if the bank does not know it. `found`: it does, or it
 * could not be asked, so that its answer may well be the one to the first attempt.
 */
export async function sendAgain<Order, Result>(followed: FollowedRequest<Order, Result>): Promise<Ending | 'found'> {
  const wasAsked = await followed.lookUp();
  if (followed.verdict()) {
    followed.keepAsking();
    return 'found';
  }
  const maySend = wasAsked || !followed.submission.hasNoRequestId;
  const ending = maySend ? await send(followed, true) : 'ended';
  if (ending === 'cancelled') return ending;
  await awaitDecision(followed);
  return !wasAsked && followed.verdict() ? 'found' : ending;
}
