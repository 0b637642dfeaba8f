/*
 * Works out how long a limit order stands: the choice between a day and a date, the date itself,
 * and the trading days to pick from. The choice is stored in the `entry` passed in, and this hook
 * only reads it, fills in a default date and hands the setters on.
 */
import '#/domain/investments/texts';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import {
  type InvestmentExchangeCountryCode,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTradingCalendarDays } from '../../common/tradingDates/useTradingCalendarDays';
import type { EditModeParams } from './EditModeParams';
import type { EnteredOrder } from './useEnteredOrder';

type Options = {
  exchangeCountryCode: InvestmentExchangeCountryCode;
  editModeParams?: EditModeParams;
  entry: Pick<EnteredOrder, 'orderType' | 'term' | 'setTerm' | 'lastDay' | 'setLastDay'>;
  isEnabled: boolean;
};

/** How long a limit order stands. */
export function useGTDOrder({ exchangeCountryCode, editModeParams, entry, isEnabled }: Options) {
  const t = useTranslation();
  const tradingCalendarDays = useTradingCalendarDays(exchangeCountryCode, isEnabled);
  const timeInForceMethodOptions = [
    { key: InvestmentOrderTerm.Day, title: t('investments.order.label.timeInForce.day') },
    { key: InvestmentOrderTerm.Gtd, title: t('investments.order.label.timeInForce.gtd') },
  ];

  // The calendar's last day is a guess until the bank has answered, so it is not kept.
  const { startDate, endDate } = tradingCalendarDays;
  // A changed order keeps its own expiry date, or starts from the first calendar day if it had
  // none; a new order takes the last day.
  const ownDate = editModeParams?.expiryDate
    ? toHongKongTime(editModeParams.expiryDate)
    : editModeParams
      ? startDate
      : endDate;

  // For a market order both selections are undefined, but the entry keeps them, so they return
  // with a switch back to limit.
  const applies = isEnabled && entry.orderType === InvestmentOrderType.Limit;
  return {
    timeInForceMethodOptions,
    selectedTimeInForceMethod: applies ? timeInForceMethodOptions.find(({ key }) => key === entry.term) : undefined,
    setSelectedTimeInForceMethod: entry.setTerm,
    selectedTimeInForceDate: applies ? (entry.lastDay ?? ownDate.toDate()) : undefined,
    setSelectedTimeInForceDate: entry.setLastDay,
    tradingCalendarDays,
  };
}
