import '#/domain/payments/errors/paymentsErrorTexts';
import { useState } from 'react';
import { useIsInMaintenance } from '#/core/flags/useIsInMaintenance';
import { BorrowingObstacle } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { useBillMerchants } from '#/domain/bills/merchants/useBillMerchants';
import { useBillPayees } from '#/domain/bills/saved/useBillPayees';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { LoanErrorPage } from '../common/errors/LoanOnCardErrorScreen';
import { BalanceTransferSteps, historyAfter } from '../common/state/balanceTransferSteps';
import { useGetBalanceTransferLimitsQuery } from './balanceTransfer.generated';
import { TransferFlow, type TransferSetup } from './TransferFlow';
import type { TransferProduct } from './TransferProduct';

type Position = { step: BalanceTransferSteps; history: BalanceTransferSteps[] };

/** Loads what a balance transfer starts from. Once in, a later reading changes the figures and never ends the flow. */
export function TransferScreen({ product }: { product: TransferProduct }) {
  useFreshLoanFlow();
  const t = useTranslation();
  const isInMaintenance = useIsInMaintenance('bill_payment_maintenance');
  const [{ step, history }, setPosition] = useState<Position>({ step: BalanceTransferSteps.INTRO, history: [] });
  const previous = history.at(-1);
  const { merchants, ...merchantStatus } = useBillMerchants();
  const { billPayees, ...payeeStatus } = useBillPayees();
  // A saved bill can't be paid either when its merchant can't.
  const payees =
    merchants && billPayees?.filter(({ merchantNo }) => merchants.some((each) => each.merchantNo === merchantNo));
  const { transactionLimits: daily, ...dailyStatus } = useTransactionLimits();
  const { data: loan, ...loanStatus } = useQueryState(
    useGetBalanceTransferLimitsQuery({ variables: { productType: product.productType }, fetchPolicy: 'no-cache' }),
    (data) => data.balanceTransferLimits,
  );
  const { isLoading, hasError, refetch } = combineQueries(merchantStatus, payeeStatus, dailyStatus, loanStatus);
  const setup = merchants && payees && daily && loan ? { merchants, payees, limits: { daily, loan } } : undefined;

  const [admitted, setAdmitted] = useState<TransferSetup>();
  if (admitted) {
    return (
      <TransferFlow
        product={product}
        setup={setup ?? admitted}
        refetchSetup={refetch}
        step={step}
        moveTo={(next) => setPosition({ step: next, history: historyAfter(history, step, next) })}
        goBack={previous && (() => setPosition({ step: previous, history: history.slice(0, -1) }))}
      />
    );
  }

  // The loan pays a bill.
  if (isInMaintenance) {
    return (
      <SorryScreen
        title={t('payment.billPayment.maintenance.title')}
        description={t('payment.billPayment.maintenance.description')}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
      />
    );
  }
  if (isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  if (hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  // A link leads here whoever follows it, and without Kiv Credit there are no limits.
  const obstacles = loan ? loan.rejectionCodes : [BorrowingObstacle.NoCreditAccount];
  if (obstacles.length > 0) return <LoanErrorPage reason="CASH_LOAN_INELIGIBILE" obstacles={obstacles} />;
  if (!setup || setup.limits.loan.maxAmount < setup.limits.loan.minAmount) {
    return <LoanErrorPage reason="NOT_ENOUGH_MONEY_TO_BORROW" />;
  }
  setAdmitted(setup);
  return null;
}
