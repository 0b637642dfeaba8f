/*
 * Describes the application for splitting a statement as plain data plus one function that sends
 * it, in the shape that `LoanApplication` asks for. Nothing runs on import beyond building the
 * object.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, type SplitStatementApplicationInput } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/Logger';
import { SubmitApplicationForSplitStatementLoanDocument } from '#/domain/loans/splitStatement/splitStatement.generated';
import type { LoanApplication } from '../common/application/useApplyOnLine';

export const splitStatementApplication: LoanApplication<SplitStatementApplicationInput> = {
  name: 'SubmitApplicationForSplitStatementLoan',
  tellsApart: {
    statementId: true,
    amount: false,
    pricing: false,
    loanName: false,
    keyFactStatementConsent: false,
    termsAndConditionsConsent: false,
  },
  // The request id travels in Apollo's context and not in the variables, so the input goes out
  // just as it was given.
  mutate: (input, requestId) =>
    apolloClient.mutate({
      mutation: SubmitApplicationForSplitStatementLoanDocument,
      variables: { input },
      context: { requestId },
    }),
  events: [Event.SplitStatementLoanSetupEvent, Event.SplitStatementLoanRejectedEvent],
  journey: Journey.SPLIT_STATEMENT,
  failure: 'Creating split statement failed.',
};
