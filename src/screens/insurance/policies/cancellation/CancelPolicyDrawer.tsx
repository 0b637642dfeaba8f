import '#/domain/activities/detail/texts';
import '../details/texts';
import '../../common/productTexts';
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { inHkd } from '#/components/numbers/inHkd';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { WELCOME_OFFER } from '../../accident/welcomeOffer';
import { drawerStyles } from '../page/drawerStyles';
import { KeyValueRows } from '../page/KeyValueRows';
import type { PolicyDetailsFragment } from '../policies.generated';
import { useCancelDrawerProps } from './useCancelDrawerProps';
import type { PolicyCancellation } from './usePolicyCancellation';

const PLAN_NAMES: Readonly<Record<string, TextKey>> = {
  [InsuranceProduct.LIFE]: 'insurance.common.productName.life',
  [InsuranceProduct.HOME]: 'insurance.common.productName.home',
};

function useCancellationKeyValueItems(
  policyNumber: string,
  planType: string,
  policyEndDate: string | undefined,
  planName: string,
): KeyValueProps[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  return [
    {
      keyTitle: t('insurance.common.planName'),
      value: t('insurance.common.plan.template', { planName, planType }),
      multipleLines: true,
    },
    { keyTitle: t('insurance.policyDetails.mainModule.policyNumber'), value: policyNumber },
    ...(policyEndDate
      ? [{ keyTitle: t('insurance.common.policyEndDate'), value: formatStatementDate(policyEndDate, dates) }]
      : []),
  ];
}

/** The day before the next premium, or today when that one is overdue. Cover that has not begun has none. */
function getLastPaidDay(policy: PolicyDetailsFragment, today: string): string | undefined {
  const { nextPayment, coverageStartDate, coverageEndDate, isRefundedWhenCancelled } = policy;
  if (isRefundedWhenCancelled) return coverageStartDate > today ? undefined : today;
  if (!nextPayment) return coverageEndDate;
  const paidUntil = toHongKongDay(toHongKongTime(nextPayment.date).subtract(1, 'day'));
  return paidUntil < today ? today : paidUntil;
}

type Props = { policy: PolicyDetailsFragment; planType: string; cancellation: PolicyCancellation };

export function CancelPolicyDrawer({ policy, planType, cancellation }: Props) {
  const t = useTranslation();
  const lastDay = getLastPaidDay(policy, useHongKongToday());
  const planName = t(PLAN_NAMES[policy.productId] ?? 'insurance.common.plan.personalAccident');
  const rows = useCancellationKeyValueItems(policy.policyId, planType, lastDay, planName);

  return (
    <ScrollViewDrawer contentContainerStyle={drawerStyles.body} {...useCancelDrawerProps(cancellation, true)}>
      <Text type="Label1LightGrey700" mb="L">
        {policy.isRefundedWhenCancelled
          ? t('insurance.cancelPolicy.refund', { amount: inHkd(policy.refundWhenCancelled) })
          : t('insurance.cancelPolicy.description')}
      </Text>
      {policy.rebateToCome > 0 && (
        <Text type="Label1BoldBlack" mb="L">
          {t('insurance.cancelPolicy.rebate', {
            amount: inHkd(policy.rebateToCome),
            count: WELCOME_OFFER.rebateAfter,
          })}
        </Text>
      )}
      <KeyValueRows rows={rows} />
    </ScrollViewDrawer>
  );
}
