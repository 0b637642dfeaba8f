import '#/domain/credit/texts';
import './texts';
import '../repayment/texts';
import { useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useCreditAccountBaseData } from '#/domain/credit/account/creditAccountHooks';
import { TransferPositiveBalanceStep } from '#/domain/credit/closureSteps';
import { setTransferPositiveBalanceStep } from '#/domain/credit/creditSlice';
import { TransferPositiveBalance } from './TransferPositiveBalance';

type Transfer = { transactionId: string; amount: number };

export function TransferPositiveBalanceFlow() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const step = useTypedSelector((state) => state.credit.currentTransferPositiveBalanceStep);
  const { creditAccount, isLoading, refetch } = useCreditAccountBaseData();
  const [transfer, setTransfer] = useState<Transfer>();
  useEffectOnce(() => void dispatch(setTransferPositiveBalanceStep(TransferPositiveBalanceStep.START)));

  if (step === TransferPositiveBalanceStep.DONE && transfer) return <TransferSuccess {...transfer} />;
  if (!creditAccount) return isLoading ? <CenteredLoadingWheel /> : <FullscreenError withNavbar refetch={refetch} />;
  return (
    <TransferPositiveBalance
      title={t('lending.creditAccount.header')}
      positiveBalance={creditAccount.balances.positiveBalance.amount}
      onBack={NavigationService.goBack}
      onCompleted={(made) => {
        setTransfer(made);
        dispatch(setTransferPositiveBalanceStep(TransferPositiveBalanceStep.DONE));
      }}
    />
  );
}

function TransferSuccess({ transactionId, amount }: Transfer) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('lending.credit.transferPositiveBalance.done'),
        headline: <Amount fontSize="l" amount={amount} currencyLabel={CurrencyCode.HKD} />,
      }}
      viewDetails={{
        label: t('lending.credit.repay.viewDetails'),
        onPress: () => NavigationService.navigateWithParams(Routes.ActivityDetailByOriginalId, { id: transactionId }),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
