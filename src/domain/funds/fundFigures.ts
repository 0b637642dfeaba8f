import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import type { DateValue } from '#/components/dates/hongKongTime';
import { formatDecimal, type Numeric } from '#/components/numbers/decimalText';

export const AMOUNT_DECIMAL_PLACES = 2;
export const NAV_DECIMAL_PLACES = 4;
export const QUANTITY_DECIMAL_PLACES = 4;

type Figure = Numeric | null | undefined;

export const formatAmount = (amount: Figure) => formatDecimal(amount, AMOUNT_DECIMAL_PLACES);
export const formatNAV = (nav: Figure) => formatDecimal(nav, NAV_DECIMAL_PLACES);
export const formatQuantity = (units: Figure) => formatDecimal(units, QUANTITY_DECIMAL_PLACES);

export const formatOrderTradingDate = (date: DateValue, dates: DateLocaliser = Dayjsi18n) =>
  dates.getLocalisedFormat('dayMonthYear', date);
