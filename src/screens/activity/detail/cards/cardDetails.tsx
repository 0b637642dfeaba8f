import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { ActivityData } from '#/domain/activities/detail/ActivityData';
import { getIconProps, translateIfAny, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import {
  getAmountDescription,
  getCrossBorderFeeDescription,
  getExchangeInfoRows,
  useAccountRow,
} from '#/domain/activities/detail/infoRows';
import { toSplitPurchaseTransaction, useSplitPurchase } from '#/domain/activities/detail/useSplitPurchase';
import type { ActivityOf, RecordProps } from '#/domain/activities/records/ActivityRecord';
import { useSplitEligibilityPill } from '#/domain/activities/records/eligibility';
import { useSplitPurchasePromotionsOnActivities } from '#/domain/activities/records/enrichment';
import type { ActivityCommonFragment, ForeignAmountFragment } from '#/domain/activities/records/kinds.generated';
import { getCashWithdrawalTitle, getMerchantName } from '#/domain/activities/records/titles';
import {
  getCardTransactionStatusDescription,
  getManualTransferStatusDescription,
} from '#/domain/activities/statuses/transferStatuses';
import { RelatedActivityById } from '../ActivityRelatedActivity';
import { TransactionFeeDrawer } from './TransactionFeeDrawer';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_plus_cards: true;
  }
}

type CardRecord = ActivityCommonFragment & { referenceNumber: string; foreignAmount?: ForeignAmountFragment | null };

/** What a purchase, a refund and a withdrawal share: the card's statuses, and perhaps an amount in another currency. */
function useCardData(record: CardRecord, headerTitle: string, rows: readonly InfoRowProps[]): ActivityData {
  const t = useTranslation();
  const { foreignAmount: foreign, movement, referenceNumber, currencyCode, status } = record;
  const isRefund = status === ActivityStatus.Refunded;
  return {
    ...useCommonActivityData(record),
    headerTitle,
    statusDescription: translateIfAny(
      t,
      isRefund ? getManualTransferStatusDescription(status) : getCardTransactionStatusDescription(status),
    ),
    amountDescription: foreign && getAmountDescription(true, foreign.amount, movement, foreign.currencyCode),
    infoRows: [
      [useAccountRow(record), ...rows],
      getExchangeInfoRows(
        Boolean(foreign),
        referenceNumber,
        currencyCode,
        foreign?.currencyCode ?? '',
        t,
        foreign?.rate,
        foreign?.markupRate,
      ),
    ],
  };
}

function useCardTransactionData(
  record: ActivityOf<'ActivityMerchantCardTransaction' | 'ActivityRefundCardTransaction'>,
  showFeeDrawer: () => void,
): ActivityData {
  const t = useTranslation();
  const name = getMerchantName(record);
  const data = useCardData(record, name, [
    { label: t('transactions.activityDetail.fields.cardholder'), value: record.cardholderName },
    {
      label: t('transactions.activityDetail.fields.statementName'),
      value: record.merchant === name ? undefined : record.merchant,
    },
    {
      label: t('transactions.activityDetail.fields.fees'),
      value: getCrossBorderFeeDescription(record, t),
      onInfoPress: showFeeDrawer,
    },
  ]);
  return { ...data, icon: getIconProps({ category: record.category, merchantLogoId: record.merchantLogo }) };
}

export function MerchantCardTransactionDetail({ data }: RecordProps<'ActivityMerchantCardTransaction'>) {
  const { splitPurchaseEligibility, loanType } = data;
  const fees = useIsVisible();
  const pill = useSplitEligibilityPill(splitPurchaseEligibility, loanType);
  const { button } = useSplitPurchase({
    ...toSplitPurchaseTransaction(data, getMerchantName(data)),
    promotionId: useSplitPurchasePromotionsOnActivities(data).promotionId,
    splitPurchaseEligibility,
    loanType,
  });

  return (
    <>
      <ActivityView activityData={{ ...useCardTransactionData(data, fees.show), pill }} buttons={[button]} />
      <TransactionFeeDrawer isVisible={fees.isVisible} onDismiss={fees.hide} />
    </>
  );
}

export function RefundCardTransactionDetail({ data }: RecordProps<'ActivityRefundCardTransaction'>) {
  const fees = useIsVisible();
  return (
    <>
      <ActivityView activityData={useCardTransactionData(data, fees.show)}>
        <RelatedActivityById activityId={data.relatedActivityId} />
      </ActivityView>
      <TransactionFeeDrawer isVisible={fees.isVisible} onDismiss={fees.hide} />
    </>
  );
}

export function CashWithdrawalDetail({
  data,
}: {
  data: ActivityOf<'ActivityLocalCashWithdrawal' | 'ActivityOverseasCashWithdrawal'>;
}) {
  const t = useTranslation();
  const name = getCashWithdrawalTitle(t, data.account);
  const hasFee = data.__typename === 'ActivityOverseasCashWithdrawal' && data.status !== ActivityStatus.Rejected;
  const tellsOfFee = useIsCustomerFeatureFlagEnabled('kiv_plus_cards') && hasFee;
  const { button } = useSplitPurchase({
    ...toSplitPurchaseTransaction(data, name, 'ATM'),
    splitPurchaseEligibility: data.splitPurchaseEligibility,
  });
  const activityData = useCardData(data, name, [
    { label: t('transactions.activityDetail.fields.location'), value: data.location },
    {
      label: t('transactions.activityDetail.fields.fees'),
      value: tellsOfFee && t('transactions.activityDetail.values.kivPlusFeeWaiver'),
    },
  ]);
  return <ActivityView activityData={activityData} buttons={[button]} />;
}

export function JetcoInterbankTransferDetail({ data }: RecordProps<'ActivityJetcoInterbankTransfer'>) {
  const t = useTranslation();
  const name = t('transactions.activityList.jetcoInterbankTransfer.title');
  const { button } = useSplitPurchase({
    ...toSplitPurchaseTransaction(data, name, 'PeerTransfer'),
    splitPurchaseEligibility: data.splitPurchaseEligibility,
  });
  const activityData = useCardData(data, name, [
    { label: t('payment.field.to'), value: data.counterPartyBankAccountNumber },
    { label: t('transactions.activityDetail.fields.location'), value: data.location },
  ]);
  return <ActivityView activityData={activityData} buttons={[button]} />;
}
