/*
 * Maps the ranges of years to their labels in the current language.
 */
import { CustomerYearRange } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import './texts';

/**
 * The `Record` return type makes the compiler reject this map if a range is added to the enum
 * without a label.
 */
export function useYearRangeTranslationMap(): Record<CustomerYearRange, string> {
  const t = useTranslation();
  return {
    [CustomerYearRange.LessThanOne]: t('common.occupation.yearRange.lessThanOne'),
    [CustomerYearRange.OneToLessThanFive]: t('common.occupation.yearRange.oneToFive'),
    [CustomerYearRange.FiveToLessThanTen]: t('common.occupation.yearRange.fiveToTen'),
    [CustomerYearRange.TenOrMore]: t('common.occupation.yearRange.tenOrMore'),
  };
}
