import '../result/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyToCurrency } from '#/components/cornerIcon/CurrencyToCurrency';
import { IconWithSubIcon } from '#/components/cornerIcon/IconWithSubIcon';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { useSideAccount } from '#/domain/fx/pickers/useSideAccount';
import type { RecurringOrderDetailsFragment } from '#/domain/fx/recurringOrders/recurringOrders.generated';
import {
  useCancelRecurringOrderMutation,
  useGetRecurringOrderQuery,
} from '#/domain/fx/recurringOrders/recurringOrders.generated';
import { FactList } from '../exchange/FactList';
import { CancellationModal, CancellationReceivedModal } from './cancellationModals';
import { ExecutionList } from './ExecutionList';
import { RecurringOrderFacts } from './RecurringOrderFacts';
import { useOrderTexts } from './useOrderTexts';

export function ForeignExchangeRecurringOrderDetailScreen({
  route,
}: ScreenProps<'ForeignExchangeRecurringOrderDetail'>) {
  const { id } = route.params;
  const { data, previousData, loading, refetch } = useGetRecurringOrderQuery({
    variables: { orderId: id },
    fetchPolicy: 'cache-and-network',
  });
  // Reading the order again after a cancellation must not take the page and its sheets away.
  const order = (data ?? previousData)?.recurringFXOrder;

  if (order?.id === id) return <ForeignExchangeRecurringOrderDetailComponent orderDetails={order} />;
  return loading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}

function ForeignExchangeRecurringOrderDetailComponent({
  orderDetails: order,
}: {
  orderDetails: RecurringOrderDetailsFragment;
}) {
  const { status, buyCurrency, sellCurrency, fromAccountId, toAccountId, nextExecutionDate, executions } = order;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const orderTexts = useOrderTexts(order);
  const { orderFrequency, frequencyType, orderExpiry } = orderTexts;
  const from = useSideAccount({ id: fromAccountId, currency: sellCurrency });
  const to = useSideAccount({ id: toAccountId, currency: buyCurrency });
  const cancellation = useIsVisible();
  const received = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [cancel, { loading: isCancelling }] = useCancelRecurringOrderMutation();
  const isOpen = status === RecurringFxOrderStatus.Open;

  async function onCancelOrder() {
    const answer = await repeatIfUnanswered(() => cancel({ variables: { orderId: order.id } })).catch(() => undefined);
    cancellation.hide();
    if (answer?.data?.cancelRecurringOrder) received.show();
    else
      openErrorAlert({
        title: t('accounts.fx.recurringOrder.cancelOrder.error.title'),
        description: t('accounts.fx.recurringOrder.cancelOrder.error.description'),
      });
    invalidateCacheAndRefetchQueries(['recurringFXOrders', 'recurringFXOrder']);
  }

  const cards = (
    <View style={styles.cards}>
      <ListingCard title={t('accounts.fx.recurringOrder.detail.title')}>
        <View style={styles.facts}>
          <RecurringOrderFacts
            {...orderTexts}
            orderExpiry={status === RecurringFxOrderStatus.Cancelled ? '' : orderExpiry}
          />
          <FactList
            facts={[
              [
                t('accounts.fx.recurringOrder.detail.fields.next'),
                nextExecutionDate && dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(nextExecutionDate)),
              ],
              [t('accounts.fx.result.from'), from.name],
              [t('accounts.fx.result.to'), to.name],
            ]}
          />
        </View>
      </ListingCard>
      {isOpen && (
        <Button type="secondary" label={t('accounts.fx.recurringOrder.cancelOrder')} onPress={cancellation.show} />
      )}
      {executions.length > 0 && (
        <ListingCard title={t('accounts.fx.recurringOrder.detail.executions')}>
          <ExecutionList
            {...{
              executions,
              fromAccountId,
              toAccountId,
              buyCurrency,
              sellCurrency,
              orderFrequency,
              frequencyType,
              orderExpiry,
            }}
          />
        </ListingCard>
      )}
    </View>
  );

  return (
    <>
      <IconCardScrollPage
        isInset
        icon={{ iconComponent: <HeaderIcon /> }}
        topNavBar={{ leftComponent: BackButtonProps, centerComponent: t('accounts.fx.recurringOrder') }}
        bottomContent={cards}
      >
        <View style={styles.overview}>
          <CurrencyToCurrency fromCurrency={sellCurrency} toCurrency={buyCurrency} />
          <Text type="H2BoldBlack" textAlign="center" hasTabularFigures>
            {orderTexts.buySellCurrencyAmount}
          </Text>
          <Pill
            type={isOpen ? PillType.POSITIVE : PillType.FREQUENCY}
            text={t(`accounts.fx.recurringOrder.status.${status}`)}
            containerStyle={styles.pill}
          />
        </View>
      </IconCardScrollPage>
      <CancellationModal
        {...orderTexts}
        isVisible={cancellation.isVisible}
        isLoading={isCancelling}
        onConfirm={onCancelOrder}
        onClose={cancellation.hide}
      />
      <CancellationReceivedModal isVisible={received.isVisible} onClose={received.hide} />
      {errorAlert}
    </>
  );
}

function HeaderIcon() {
  return (
    <IconWithSubIcon
      horizontalOffset={20}
      icon={
        <GradientCircleIcon
          iconName="recurringPayment"
          iconColor={Colors.Primary.white}
          iconSize={42}
          circleSize={72}
          backgroundGradient="S4BlueGreen"
          gradientDirection="topLeftToBottomRight"
        />
      }
      subIcon={
        <CircleView size={26} backgroundColor={Colors.Primary.black}>
          <Icon name="recurring" size={18} color={Colors.Primary.white} />
        </CircleView>
      }
    />
  );
}

const styles = StyleSheet.create({
  overview: { alignItems: 'center', gap: Spacings.S, padding: Spacings.M },
  pill: { alignSelf: 'center' },
  cards: { gap: Spacings.L, padding: Spacings.M },
  facts: { paddingHorizontal: Spacings.M, paddingVertical: Spacings.S },
});
