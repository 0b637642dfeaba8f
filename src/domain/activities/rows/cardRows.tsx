/*
 * Builds the rows for card purchases, refunds, cash withdrawals and interbank transfers. Purchases
 * and refunds share MerchantRow, while the other two go straight to RecordRow. Apart from refunds,
 * the rows carry a pill derived from the record's split purchase eligibility. A purchase that is
 * both eligible and promoted also gets a SplitPurchaseInsightBox beneath its row.
 */
import '../records/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { toSplitPurchaseTransaction } from '../detail/useSplitPurchase';
import type { ActivityOf, RecordProps } from '../records/ActivityRecord';
import { getCategoryLabel } from '../records/activityCategories';
import { isSplitPurchaseEligible, useSplitEligibilityPill } from '../records/eligibility';
import { useSplitPurchasePromotionsOnActivities } from '../records/enrichment';
import { getCashWithdrawalTitle, getMerchantName } from '../records/titles';
import { ActivityIcon } from './ActivityIcon';
import type { RightProps } from './ActivityListItemRightComponent';
import { RecordRow } from './RecordRow';
import { SplitPurchaseInsightBox } from './SplitPurchaseInsightBox';

export function MerchantCardTransactionListItem({ data }: RecordProps<'ActivityMerchantCardTransaction'>) {
  const pill = useSplitEligibilityPill(data.splitPurchaseEligibility, data.loanType);
  const { promotionTitle, promotionId } = useSplitPurchasePromotionsOnActivities(data);
  // Only a promoted purchase gets the callout: under every purchase it would drown the list.
  const isPromoted = isSplitPurchaseEligible(data.splitPurchaseEligibility) && promotionTitle !== undefined;
  // The fragment makes row and callout siblings, so the callout can use its negative top margin to
  // move up under the row. The promotion's title serves as the callout's text, and its id travels
  // on to the split purchase route.
  return (
    <>
      <MerchantRow data={data} rightProps={{ pill }} />
      {isPromoted && (
        <SplitPurchaseInsightBox
          {...toSplitPurchaseTransaction(data, getMerchantName(data))}
          insightText={promotionTitle}
          promotionId={promotionId}
        />
      )}
    </>
  );
}

/**
 * With no rightProps, a refund shows just the amount and status that RecordRow derives from the
 * record.
 */
export function RefundCardTransactionListItem({ data }: RecordProps<'ActivityRefundCardTransaction'>) {
  return <MerchantRow data={data} />;
}

/**
 * Typed as a union, so MerchantRow can read just the fields that purchases and refunds have in
 * common.
 */
type MerchantRowProps = RecordProps<'ActivityMerchantCardTransaction' | 'ActivityRefundCardTransaction'> & {
  rightProps?: RightProps;
};

/**
 * The title uses `||` and not `??`, so an empty merchant name also falls back to the category
 * label and the row doesn't end up untitled.
 */
function MerchantRow({ data, rightProps }: MerchantRowProps) {
  const t = useTranslation();
  return (
    <RecordRow
      data={data}
      icon={<ActivityIcon categoryId={data.category} merchantLogoId={data.merchantLogo} />}
      title={getMerchantName(data) || getCategoryLabel(t, data.category)}
      rightProps={rightProps}
    />
  );
}

/**
 * Local and overseas withdrawals share this row, the title coming from the account in both cases.
 */
export function CashWithdrawalListItem({
  data,
}: {
  data: ActivityOf<'ActivityLocalCashWithdrawal' | 'ActivityOverseasCashWithdrawal'>;
}) {
  const t = useTranslation();
  // No loan type is passed here, unlike for a merchant purchase.
  const pill = useSplitEligibilityPill(data.splitPurchaseEligibility);
  return <RecordRow data={data} title={getCashWithdrawalTitle(t, data.account)} rightProps={{ pill }} />;
}

export function JetcoInterbankTransferListItem({ data }: RecordProps<'ActivityJetcoInterbankTransfer'>) {
  const t = useTranslation();
  const pill = useSplitEligibilityPill(data.splitPurchaseEligibility);
  return (
    <RecordRow data={data} title={t('transactions.activityList.jetcoInterbankTransfer.title')} rightProps={{ pill }} />
  );
}
