/*
 * Submits an instalment loan application and finds one again by the id of the request that made
 * it. Creating turns a flat order into the nested mutation input; finding needs only the
 * requestId, so it works when the answer to a submission was lost. Both give undefined when the
 * response holds no application.
 */
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { apolloClient } from '#/core/graphql/apolloClient';
import { PersonalLoanApplicationPurpose, PersonalLoanType } from '#/core/graphql/schema.generated';
import type { LoanPricingFragment } from '../../common/accounts/accounts.generated';
import type { Debts } from '../../common/DebtForm';
import {
  CreatePersonalLoanApplicationDocument,
  PersonalLoanApplicationOfRequestDocument,
} from './submission.generated';

type Figure = 'apr' | 'initialFee' | 'interestRate' | 'monthlyFee' | 'monthlyRepaymentAmount' | 'totalRepaymentAmount';

export type InstalmentLoanOrder = Debts &
  Pick<LoanPricingFragment, Figure> & { amount: number; tenor: number; tncConsent: boolean; loanPurpose?: string };

/**
 * The tenor goes into the input twice, under terms and under pricing, and both come from the same
 * order field. The requestId travels in the Apollo context, not in the input.
 */
export async function createPersonalLoanApplication(order: InstalmentLoanOrder, requestId: string) {
  const { amount, tenor, tncConsent, monthlySecuredDebt, monthlyUnsecuredDebt, totalUnsecuredDebt } = order;
  const { apr, initialFee, interestRate, monthlyFee, monthlyRepaymentAmount, totalRepaymentAmount } = order;
  // A purpose that maps to nothing is sent as OtherNeeds.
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

/**
 * With no-cache an earlier empty answer is neither stored nor reused, so asking again with the
 * same requestId reaches the server.
 */
export async function findApplication(requestId: string) {
  const { data } = await apolloClient.query({
    query: PersonalLoanApplicationOfRequestDocument,
    variables: { requestId },
    fetchPolicy: 'no-cache',
  });
  return data?.personalLoanApplicationOfRequest?.terms.applicationId;
}
