import '#/domain/investments/texts';
import { useState } from 'react';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import {
  type InvestmentExchangeCountryCode,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTradingCalendarDays } from '../../common/tradingDates/useTradingCalendarDays';
import type { EditModeParams } from './EditModeParams';

type Options = {
  exchangeCountryCode: InvestmentExchangeCountryCode;
  editModeParams?: EditModeParams;
  selectedOrderType: InvestmentOrderType;
  isEnabled: boolean;
};

/** How long a limit order stands. A new one stands as long as the market allows, until the customer says otherwise. */
export function useGTDOrder({ exchangeCountryCode, editModeParams, selectedOrderType, isEnabled }: Options) {
  const t = useTranslation();
  const tradingCalendarDays = useTradingCalendarDays(exchangeCountryCode, isEnabled);
  const timeInForceMethodOptions = [
    { key: InvestmentOrderTerm.Day, title: t('investments.order.label.timeInForce.day') },
    { key: InvestmentOrderTerm.Gtd, title: t('investments.order.label.timeInForce.gtd') },
  ];

  const ownTerm = editModeParams ? (editModeParams.orderTerm ?? InvestmentOrderTerm.Day) : InvestmentOrderTerm.Gtd;
  const [method, setSelectedTimeInForceMethod] = useState<InvestmentOrderTerm>(ownTerm);
  const [chosenDate, setSelectedTimeInForceDate] = useState<Date>();

  // The calendar's last day is a guess until the bank has answered, so it is not kept.
  const { startDate, endDate } = tradingCalendarDays;
  const ownDate = editModeParams?.expiryDate
    ? toHongKongTime(editModeParams.expiryDate)
    : editModeParams
      ? startDate
      : endDate;

  const applies = isEnabled && selectedOrderType === InvestmentOrderType.Limit;
  return {
    timeInForceMethodOptions,
    selectedTimeInForceMethod: applies ? timeInForceMethodOptions.find(({ key }) => key === method) : undefined,
    setSelectedTimeInForceMethod,
    selectedTimeInForceDate: applies ? (chosenDate ?? ownDate.toDate()) : undefined,
    setSelectedTimeInForceDate,
    tradingCalendarDays,
  };
}
