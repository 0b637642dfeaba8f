import '#/domain/orders/texts';
import type { AppError } from '#/core/errors/AppError';
import type { ServerEvent } from '#/core/events/ServerEvent';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { Event } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { done, over, processing, type Submission, type Verdict } from '#/core/submission/Submission';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { invalidateCacheForPersonalLoanQueriesHandler } from '#/domain/loans/cacheInvalidation';
import { refetchLoanHubQueries } from '../../../common/events/refetchLoanHubQueries';

export type ApplicationStatus = 'APPROVED' | 'REJECTED' | 'VERIFY' | 'PENDING';

export type ApplicationOutcome = { applicationId: string; status: ApplicationStatus };

type LoanApplicationRules<Input> = Pick<Submission<Input, ApplicationOutcome>, 'name' | 'tellsApart'> & {
  /** Gives the application's id, or nothing for an answer without data. */
  submitApplication(input: Input, requestId: string): Promise<string | undefined>;
  /** The same id, after an answer was lost. Nothing when the bank has no such application. */
  findApplication(requestId: string): Promise<string | undefined>;
  eventsToSubscribe: readonly Event[];
  /** Nothing for an event that does not decide this application. */
  onReceiveEvent(applicationId: string, event: ServerEvent): ApplicationStatus | undefined;
  /** For a decision whose event does not come. `ENDED` when nothing is left of the application or its loan. */
  readStatus(applicationId: string): Promise<ApplicationStatus | 'ENDED'>;
  /** A reading of one of these does not end the wait: it is the outcome only if nothing else comes in time. */
  provisionalStatuses: readonly ApplicationStatus[];
  timeoutInterval?: number;
};

export function toSubmission<Input>(rules: LoanApplicationRules<Input>): Submission<Input, ApplicationOutcome> {
  // A rejection is an outcome with a page of its own, so it counts as done.
  const verdictOf = (applicationId: string, status: ApplicationStatus | 'ENDED'): Verdict<ApplicationOutcome> =>
    status === 'ENDED'
      ? over()
      : (rules.provisionalStatuses.includes(status) ? processing : done)({ applicationId, status });

  return {
    name: rules.name,
    title: 'order.loan',
    tellsApart: rules.tellsApart,
    async send(input, requestId) {
      const applicationId = await rules.submitApplication(input, requestId);
      return applicationId ? processing({ applicationId, status: 'PENDING' }) : undefined;
    },
    async find({ requestId, accepted }) {
      const applicationId = accepted?.applicationId ?? (await rules.findApplication(requestId));
      if (!applicationId) return undefined;
      // The application exists: a reading that fails must not make the customer apply again.
      return verdictOf(applicationId, await rules.readStatus(applicationId).catch(() => 'PENDING' as const));
    },
    events: rules.eventsToSubscribe,
    readEvent(event, { accepted }) {
      const status = accepted && rules.onReceiveEvent(accepted.applicationId, event);
      return status && verdictOf(accepted.applicationId, status);
    },
    patience: rules.timeoutInterval ?? 20_000,
  };
}

export type LoanApplicationHandlers = { onOutcome(outcome: ApplicationOutcome): void; onFailed(error: AppError): void };

/** Submits, and waits for the decision. The screen stands in a `SubmissionFrame`. */
export function useSubmitLoanApplicationAbstractUseCase<Input>(
  rules: LoanApplicationRules<Input>,
  { onOutcome, onFailed }: LoanApplicationHandlers,
) {
  const dispatch = useTypedDispatch();

  function refresh() {
    invalidateCacheForPersonalLoanQueriesHandler();
    dispatch(refetchLoanHubQueries());
    return refetchActivitiesAndBalances();
  }

  function onTimeout(outcome: ApplicationOutcome | undefined) {
    // The bank may have moved on without a word.
    void refresh();
    if (outcome) onOutcome(outcome);
  }

  const { submit, ...submission } = useSubmission(
    { ...useRiskProfiled(toSubmission(rules)), refresh },
    { onDone: onOutcome, onProcessing: onTimeout, onRefused: onFailed },
  );
  return { submitLoanApplication: submit, submission };
}
