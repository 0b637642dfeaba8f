/*
 * Draws the rows for payments to and from others: ordinary payments, RTGS payments, bills, and
 * payment requests in both directions. The components differ mainly in what they put in the icon
 * and in the pill, and they leave the layout to RecordRow. Pills come from hooks that look at
 * split eligibility, a payment holiday or the status. The two request rows share one hook, which
 * differs between them only in the wording for a received payment.
 */
import '../records/texts';
import '../statuses/activityStatusTexts';
import { IconInitials } from '#/components/initials/IconInitials';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { StackedIconsContainer } from '#/designKit/iconSizes/StackedIconsContainer';
import { PillType } from '#/designKit/pill/Pill';
import type { RecordProps } from '../records/ActivityRecord';
import { getIsFailed } from '../records/activityAmounts';
import type { RowPill } from '../records/eligibility';
import { useGetBillPaymentTransactionListItemRightProps, useSplitEligibilityPill } from '../records/eligibility';
import { useBillPaymentPaymentHolidayActivities } from '../records/enrichment';
import type { ActivityCommonFragment, OutgoingRequestFragment } from '../records/kinds.generated';
import { STANDARD_FILTER_ACTIONABLE_STATUSES } from '../records/statusFilters';
import type { PaymentRecord } from '../records/titles';
import {
  getCounterPartyName,
  getRequesteesTitle,
  useBillMerchantName,
  usePaymentTransactionTitle,
} from '../records/titles';
import { getActivityStatusText } from '../statuses/activityStatuses';
import { ActivityIcon } from './ActivityIcon';
import type { RightProps } from './ActivityListItemRightComponent';
import { RecordRow } from './RecordRow';

/** People have initials; a salary or the rent goes by its category. */
export function PaymentTransactionListItem({ data }: { data: PaymentRecord }) {
  const title = usePaymentTransactionTitle(data);
  const isKiv = data.__typename === 'ActivityInternalPaymentTransaction';
  const initials = <IconInitials name={getCounterPartyName(data)} isKiv={isKiv} />;
  // Only the PeerTransfer category passes initials. With undefined, the choice of icon is left to
  // RecordRow.
  const icon = data.category === 'PeerTransfer' ? initials : undefined;
  const pill = useSplitEligibilityPill(data.splitPurchaseEligibility);
  return <RecordRow data={data} title={title} icon={icon} rightProps={{ pill }} />;
}

/**
 * Gives a pill only to a payment that is pending, processing or failed. Any other status gives
 * undefined, which callers must expect.
 */
export function useGetRtgsPaymentPillProps(status: ActivityStatus): RowPill | undefined {
  const t = useTranslation();
  const isUnderWay = status === ActivityStatus.Pending || status === ActivityStatus.Processing;
  // Past this line the status is either under way or failed, so the single test on isUnderWay
  // below is enough to choose the pill's type.
  if (!isUnderWay && !getIsFailed(status)) return undefined;
  return { text: t(getActivityStatusText(status)), type: isUnderWay ? PillType.PROGRESS : PillType.FAILED };
}

export function RtgsPaymentTransactionListItem({ data }: RecordProps<'ActivityRtgsPaymentTransaction'>) {
  const pill = useGetRtgsPaymentPillProps(data.status);
  // With a pill, the status is cleared, because the pill already says it in words. Without one, no
  // right-hand props are passed and the record's own status isn't overridden.
  return (
    <RecordRow
      data={data}
      icon={<IconInitials name={data.counterPartyName} />}
      title={data.counterPartyName}
      rightProps={pill && { pill, status: undefined }}
    />
  );
}

export function BillPaymentTransactionListItem({ data }: RecordProps<'ActivityBillPaymentTransaction'>) {
  const { pill } = useGetBillPaymentTransactionListItemRightProps(data);
  // A payment holiday's pill wins over the bill's usual one. The usual pill is used only when the
  // holiday gives null or undefined.
  const holiday = useBillPaymentPaymentHolidayActivities(data);
  return (
    <RecordRow
      data={data}
      icon={<ActivityIcon categoryId={data.category} merchantLogoId={data.merchantLogo} />}
      title={useBillMerchantName(data)}
      rightProps={{ pill: holiday.pill ?? pill }}
    />
  );
}

/** A request moves no money, so its amount has no sign and it always tells where it stands. */
function useRequestProps({ amount, status }: ActivityCommonFragment, paidKey: TextKey): RightProps {
  const t = useTranslation();
  // Received is the one status worded by who is looking: whoever was asked reads Paid, and whoever
  // asked reads Received. The other statuses use the shared table.
  const text = t(status === ActivityStatus.Received ? paidKey : getActivityStatusText(status));
  // An open request tells its status in a pill and a closed one in the plain status text, so
  // exactly one of the two is set and the words don't appear twice.
  const isOpen = STANDARD_FILTER_ACTIONABLE_STATUSES.includes(status);
  return {
    amount,
    showAmountSign: 'never',
    showAmountColor: false,
    status: isOpen ? undefined : text,
    pill: isOpen ? { text, type: PillType.PROGRESS } : undefined,
  };
}

/**
 * Names the person who asks. The initials are marked isKiv when the record holds a customer id for
 * that person, whereas the payment row above decides this by the type of record.
 */
export function IncomingPaymentRequestListItem({ data }: RecordProps<'ActivityIncomingPaymentRequestItem'>) {
  const t = useTranslation();
  const name = data.counterPartyDisplayName;
  return (
    <RecordRow
      data={data}
      icon={<IconInitials name={name} isKiv={Boolean(data.counterPartyCustomerId)} />}
      title={t('transactions.activityList.request.from', { name })}
      rightProps={useRequestProps(data, 'transactions.activityStatus.paid')}
    />
  );
}

/**
 * The ids serve as React keys, so they must be unique within one request. The list row leaves out
 * the size, which then reaches the container as undefined.
 */
export function RequesteeIcons({ requestees, size }: Pick<OutgoingRequestFragment, 'requestees'> & { size?: 'LG' }) {
  return (
    <StackedIconsContainer size={size}>
      {requestees.map(({ id, name }) => (
        <IconInitials key={id} name={name} withWhiteBorder />
      ))}
    </StackedIconsContainer>
  );
}

/**
 * Has the same shape as the incoming row, but one request can go to several people, so the icon is
 * a stack and the title is built from the whole list of requestees.
 */
export function OutgoingPaymentRequestListItem({ data }: RecordProps<'ActivityOutgoingPaymentRequestGroup'>) {
  const t = useTranslation();
  return (
    <RecordRow
      data={data}
      icon={<RequesteeIcons requestees={data.requestees} />}
      title={t('transactions.activityList.request.to', { name: getRequesteesTitle(t, data.requestees) })}
      rightProps={useRequestProps(data, 'transactions.activityStatus.received')}
    />
  );
}
