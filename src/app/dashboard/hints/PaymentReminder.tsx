import { useHongKongToday } from '#/components/dates/useHongKongToday';
import './texts';
import { use } from 'react';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { navigateToCreditRepaymentHome } from '#/domain/credit/navigation/repaymentNavigation';
import { getDescriptionString, writeAmount } from './getDescriptionString';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

const { HKD } = CurrencyCode;

export function PaymentReminder() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  const { hasHiddenBalance } = useHideBalance();
  const { credit } = use(HintsContext);
  if (!credit || credit.state === 'BLOCKED') return null;

  const isOverdue = credit.state !== 'DUE_SOON';
  const amount = hasHiddenBalance ? HIDDEN_AMOUNT : credit.amount;

  return (
    <HintBox
      type={isOverdue ? 'red' : 'yellow'}
      title={
        isOverdue
          ? t('lending.credit.paymentOverdue.title')
          : t('lending.creditAccount.dueToCountdown.title', {
              amount: writeAmount(amount, HKD),
              date: dates.getLocalisedFormat('dayMonthYear', credit.dueDate),
            })
      }
      description={getDescriptionString(
        t,
        isOverdue,
        credit.state === 'DELINQUENT',
        amount,
        HKD,
        credit.daysToHold,
        today,
      )}
      buttons={[{ label: t('dashboard.hints.repay'), onPress: () => navigateToCreditRepaymentHome() }]}
    />
  );
}
