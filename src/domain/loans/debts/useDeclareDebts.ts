import { useEffect, useRef, useState } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { InlineObjectDeclarationChannelEnum, SecuredDebtStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { LoanLimitsDocument } from '../application/application.generated';
import { canBorrow, productTypeOf, rangeOf } from '../application/loanLimits';
import { GetLoanAboveLineByAccountIdDocument } from '../boost/boost.generated';
import { LatlErrorRejectionReason, navigateToErrorScreen } from '../loanErrorReasons';
import type { LoanType } from '../loanTypes';
import { DeclareSecuredDebtDocument, SecuredDebtStatusDocument } from './debts.generated';
import { waitForValidDeclaration } from './waitForValidDeclaration';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    secured_debt_status_api: true;
  }
}

export type DebtDeclarationProps = {
  creditAccountId: string;
  /** The loan for which something must be left to borrow. */
  loanType: LoanType;
  /** The declaration is valid. The wait goes on while this does. */
  onSubmit: () => unknown;
  /** The action of the error page. */
  onDismiss: () => void;
  /** A consolidation does not draw on the credit line, so that no room is needed there. */
  isBalcon?: boolean;
};

type Debts = { secured: number; unsecured?: number };

const fetchPolicy = 'no-cache';

async function readOwnStatus() {
  const { data } = await apolloClient.query({ query: SecuredDebtStatusDocument, fetchPolicy });
  return data?.securedDebtStatus === SecuredDebtStatus.Valid;
}

async function readBoostStatus(id: string) {
  const query = GetLoanAboveLineByAccountIdDocument;
  const { data } = await apolloClient.query({ query, variables: { id }, fetchPolicy: 'network-only' });
  return data?.getLoanAboveLineByAccountId.securedDebtStatus === SecuredDebtStatus.Valid;
}

async function declare(
  { creditAccountId, loanType, isBalcon, onSubmit }: DebtDeclarationProps,
  { secured, unsecured }: Debts,
  { hasOwnStatus, signal }: { hasOwnStatus: boolean; signal: AbortSignal },
): Promise<LatlErrorRejectionReason | undefined> {
  const input = {
    creditAccountId,
    declarationChannel: InlineObjectDeclarationChannelEnum.LocApplication,
    totalMonthlyRepaymentAmount: secured,
    unsecuredMonthlyRepaymentAmount: unsecured,
  };
  await apolloClient.mutate({
    mutation: DeclareSecuredDebtDocument,
    variables: { input },
    // Debts that leave no room for it end the loan that was asked for with the account.
    update: (cache) => void cache.evict({ fieldName: 'findLatestLoanOnboardingApplicationV3' }),
  });
  const read = hasOwnStatus ? readOwnStatus : () => readBoostStatus(creditAccountId);
  if (!(await waitForValidDeclaration(read, signal))) return LatlErrorRejectionReason.SECURED_DEBT_TIMEOUT;

  const variables = { productType: productTypeOf(loanType) };
  const { data } = await apolloClient.query({ query: LoanLimitsDocument, variables, fetchPolicy });
  invalidateCacheAndRefetchQueries(['cashLoanAmount', 'topupStaticRange', 'getLoanAboveLineByAccountId']);
  if (!isBalcon && !canBorrow(rangeOf(data, loanType))) return LatlErrorRejectionReason.NOT_ENOUGH_MONEY_TO_BORROW;
  if (!signal.aborted) await onSubmit();
  return undefined;
}

function asFailure(error: unknown) {
  Logger.warn(error, {}, { squad: Squad.LENDING, journey: Journey.SHARED });
  return LatlErrorRejectionReason.SOMETHING_WENT_WRONG;
}

/** Sends a declaration and waits for the bank's check. Leaving the step ends the wait. */
export function useDeclareDebts(props: DebtDeclarationProps) {
  const hasStatusApi = useIsCustomerFeatureFlagEnabled('secured_debt_status_api');
  const hasBoost = useIsCustomerFeatureFlagEnabled('lending_kiv_credit_boost_v2');
  const [isLoading, setIsLoading] = useState(false);
  const running = useRef<AbortController>(undefined);
  const runInFront = useRunInFront();
  useEffect(() => () => running.current?.abort(), []);

  async function submit(debts: Debts) {
    if (running.current) return;
    running.current = new AbortController();
    const { signal } = running.current;
    setIsLoading(true);
    const failure = await declare(props, debts, { hasOwnStatus: hasStatusApi || !hasBoost, signal }).catch(asFailure);
    running.current = undefined;
    setIsLoading(false);
    if (failure && !signal.aborted) runInFront(() => navigateToErrorScreen(failure, props.onDismiss));
  }

  return { submit, isLoading };
}
