/*
 * Builds the choices of market for the holdings screen, with labels in the customer's language.
 */
import '../../common/marketTexts';
import { commonTabOptionConfig, type OptionType } from '#/components/toggle/TapToggle';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

/**
 * Country codes double as filter values, which `getHoldingSections` compares with a holding's
 * exchange.
 */
export type PortfolioMarket = 'ALL' | InvestmentExchangeCountryCode;

/**
 * The Record type demands an entry for each code, so a new country does not compile until it has a
 * label.
 */
export function usePortfolioCountryOptions(): Record<PortfolioMarket, OptionType<PortfolioMarket>> {
  const t = useTranslation();
  return {
    ALL: { key: 'ALL', label: t('investments.exchangeCountryCode.all'), ...commonTabOptionConfig },
    HK: {
      key: InvestmentExchangeCountryCode.Hk,
      label: t('investments.exchangeCountryCode.hk'),
      ...commonTabOptionConfig,
    },
    US: {
      key: InvestmentExchangeCountryCode.Us,
      label: t('investments.exchangeCountryCode.us'),
      ...commonTabOptionConfig,
    },
  };
}
