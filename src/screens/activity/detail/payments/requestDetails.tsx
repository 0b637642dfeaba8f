import '#/domain/activities/statuses/transferStatusTexts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatActivityDetailDate } from '#/components/dates/screenFormatters';
import { ApproveRequestSteps } from '#/domain/payments/requests/approveRequestFlow';
import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import '#/domain/activities/statuses/activityStatusTexts';
import { IconInitials } from '#/components/initials/IconInitials';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityButton, ActivityData } from '#/domain/activities/detail/ActivityData';
import { getUnsignedAmount, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import type { ActivityOf, RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getIsFailed } from '#/domain/activities/records/activityAmounts';
import { getRequesteesTitle } from '#/domain/activities/records/titles';
import { ActivityListItemView } from '#/domain/activities/rows/ActivityListItemView';
import { RequesteeIcons } from '#/domain/activities/rows/paymentRows';
import { getActivityStatusText } from '#/domain/activities/statuses/activityStatuses';
import {
  getIncomingPaymentRequestStatusDescription,
  getOutgoingPaymentRequestStatusDescription,
} from '#/domain/activities/statuses/transferStatuses';
import { getPersonIcon } from './paymentDetails';
import { useCloseRequestButton } from './useCloseRequestButton';

type PaymentRequest = ActivityOf<'ActivityIncomingPaymentRequestItem' | 'ActivityOutgoingPaymentRequestGroup'>;

const isOpen = (status: ActivityStatus) => status === ActivityStatus.ToBePaid || status === ActivityStatus.Requested;

function useRequestData(record: PaymentRequest) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { message, expiresAt, status } = record;
  const isIncoming = record.__typename === 'ActivityIncomingPaymentRequestItem';
  return {
    ...useCommonActivityData(record),
    amountComponentProps: getUnsignedAmount(record),
    infoRows: [
      [
        { label: t(`transactions.activityDetail.fields.${isIncoming ? 'theirMessage' : 'message'}`), value: message },
        {
          label: t('transactions.activityDetail.fields.expires'),
          value: isOpen(status) && expiresAt && formatActivityDetailDate(expiresAt, dates),
        },
      ],
    ],
  };
}

export function IncomingPaymentRequestDetail({ data }: RecordProps<'ActivityIncomingPaymentRequestItem'>) {
  const t = useTranslation();
  const { status, counterPartyDisplayName: name } = data;
  const common = useRequestData(data);
  const activityData: ActivityData = {
    ...common,
    headerTitle: t('transactions.activityList.request.from', { name }),
    icon: getPersonIcon(<IconInitials size="LG" name={name} isKiv={Boolean(data.counterPartyCustomerId)} />),
    statusTitle: status === ActivityStatus.Received ? t('transactions.activityStatus.paid') : common.statusTitle,
    statusDescription: t(getIncomingPaymentRequestStatusDescription(status)),
  };
  const decline = useCloseRequestButton('decline', data.paymentRequestItemId);
  const receivedRequest = {
    requestId: data.paymentRequestItemId,
    requesterName: name,
    requesterId: data.counterPartyCustomerId ?? undefined,
    amount: data.amount,
    currency: data.currencyCode,
    description: data.message ?? '',
  };
  const pay: ActivityButton = {
    label: t('transactions.activityDetail.cta.payRequest'),
    icon: 'bankTransfer',
    onPress: () =>
      NavigationService.navigateWithParams(Routes.ApproveRequestFlow, {
        syncStep: ApproveRequestSteps.CHOOSE_PAYMENT_ACCOUNT,
        syncData: [
          {
            key: 'receivedRequest',
            value: receivedRequest,
          },
        ],
      }),
  };
  return (
    <ActivityView activityData={activityData} buttons={status === ActivityStatus.ToBePaid ? [pay, decline.button] : []}>
      {decline.popups}
    </ActivityView>
  );
}

export function OutgoingPaymentRequestGroupDetail({ data }: RecordProps<'ActivityOutgoingPaymentRequestGroup'>) {
  const t = useTranslation();
  const { requestees, currencyCode } = data;
  const cancel = useCloseRequestButton('cancel', data.paymentRequestId);
  const isPartlyPaid =
    data.status === ActivityStatus.Received && requestees.some(({ status }) => status !== ActivityStatus.Received);
  const asSent = (status: ActivityStatus) => (isOpen(status) ? ActivityStatus.Requested : status);
  const activityData: ActivityData = {
    ...useRequestData(data),
    headerTitle: t('transactions.activityList.request.to', { name: getRequesteesTitle(t, requestees) }),
    icon: getPersonIcon(<RequesteeIcons size="LG" requestees={requestees} />),
    statusTitle: t(getActivityStatusText(asSent(data.status))),
    statusDescription: t(
      isPartlyPaid
        ? 'transactions.activityDetail.values.paymentRequestStatus.outgoing.partlyReceived'
        : getOutgoingPaymentRequestStatusDescription(asSent(data.status)),
    ),
  };

  return (
    <ActivityView activityData={activityData} buttons={isOpen(data.status) ? [cancel.button] : []}>
      {cancel.popups}
      <ListingCard title={t('transactions.activityDetail.fields.requestees')}>
        <ActivityListContext value={{ isPressDisabled: true, isInDetailScreen: true, isInCard: true }}>
          <DividedRows>
            {requestees.map(({ id, name, isKiv, amount, status }) => (
              <ActivityListItemView
                key={id}
                id={id}
                icon={<IconInitials name={name} isKiv={isKiv} />}
                title={name}
                timeInfo={t(getActivityStatusText(asSent(status)))}
                rightProps={{
                  amount,
                  currency: currencyCode,
                  showAmountSign: 'never',
                  showAmountColor: status === ActivityStatus.Received,
                  isDisabled: getIsFailed(status),
                }}
              />
            ))}
          </DividedRows>
        </ActivityListContext>
      </ListingCard>
    </ActivityView>
  );
}
