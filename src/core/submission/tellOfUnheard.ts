import { apolloClient } from '#/core/graphql/apolloClient';
import { RequestOutcome } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { otherTabs } from '#/platform/otherTabs/otherTabs';
import { logSubmissionError } from './logSubmissionError';
import { tellOfFailure } from './tellOfFailure';
import { amounts, noteHeard, noteOnceRead, readUnheard, type Sent } from './unheard';
import { GetRequestOutcomeDocument } from './unheard.generated';
import { isUnsettled } from './unsettledRequests';

/** Until then, a request may still reach the bank. */
const ON_ITS_WAY = 60_000;

async function learn({ id, sentAt, title, isKnownById }: Sent) {
  // Else the same order given again is carried out twice, and the notice says that it never is.
  const unanswered = !title || (await isUnsettled(id)) ? 'unanswered' : undefined;
  if (!isKnownById) return unanswered;
  try {
    const query = { query: GetRequestOutcomeDocument, variables: { requestId: id }, fetchPolicy: 'no-cache' } as const;
    const outcome = (await apolloClient.query(query)).data?.requestOutcome;
    if (outcome === RequestOutcome.Accepted) return undefined;
    return !outcome && Date.now() - sentAt < ON_ITS_WAY ? unanswered : 'refused';
  } catch (error) {
    logSubmissionError(error);
    return unanswered;
  }
}

/** For the start of a login: what the customer has sent, and was logged out or closed the app before they heard of it. */
export const tellOfUnheard = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { customerId, logoutCount } = getState().auth;
  const isLoggedOut = () => getState().auth.logoutCount !== logoutCount;
  for (const sent of await readUnheard(customerId)) {
    // Its customer may be waiting for it in another tab.
    if (Date.now() - sent.sentAt < ON_ITS_WAY && (await otherTabs.areOpen())) continue;
    const outcome = await learn(sent);
    if (isLoggedOut()) return;
    if (outcome) {
      dispatch(tellOfFailure(outcome, sent.title, amounts.get(sent.id)));
      noteOnceRead(sent.id, isLoggedOut);
    } else noteHeard(sent.id);
  }
};
