import type { TransferRecord } from './payeeOfTransfer';
import { TransferView } from './TransferView';
import '#/domain/activities/detail/texts';
import type { ReactElement } from 'react';
import type { IconCardProps } from '#/components/iconCardPage/IconCard';
import { IconInitials } from '#/components/initials/IconInitials';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { ActivityData } from '#/domain/activities/detail/ActivityData';
import { getIconProps, translateIfAny, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useOwnAccountNumberQuery } from '#/domain/activities/detail/activityDetail.generated';
import { getReferenceRow, getTransferInfoRow, useAccountRow } from '#/domain/activities/detail/infoRows';
import {
  getBillPaymentStatusDescription,
  getBillPaymentTransactionStatusText,
} from '#/domain/activities/detail/statusDescriptions';
import {
  toSplitPurchaseTransaction,
  useSplitPurchase,
  useSplitPurchaseLocEligibility,
} from '#/domain/activities/detail/useSplitPurchase';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { useInvestmentOrAccountName } from '#/domain/activities/records/accountNames';
import {
  useGetBillPaymentTransactionListItemRightProps,
  useSplitEligibilityPill,
} from '#/domain/activities/records/eligibility';
import { useBillPaymentPaymentHolidayActivities } from '#/domain/activities/records/enrichment';
import type { PaymentRecord } from '#/domain/activities/records/titles';
import { isLaisee, useBillMerchantName, usePaymentTransactionTitle } from '#/domain/activities/records/titles';
import { getPeerTransferStatusDescription } from '#/domain/activities/statuses/transferStatuses';
import { DEFAULT_LAISEE_COVER_ID } from '#/domain/payments/laisee/laiseeCovers';
import { RelatedActivityById } from '../ActivityRelatedActivity';
import { LaiseeFooter } from '../laisee/LaiseeFooter';
import { LaiseeHeader } from '../laisee/LaiseeHeader';

export const getPersonIcon = (iconComponent: ReactElement): IconCardProps => ({
  iconComponent,
  backgroundColor: Colors.Primary.white,
});

function useTransferData(record: TransferRecord, headerTitle: string, method?: 'kiv' | 'fps' | 'rtgs'): ActivityData {
  const t = useTranslation();
  const common = useCommonActivityData(record);
  const accountName = useInvestmentOrAccountName(record.currencyCode, record.account);
  const ownAccount = useOwnAccountNumberQuery();
  const mainAccount = ownAccount.data?.customer.mainAccount ?? (ownAccount.loading ? undefined : null);
  const isReceived = record.status === ActivityStatus.Received;
  const initials = <IconInitials size="LG" name={record.counterPartyDisplayName} isKiv={method === 'kiv'} />;

  return {
    ...common,
    headerTitle,
    icon: record.category === 'PeerTransfer' ? getPersonIcon(initials) : common.icon,
    statusDescription: translateIfAny(
      t,
      getPeerTransferStatusDescription(isReceived ? ActivityStatus.Completed : record.status),
    ),
    infoRows: [
      getTransferInfoRow({ ...record, t, accountName, mainAccount }),
      [
        {
          label: t('transactions.activityDetail.fields.method'),
          value: method && t(`transactions.activityDetail.values.method.${method}`),
        },
        getReferenceRow(t, record.referenceNumber),
      ],
    ],
  };
}

function PaymentDetail({ data, method }: { data: PaymentRecord; method?: 'kiv' | 'fps' }) {
  const { splitPurchaseEligibility } = data;
  const title = usePaymentTransactionTitle(data);
  const activityData = {
    ...useTransferData(data, title, method),
    pill: useSplitEligibilityPill(splitPurchaseEligibility),
  };
  const { button } = useSplitPurchase({ ...toSplitPurchaseTransaction(data, title), splitPurchaseEligibility });
  const laisee = isLaisee(data) && {
    infoHeader: <LaiseeHeader image={data.laisee?.coverId ?? DEFAULT_LAISEE_COVER_ID} />,
    infoFooter: <LaiseeFooter activityId={data.id} />,
  };
  return <TransferView data={data} activityData={{ ...activityData, ...laisee }} splitButton={button} />;
}

export function InternalPaymentTransactionDetail({ data }: RecordProps<'ActivityInternalPaymentTransaction'>) {
  return <PaymentDetail data={data} method="kiv" />;
}

export function FpsPaymentTransactionDetail({ data }: RecordProps<'ActivityFpsPaymentTransaction'>) {
  // The bank sends payments by UnionPay code under this kind too, without the address that FPS would need.
  const isByUnionPay =
    data.category === 'MerchantPayment' && !data.counterPartyIdentifier && !data.counterPartyBankAccountNumber;
  return <PaymentDetail data={data} method={isByUnionPay ? undefined : 'fps'} />;
}

export function RtgsPaymentTransactionDetail({ data }: RecordProps<'ActivityRtgsPaymentTransaction'>) {
  return (
    <TransferView data={data} activityData={useTransferData(data, data.counterPartyName, 'rtgs')}>
      <RelatedActivityById activityId={data.relatedActivityId} />
    </TransferView>
  );
}

export function BillPaymentTransactionDetail({ data }: RecordProps<'ActivityBillPaymentTransaction'>) {
  const t = useTranslation();
  const { status, loanType, locEligibility, category, merchantLogo } = data;
  const name = useBillMerchantName(data);
  const { pill } = useGetBillPaymentTransactionListItemRightProps(data);
  const { button } = useSplitPurchaseLocEligibility({ ...toSplitPurchaseTransaction(data, name), locEligibility });
  const activityData: ActivityData = {
    ...useCommonActivityData(data),
    headerTitle: name,
    icon: getIconProps({ category, merchantLogoId: merchantLogo }),
    pill: useBillPaymentPaymentHolidayActivities(data).pill ?? pill,
    statusTitle: t(getBillPaymentTransactionStatusText(status, loanType, locEligibility)),
    statusDescription: translateIfAny(t, getBillPaymentStatusDescription(status, loanType, locEligibility)),
    infoRows: [
      [useAccountRow(data), { label: t('transactions.activityDetail.fields.billAccount'), value: data.billAccount }],
      [getReferenceRow(t, data.referenceNumber)],
    ],
  };
  return <ActivityView activityData={activityData} buttons={[button]} />;
}
