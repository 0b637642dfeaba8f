import { ApproveRequestSteps } from '#/store/payments/approveRequestFlow';
import '../texts';
import '#/screens/activity/records/texts';
import '#/screens/activity/statuses/activityStatusTexts';
import { formatActivityDetailDate } from '#/components/dates/screenFormatters';
import { IconInitials } from '#/components/initials/IconInitials';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import type { ActivityButton, ActivityData } from '#/screens/activity/detail/view/ActivityData';
import { getUnsignedAmount, useCommonActivityData } from '#/screens/activity/detail/view/ActivityData';
import { ActivityView } from '#/screens/activity/detail/view/ActivityView';
import { ActivityListContext } from '#/screens/activity/list/ActivityListContext';
import type { ActivityOf, RecordProps } from '#/screens/activity/records/ActivityRecord';
import { getIsFailed } from '#/screens/activity/records/activityAmounts';
import { getRequesteesTitle } from '#/screens/activity/records/titles';
import { ActivityListItemView } from '#/screens/activity/rows/ActivityListItemView';
import { RequesteeIcons } from '#/screens/activity/rows/paymentRows';
import { getActivityStatusText } from '#/screens/activity/statuses/activityStatuses';
import {
  getIncomingPaymentRequestStatusDescription,
  getOutgoingPaymentRequestStatusDescription,
} from '#/screens/activity/statuses/transferStatuses';
import { useCloseRequestButton } from '#/screens/payments/requests/useCloseRequestButton';
import { getPersonIcon } from './paymentDetails';

type PaymentRequest = ActivityOf<'ActivityIncomingPaymentRequestItem' | 'ActivityOutgoingPaymentRequestGroup'>;

const isOpen = (status: ActivityStatus) => status === ActivityStatus.ToBePaid || status === ActivityStatus.Requested;

function useRequestData(record: PaymentRequest) {
  const t = useTranslation();
  const { message, expiresAt, status } = record;
  return {
    ...useCommonActivityData(record),
    amountComponentProps: getUnsignedAmount(record),
    infoRows: [
      [
        { label: t('transactions.activityDetail.fields.message'), value: message },
        {
          label: t('transactions.activityDetail.fields.expires'),
          value: isOpen(status) && expiresAt && formatActivityDetailDate(expiresAt),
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
  const asSent = (status: ActivityStatus) => (isOpen(status) ? ActivityStatus.Requested : status);
  const activityData: ActivityData = {
    ...useRequestData(data),
    headerTitle: t('transactions.activityList.request.to', { name: getRequesteesTitle(t, requestees) }),
    icon: getPersonIcon(<RequesteeIcons size="LG" requestees={requestees} />),
    statusTitle: t(getActivityStatusText(asSent(data.status))),
    statusDescription: t(getOutgoingPaymentRequestStatusDescription(asSent(data.status))),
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
