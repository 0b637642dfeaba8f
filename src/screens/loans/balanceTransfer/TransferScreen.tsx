import { useState } from 'react';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useBillMerchants } from '#/domain/bills/merchants/useBillMerchants';
import { useBillPayees } from '#/domain/bills/saved/useBillPayees';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { LoanErrorPage } from '../common/errors/LoanOnCardErrorScreen';
import { useGetBalanceTransferLimitsQuery } from './balanceTransfer.generated';
import { TransferFlow, type TransferFlowProps, type TransferSetup } from './TransferFlow';

/** Loads what a balance transfer starts from. Once in, a later reading changes the figures and never ends the flow. */
export function TransferScreen(flow: Omit<TransferFlowProps, 'setup' | 'refetchSetup'>) {
  useFreshLoanFlow();
  const { merchants, ...merchantStatus } = useBillMerchants();
  const { billPayees, ...payeeStatus } = useBillPayees();
  // A saved bill can't be paid either when its merchant can't.
  const payees =
    merchants && billPayees?.filter(({ merchantNo }) => merchants.some((each) => each.merchantNo === merchantNo));
  const { transactionLimits: daily, ...dailyStatus } = useTransactionLimits();
  const { data: loan, ...loanStatus } = useQueryState(
    useGetBalanceTransferLimitsQuery({ variables: { productType: flow.product.productType }, fetchPolicy: 'no-cache' }),
    (data) => data.balanceTransferLimits,
  );
  const { isLoading, hasError, refetch } = combineQueries(merchantStatus, payeeStatus, dailyStatus, loanStatus);
  const setup = merchants && payees && daily && loan ? { merchants, payees, limits: { daily, loan } } : undefined;

  const [admitted, setAdmitted] = useState<TransferSetup>();
  if (admitted) return <TransferFlow {...flow} setup={setup ?? admitted} refetchSetup={refetch} />;

  if (isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  if (hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  if (!setup || setup.limits.loan.maxAmount < setup.limits.loan.minAmount) {
    return <LoanErrorPage reason="NOT_ENOUGH_MONEY_TO_BORROW" />;
  }
  setAdmitted(setup);
  return null;
}
