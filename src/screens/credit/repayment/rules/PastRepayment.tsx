import '#/domain/credit/repayment/texts';
import '#/domain/payments/rules/repayment/texts';
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FactCard } from '#/components/cardPage/FactRows';
import { Headline } from '#/components/cardPage/Headline';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { RepaymentRuleRow } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import { getRunStatus } from '#/domain/payments/rules/repayment/getRunStatus';
import { RepaymentPage } from '../form/RepaymentPage';

/** A one-off rule that has run can only be looked at. */
export function PastRepayment({ row: { rule, fromAccount } }: { row: RepaymentRuleRow }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { lastRun } = rule;
  const status = getRunStatus(rule);

  return (
    <RepaymentPage
      title={t('lending.credit.rule.past')}
      leftComponent={CloseButtonProps}
      primaryBtn={
        lastRun
          ? {
              label: t('lending.credit.repay.viewDetails'),
              onPress: () =>
                NavigationService.navigateWithParams(Routes.ActivityDetailByOriginalId, { id: lastRun.transactionId }),
            }
          : undefined
      }
    >
      <Headline label={t('lending.credit.repay.amount')} amount={lastRun?.amount ?? 0} currency={rule.currency} />
      <FactCard
        facts={[
          [t('lending.credit.rule.status'), t(`lending.credit.rules.status.${status}`)],
          ...(fromAccount ? [[t('lending.credit.repay.from'), getAccountName(t, fromAccount)] as const] : []),
          [t('lending.credit.payment.field.when'), dates.getLocalisedFormat('dayMonthYear', rule.startDate)],
        ]}
      />
    </RepaymentPage>
  );
}
