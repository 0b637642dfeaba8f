import './texts';
import '../detail/texts';
import { Amount } from '#/components/amount/Amount';
import { FactRows } from '#/components/cardPage/FactRows';
import { amountWithCurrency } from '#/components/numbers/money';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { useLeaveDeposit } from './useLeaveDeposit';

export function TimeDepositEarlyWithdrawalConfirmationScreen({
  route,
}: ScreenProps<'TimeDepositEarlyWithdrawalConfirmation'>) {
  const { currencyCode, principalAmount, fee, payoutAmount } = route.params.closure;
  const t = useTranslation();
  const leaveDeposit = useLeaveDeposit();
  useBackHandler({ backHandler: leaveDeposit });

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.timeDeposit.earlyWithdrawal.done.title'),
        description: t('accounts.timeDeposit.earlyWithdrawal.done.description'),
        headline: <Amount fontSize="l" amount={payoutAmount} currencyLabel={currencyCode} />,
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: leaveDeposit }}
    >
      <FactRows
        facts={[
          [t('accounts.timeDeposit.detail.principal'), amountWithCurrency(principalAmount, currencyCode)],
          [t('accounts.timeDeposit.earlyWithdrawal.fee'), amountWithCurrency(fee, currencyCode)],
        ]}
      />
    </ConfirmationTemplate>
  );
}
