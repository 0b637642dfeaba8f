/*
 * Configures the shared submission flow for instalment loans by plugging in the create and find
 * calls, the event handler and the status reader. A customer feature flag decides whether a
 * request for documents counts as an outcome of its own.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { Event } from '#/core/graphql/schema.generated';
import {
  type LoanApplicationHandlers,
  useSubmitLoanApplicationAbstractUseCase,
} from '../../common/submission/useSubmitLoanApplicationAbstractUseCase';
import { createPersonalLoanApplication, findApplication, type InstalmentLoanOrder } from './applicationRepository';
import { fetchLoanApplicationStatus, handleIncomingEvents } from './readDecision';

/**
 * Merges the flag's name into the shared interface by declaration merging, which exists only for
 * the type checker.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_personal_instalment_loan_with_docs: true;
  }
}

export function useCreatePersonalInstalmentLoanApplicationUseCase(handlers: LoanApplicationHandlers) {
  const asksForDocuments = useIsCustomerFeatureFlagEnabled('lending_personal_instalment_loan_with_docs');
  // Of the order's fields, tellsApart marks only amount and tenor as true. Two orders that differ
  // in their fees alone therefore differ in no marked field.
  return useSubmitLoanApplicationAbstractUseCase<InstalmentLoanOrder>(
    {
      name: 'CreatePersonalLoanApplication',
      tellsApart: {
        amount: true,
        tenor: true,
        apr: false,
        initialFee: false,
        interestRate: false,
        monthlyFee: false,
        monthlyRepaymentAmount: false,
        totalRepaymentAmount: false,
        tncConsent: false,
        loanPurpose: false,
        monthlySecuredDebt: false,
        monthlyUnsecuredDebt: false,
        totalUnsecuredDebt: false,
      },
      submitApplication: createPersonalLoanApplication,
      findApplication,
      eventsToSubscribe: [
        Event.PersonalLoanAccountActivatedEvent,
        Event.PersonalLoanApplicationTerminatedEvent,
        Event.PersonalLoanApplicationUpdatedEvent,
      ],
      // With the flag off, events never yield VERIFY, but readStatus still can, which is why
      // VERIFY then joins the provisional statuses.
      onReceiveEvent: (applicationId, event) => handleIncomingEvents(applicationId, event, asksForDocuments),
      readStatus: fetchLoanApplicationStatus,
      provisionalStatuses: asksForDocuments ? ['PENDING'] : ['PENDING', 'VERIFY'],
    },
    handlers,
  );
}
