/*
 * Shows when an order for the fund is placed, executed and settled. A hook turns the schedule into
 * three items of finished text, and a presentational module draws them or, in their place, a
 * skeleton or an error block. FundOrderScheduleModule joins the two for the product page, taking
 * currency and fee from the product and dates from the schedule. Hook and presentational module
 * are exported separately, so the items can be used or supplied without the product.
 */
import '#/domain/investments/texts';
import '#/domain/funds/scheduleTexts';
import { StyleSheet, View } from 'react-native';
import type { LocalizedDayjsFormat } from '#/components/calendar/dateFormats';
import { Journey } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatAmount } from '#/domain/funds/fundFigures';
import { isFullOrderSchedule, type OrderScheduleKey, type PartialOrderSchedule } from '#/domain/funds/orderSchedule';
import type { FundProductDetailsFragment } from '../../common/fundProduct.generated';
import { useOrderScheduleFormatter } from '../../common/schedule';
import { screenStyles } from '../screenStyles';

/**
 * The title is also the React key of its row, so titles within one list must differ.
 */
type OrderScheduleItem = { title: string; rightLabel: string; description?: string; isCompleted: boolean };

type ScheduleOptions = {
  skip?: boolean;
  /** Shows nothing of a schedule that lacks a date. */
  skipForPartialSchedule?: boolean;
  currency?: string;
  subscriptionFee?: number;
  orderSchedule: PartialOrderSchedule | null | undefined;
  isLoading: boolean;
};

/**
 * Returns the items in the order placement, execution, settlement, or an empty array when there is
 * nothing to show. With skipForPartialSchedule unset, an incomplete schedule still gives all three
 * items, and a missing date reads as unknown.
 */
export function useFundOrderSchedule(options: ScheduleOptions): OrderScheduleItem[] {
  const { skip, skipForPartialSchedule, currency = '', subscriptionFee, orderSchedule, isLoading } = options;
  const t = useTranslation();
  // Must stay above the early return, since React needs the same hooks to run in every render,
  // whether or not the schedule is skipped.
  const { getLocalisedDate } = useOrderScheduleFormatter(orderSchedule, Journey.MF_PRODUCT_DETAIL, isLoading);
  if (skip || (skipForPartialSchedule && !isFullOrderSchedule(orderSchedule))) return [];

  // Supplies the translated word for unknown as the fallback, so every item treats a missing date
  // alike.
  const dateOf = (key: OrderScheduleKey, format: LocalizedDayjsFormat) =>
    getLocalisedDate(key, format, t('investments.unknown'));
  // The fee is mentioned under execution only when it is neither missing nor 0: a fee of 25 adds a
  // description with the formatted amount and the currency, while a fee of 0 adds none.
  return [
    {
      title: t('mutualFunds.trade.rule.order.placement.title'),
      rightLabel: t('mutualFunds.product.details.tradingRules.placement.cutOff', {
        date: dateOf('placementTime', 'timeDayMonth'),
      }),
      isCompleted: true,
    },
    {
      title: t('mutualFunds.trade.rule.order.execution.title'),
      rightLabel: dateOf('executionDate', 'dayMonth'),
      description: subscriptionFee
        ? t('mutualFunds.product.details.tradingRules.execution.description', {
            amount: formatAmount(subscriptionFee),
            currency,
          })
        : undefined,
      isCompleted: true,
    },
    {
      title: t('mutualFunds.trade.rule.order.settlement.title'),
      rightLabel: dateOf('settlementDate', 'dayMonth'),
      isCompleted: true,
    },
  ];
}

type Props = {
  productDetails: FundProductDetailsFragment | undefined;
  isLoadingProductDetails: boolean;
  orderSchedule: PartialOrderSchedule | null | undefined;
  hasOrderScheduleError: boolean;
  isLoadingOrderSchedule: boolean;
  refetchOrderSchedule: () => unknown;
};

/**
 * Product and schedule load separately, and the skeleton stays until both are done. Without it, a
 * schedule that arrives first would show an empty card, because the items are skipped while there
 * is no product. The error and the retry concern the schedule alone.
 */
export function FundOrderScheduleModule({
  productDetails,
  isLoadingProductDetails,
  orderSchedule,
  hasOrderScheduleError,
  isLoadingOrderSchedule,
  refetchOrderSchedule,
}: Props) {
  const isLoading = isLoadingProductDetails || isLoadingOrderSchedule;
  const items = useFundOrderSchedule({
    orderSchedule,
    isLoading,
    skip: !productDetails,
    currency: productDetails?.currency,
    subscriptionFee: productDetails?.subscriptionFee,
  });
  return (
    <OrderScheduleModule
      isLoading={isLoading}
      hasError={hasOrderScheduleError}
      onRefetch={refetchOrderSchedule}
      items={items}
    />
  );
}

type ModuleProps = {
  isLoading: boolean;
  hasError: boolean;
  onRefetch: () => unknown;
  items: readonly OrderScheduleItem[];
};

/**
 * One placeholder for each of the three items, so the card keeps about the same number of rows
 * once the dates arrive.
 */
const LOADING_ROWS = [0, 1, 2];

export function OrderScheduleModule({ isLoading, hasError, onRefetch, items }: ModuleProps) {
  const t = useTranslation();

  // The order of the checks matters: loading hides an earlier error, so the skeleton replaces the
  // error block as soon as a retry sets isLoading. An empty list leaves the card with only its
  // title.
  function renderBody() {
    if (isLoading) {
      return LOADING_ROWS.map((row) => (
        <View key={row} style={[screenStyles.row, styles.placeholder]}>
          <RectangleLoadingSkeleton width={110} height={12} borderRadius="m" />
          <RectangleLoadingSkeleton width={90} height={12} borderRadius="m" />
        </View>
      ));
    }
    if (hasError) return <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={onRefetch} />;
    return (
      <View style={styles.rows}>
        {items.map(({ title, rightLabel, description }) => (
          <View key={title}>
            <View style={screenStyles.row}>
              <Text type="Label1LightGrey700">{title}</Text>
              <View style={styles.right}>
                <Text type="Label1MediumBlack" textAlign="right">
                  {rightLabel}
                </Text>
              </View>
            </View>
            {description ? (
              <Text type="Label2LightGrey700" mt="XS">
                {description}
              </Text>
            ) : null}
          </View>
        ))}
      </View>
    );
  }

  return (
    <Module
      headerTitle={t('mutualFunds.product.details.tradingRules.title')}
      moduleContainerStyle={screenStyles.module}
    >
      {renderBody()}
    </Module>
  );
}

const styles = StyleSheet.create({
  placeholder: { marginBottom: Spacings.M },
  rows: { gap: Spacings.M },
  right: { maxWidth: '60%' },
});
