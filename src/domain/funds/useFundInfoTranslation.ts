import type { Journey } from '#/core/log/logTags';
import { Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

type FundDetails = { isin?: string | null; fundName?: string | null; investmentObjective?: string | null };
type Options = { fundDetails: FundDetails; journey: Journey; skip?: boolean; fallback?: string };

/** A fund's name as the content strings have it, else as the bank's record does, else `fallback`. */
export function useFundInfoTranslation({ fundDetails, journey, skip = false, fallback = '' }: Options) {
  const translate = useDynamicTranslation();

  function translateFundName(details: FundDetails = fundDetails): string {
    const name = details.fundName ?? fallback;
    if (skip || !details.isin) return name;
    return translate(`mutualFunds.product.name.${details.isin}`, {
      fallback: name,
      squad: Squad.MF,
      journey,
      logNamespace: 'useFundInfoTranslation',
    });
  }

  return { translateFundName };
}
