/*
 * Holds the shape of a month's averages and the small rules for showing them: clamping, labelling,
 * ordering and narrowing to one currency.
 */
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';

export type CurrencyAverage = { amount: number; currencyCode: CurrencyCode; hkdEquivalent: number };

/** `month` counts from 0. */
export type MonthlyAverage = {
  year: number;
  month: number;
  amount: number;
  currencyCode: CurrencyCode;
  currencyBalances: readonly CurrencyAverage[];
};

export const facadeAmount = (amount: number) => Math.max(0, amount);

/**
 * Date.UTC counts months from 0 as well, so year 2024 and month 0 give 1 January 2024.
 */
export const getFocusedMonthLabel = ({ year, month }: MonthlyAverage, dates: DateLocaliser) =>
  dates.getLocalisedFormat('fullMonthYear', Date.UTC(year, month, 1));

/**
 * The empty string sorts ahead of any code: USD, HKD, AUD become HKD, AUD, USD.
 */
const rankOf = ({ currencyCode }: CurrencyAverage) => (currencyCode === CurrencyCode.HKD ? '' : currencyCode);

export const sortItems = (a: CurrencyAverage, b: CurrencyAverage) => rankOf(a).localeCompare(rankOf(b));

/**
 * A month without the currency stays in the list with zeros, so the chart has no gap. The record
 * is copied, not changed.
 */
export function inCurrency(record: MonthlyAverage, currencyCode: CurrencyCode): MonthlyAverage {
  const balance = getCurrencyBalance(currencyCode, record.currencyBalances) ?? {
    amount: 0,
    hkdEquivalent: 0,
    currencyCode,
  };
  return { ...record, amount: balance.amount, currencyCode, currencyBalances: [balance] };
}
