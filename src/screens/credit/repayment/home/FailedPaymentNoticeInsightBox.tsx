import '#/domain/cards/notices/texts';
import { Theme } from '#/designKit/theme/Theme';
import '../texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { navigateToCreditRepayment, navigateToFundsPull } from '#/domain/credit/navigation/repaymentNavigation';
import { FailedPaymentStates, type FailedRepayment } from '#/domain/credit/repayment/useFailedRepayment';

/** `daysLeft` until the minimum payment is late; none when it is paid, or late already. */
export function FailedPaymentNoticeInsightBox({
  status,
  amount,
  fromAccountId,
  daysLeft,
}: FailedRepayment & { daysLeft?: number }) {
  const t = useTranslation();
  const addMoney = {
    label: t('lending.credit.repay.addMoney'),
    onPress: () => navigateToFundsPull(amount, { id: fromAccountId }),
  };
  const lapse = daysLeft !== undefined && daysLeft <= 1 ? (daysLeft === 0 ? 'today' : 'tomorrow') : 'inDays';

  return (
    <InsightsBox
      isVisible
      type="red"
      hasPointer={false}
      borderRadius={Theme.borderRadius.l}
      title={t('lending.credit.failed.title', { amount: inHkd(amount) })}
      description={[
        t(`lending.credit.failed.${status}`),
        daysLeft !== undefined && t(`lending.credit.failed.lapse.${lapse}`, { days: daysLeft }),
      ]
        .filter(Boolean)
        .join('\n')}
      primaryBtn={{
        label: t('lending.credit.repay.now'),
        onPress: () => navigateToCreditRepayment(),
      }}
      secondaryBtn={status === FailedPaymentStates.FAILED_CASA_ADD_MONEY ? addMoney : undefined}
    />
  );
}
