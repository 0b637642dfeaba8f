/*
 * Turns the raw dates of an order schedule into localised texts and into a yes or no for "is it
 * today". Both go through one helper, which answers with the caller's fallback when a date is
 * missing or invalid. The list of confirmation dates is built on top of it and demands a full
 * schedule first.
 */
import '#/domain/investments/texts';
import type { LocalizedDayjsFormat } from '#/components/calendar/dateFormats';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isToday, isValidDate } from '#/components/dates/comparisons';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { isFullOrderSchedule, type OrderScheduleKey, type PartialOrderSchedule } from '#/domain/funds/orderSchedule';
import '#/domain/funds/scheduleTexts';

/** `isSilent` keeps quiet about dates that are missing, as they are while a schedule loads. */
export function useOrderScheduleFormatter(
  schedule: PartialOrderSchedule | null | undefined,
  journey: Journey,
  isSilent = false,
) {
  const dates = useDayjsi18n();

  // Generic in its result, so the same rules serve a text and a boolean. The fallback has the type
  // that convert returns.
  function read<Value>(key: OrderScheduleKey, fallback: Value, convert: (date: string) => Value): Value {
    // No schedule at all gives the fallback without a warning, whether isSilent is set or not.
    if (!schedule) return fallback;
    const date = schedule[key];
    // convert sees valid dates only, so it needs no checks of its own.
    if (isValidDate(date)) return convert(date);
    // Silence affects the log alone; the fallback is returned either way.
    if (!isSilent) {
      Logger.warn(
        `Date ${key} from order schedule is not defined/valid`,
        { dateString: date, fallback },
        { squad: Squad.MF, journey },
      );
    }
    return fallback;
  }

  return {
    getLocalisedDate: (key: OrderScheduleKey, format: LocalizedDayjsFormat, fallback: string) =>
      read(key, fallback, (date) => dates.getLocalisedFormat(format, date)),
    // The caller chooses what an unreadable date counts as, since neither true nor false suits
    // every use.
    isOrderKeyToday: (key: OrderScheduleKey, fallback: boolean) => read(key, fallback, isToday),
  };
}

/** The three key dates of an order. Half a schedule shows none. */
export function useOrderConfirmationDateItems(schedule: PartialOrderSchedule | null | undefined): KeyValueItemType[] {
  // Both hooks run before the early return below, because React needs the same hooks in the same
  // order on every render.
  const t = useTranslation();
  const { getLocalisedDate } = useOrderScheduleFormatter(schedule, Journey.MF_PRODUCT_TRADE);
  if (!isFullOrderSchedule(schedule)) return [];

  // A date that fails the validity check shows the translated "unknown" text, and it is logged
  // because isSilent is not passed here.
  const dateOf = (key: OrderScheduleKey) => getLocalisedDate(key, 'dayMonthYear', t('investments.unknown'));
  return [
    {
      keyTitle: t('mutualFunds.order.confirmation.orderPlacement'),
      value: dateOf('placementTime'),
      labelTestID: 'lbl_order_placement_date',
    },
    {
      keyTitle: t('mutualFunds.order.confirmation.orderExecution'),
      value: dateOf('executionDate'),
      labelTestID: 'lbl_order_execution_date',
    },
    {
      keyTitle: t('mutualFunds.order.confirmation.estOrderSettlement'),
      value: dateOf('settlementDate'),
      labelTestID: 'lbl_order_settlement_date',
    },
  ];
}
