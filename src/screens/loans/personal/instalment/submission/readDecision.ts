/*
 * Turns what the server says about a loan application into the statuses of the shared submission
 * flow. One function judges a pushed event and gives undefined when the event decides nothing; the
 * other asks the server, looking at the loan first and at the application second.
 */
import type { ServerEvent } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  Event,
  PersonalLoanApplicationStatus,
  PersonalLoanApplicationTerminationReason,
  PersonalLoanStatus,
} from '#/core/graphql/schema.generated';
import { fetchPersonalLoanStatus } from '../../common/accounts/fetchPersonalLoanStatus';
import type { ApplicationStatus } from '../../common/submission/useSubmitLoanApplicationAbstractUseCase';
import { PersonalLoanApplicationOverviewDocument } from './submission.generated';

const { RejectedByCreditRisk } = PersonalLoanApplicationTerminationReason;
const { InProgress } = PersonalLoanApplicationStatus;

export function handleIncomingEvents(
  applicationId: string,
  { payloadType, payload }: ServerEvent,
  asksForDocuments: boolean,
): ApplicationStatus | undefined {
  const fields: Record<string, unknown> = typeof payload === 'object' ? { ...payload } : {};
  // A payload that is no object leaves the fields empty, so it fails this check and is ignored.
  if (fields.__typename !== `${payloadType}Payload`) return undefined;
  // Activation is matched by loanId, so this case must come before the applicationId check below,
  // which would drop an event without that field.
  if (payloadType === Event.PersonalLoanAccountActivatedEvent) {
    return fields.loanId === applicationId ? 'APPROVED' : undefined;
  }
  if (fields.applicationId !== applicationId) return undefined;
  if (payloadType === Event.PersonalLoanApplicationTerminatedEvent) {
    // Other termination reasons give undefined here, while the fetch below reports them as ENDED.
    return fields.reason === RejectedByCreditRisk ? 'REJECTED' : undefined;
  }
  const isUpdate = payloadType === Event.PersonalLoanApplicationUpdatedEvent;
  return isUpdate && asksForDocuments && fields.status === InProgress ? 'VERIFY' : undefined;
}

/**
 * A loan status that matches one of these cases settles the answer without the second query.
 */
export async function fetchLoanApplicationStatus(applicationId: string): Promise<ApplicationStatus | 'ENDED'> {
  const status = await fetchPersonalLoanStatus(applicationId);
  if (status === PersonalLoanStatus.Active) return 'APPROVED';
  if (status === PersonalLoanStatus.PendingActive) return 'PENDING';
  if (status === PersonalLoanStatus.PendingClosure || status === PersonalLoanStatus.Closed) return 'ENDED';

  const { data } = await apolloClient.query({
    query: PersonalLoanApplicationOverviewDocument,
    variables: { applicationId },
    fetchPolicy: 'network-only',
  });
  const terms = data?.personalLoanApplicationOverview?.terms;
  // A termination reason outranks the status, so a terminated application can't come out as VERIFY
  // or PENDING.
  if (terms?.terminationReason) return terms.terminationReason === RejectedByCreditRisk ? 'REJECTED' : 'ENDED';
  return terms?.status === InProgress ? 'VERIFY' : 'PENDING';
}
