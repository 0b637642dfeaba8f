/*
 * Supplies the choices and the state behind the fund list filters. The option hooks pair each
 * value with a translated label, and the state hooks hold what is selected as a value with its
 * change handler, the shape that the filter controls take. Null stands for no restriction, except
 * for the return period, which always has a value.
 */
import './texts';
import { useState } from 'react';
import { CurrencyCode, MutualFundAssetClass, MutualFundReturnPeriod } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

export type FilterOption<Value extends string> = { value: Value | null; label: string };
export type FilterValue<Value extends string> = { value: Value | null; onChange: (value: Value | null) => void };
export type ReturnPeriodFilter = { value: MutualFundReturnPeriod; onChange: (value: MutualFundReturnPeriod) => void };

/** No restriction. */
export const FILTER_VALUE_ALL = null;
export const DEFAULT_RETURN_PERIOD = MutualFundReturnPeriod.OneYear;

/**
 * Options follow the order in which the enum lists its values, and there is no entry for all.
 */
export function useReturnPeriodOptions() {
  const t = useTranslation();
  return Object.values(MutualFundReturnPeriod).map((value) => ({
    value,
    label: t(`mutualFunds.filter.returnPeriod.${value}`),
  }));
}

/**
 * Null cannot form a text key, so the first option reads its label under ALL.
 */
export function useAssetClassOptions(): FilterOption<MutualFundAssetClass>[] {
  const t = useTranslation();
  return [FILTER_VALUE_ALL, ...Object.values(MutualFundAssetClass)].map((value) => ({
    value,
    label: t(`mutualFunds.filter.assetClass.${value ?? 'ALL'}`),
  }));
}

/**
 * Narrower than CurrencyCode: a fund filter offers just these two.
 */
export type FundCurrency = typeof CurrencyCode.HKD | typeof CurrencyCode.USD;

export function useFundCurrencyOptions(): FilterOption<FundCurrency>[] {
  const t = useTranslation();
  return ([FILTER_VALUE_ALL, CurrencyCode.HKD, CurrencyCode.USD] as const).map((value) => ({
    value,
    label: t(`mutualFunds.filter.currency.${value ?? 'ALL'}`),
  }));
}

export function useReturnPeriodFilter(): ReturnPeriodFilter {
  const [value, onChange] = useState<MutualFundReturnPeriod>(DEFAULT_RETURN_PERIOD);
  return { value, onChange };
}

/**
 * The state lives in the component that calls this, so two callers filter independently of each
 * other.
 */
export function useFilterStates() {
  const [value, onChange] = useState<MutualFundAssetClass | null>(FILTER_VALUE_ALL);
  return { assetClassFilter: { value, onChange }, returnPeriodFilter: useReturnPeriodFilter() };
}
