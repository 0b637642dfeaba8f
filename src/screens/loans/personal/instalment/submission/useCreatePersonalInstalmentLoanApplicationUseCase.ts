import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, PersonalLoanApplicationPurpose, PersonalLoanType } from '#/core/graphql/schema.generated';
import type { LoanPricingFragment } from '../../common/accounts/accounts.generated';
import type { Debts } from '../../common/DebtForm';
import { mapStringToEnum } from '../../common/mapStringToEnum';
import {
  type LoanApplicationHandlers,
  useSubmitLoanApplicationAbstractUseCase,
} from '../../common/submission/useSubmitLoanApplicationAbstractUseCase';
import { fetchLoanApplicationStatus, handleIncomingEvents } from './readDecision';
import {
  CreatePersonalLoanApplicationDocument,
  PersonalLoanApplicationOfRequestDocument,
} from './submission.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_personal_instalment_loan_with_docs: true;
  }
}

type Figure = 'apr' | 'initialFee' | 'interestRate' | 'monthlyFee' | 'monthlyRepaymentAmount' | 'totalRepaymentAmount';

export type InstalmentLoanOrder = Debts &
  Pick<LoanPricingFragment, Figure> & { amount: number; tenor: number; tncConsent: boolean; loanPurpose?: string };

async function createPersonalLoanApplication(order: InstalmentLoanOrder, requestId: string) {
  const { amount, tenor, tncConsent, monthlySecuredDebt, monthlyUnsecuredDebt, totalUnsecuredDebt } = order;
  const { apr, initialFee, interestRate, monthlyFee, monthlyRepaymentAmount, totalRepaymentAmount } = order;
  const loanPurpose =
    mapStringToEnum(order.loanPurpose, PersonalLoanApplicationPurpose) ?? PersonalLoanApplicationPurpose.OtherNeeds;
  const input = {
    terms: { loanType: PersonalLoanType.InstalmentLoan, principalAmount: amount, tenor, tncConsent },
    instalmentLoan: { loanPurpose, monthlySecuredDebt, monthlyUnsecuredDebt, totalUnsecuredDebt },
    pricing: { apr, initialFee, interestRate, monthlyFee, monthlyRepaymentAmount, tenor, totalRepaymentAmount },
  };
  const { data } = await apolloClient.mutate({
    mutation: CreatePersonalLoanApplicationDocument,
    variables: { input },
    context: { requestId },
  });
  return data?.createPersonalLoanApplication?.terms.applicationId;
}

async function findApplication(requestId: string) {
  const { data } = await apolloClient.query({
    query: PersonalLoanApplicationOfRequestDocument,
    variables: { requestId },
    fetchPolicy: 'no-cache',
  });
  return data?.personalLoanApplicationOfRequest?.terms.applicationId;
}

export function useCreatePersonalInstalmentLoanApplicationUseCase(handlers: LoanApplicationHandlers) {
  const asksForDocuments = useIsCustomerFeatureFlagEnabled('lending_personal_instalment_loan_with_docs');
  return useSubmitLoanApplicationAbstractUseCase<InstalmentLoanOrder>(
    {
      name: 'CreatePersonalLoanApplication',
      identify: ({ amount, tenor }) => ({ amount, tenor }),
      submitApplication: createPersonalLoanApplication,
      findApplication,
      eventsToSubscribe: [
        Event.PersonalLoanAccountActivatedEvent,
        Event.PersonalLoanApplicationTerminatedEvent,
        Event.PersonalLoanApplicationUpdatedEvent,
      ],
      onReceiveEvent: (applicationId, event) => handleIncomingEvents(applicationId, event, asksForDocuments),
      readStatus: fetchLoanApplicationStatus,
    },
    handlers,
  );
}
