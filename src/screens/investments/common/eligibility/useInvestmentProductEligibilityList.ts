/*
 * Asks the bank which investment products the customer is eligible for. Two feature flags shape
 * both ends: they decide which products are asked for, and the crypto flag also decides what is
 * kept of the answer.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { useInvestmentProductEligibilityListQuery as useListQuery } from './productEligibility.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_crypto: true;
    invest_single_fund_trading: true;
  }
}

/** The products whose eligibility the app has a use for. */
export const getSupportedInvestmentProductTypes = ({
  isCryptoEnabled,
  isSingleFundTradingEnabled,
}: {
  /**
   * With both flags off, stock trading, derivatives and crypto ETFs remain.
   */
  isCryptoEnabled: boolean;
  isSingleFundTradingEnabled: boolean;
}): InvestmentProductType[] => [
  InvestmentProductType.StockTrading,
  ...(isSingleFundTradingEnabled ? [InvestmentProductType.SingleFunds] : []),
  InvestmentProductType.Derivatives,
  InvestmentProductType.CryptoEtf,
  ...(isCryptoEnabled ? [InvestmentProductType.DigitalAsset] : []),
];

/** What the customer may invest in at present. A product counts only while the list neither loads nor has failed. */
export function useInvestmentProductEligibilityListQuery({ skip = false }: { skip?: boolean } = {}) {
  const isCryptoEnabled = useIsCustomerFeatureFlagEnabled('invest_crypto');
  const isSingleFundTradingEnabled = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  // 'network-only' never answers from the cache first, since eligibility may have changed since
  // the last look.
  const query = useListQuery({
    skip,
    fetchPolicy: 'network-only',
    variables: {
      input: {
        useV2Endpoint: isSingleFundTradingEnabled,
        useCryptoEtfProductType: true,
        investmentProductTypesQueryParam: getSupportedInvestmentProductTypes({
          isCryptoEnabled,
          isSingleFundTradingEnabled,
        }),
      },
    },
  });
  // Stays undefined until there is an answer. Digital assets are dropped here as well when their
  // flag is off, so callers never see them even if the answer lists them.
  const data = query.data && {
    ...query.data,
    investmentAccountProductEligilibityList: query.data.investmentAccountProductEligilibityList.filter(
      ({ product }) =>
        product !== InvestmentProductType.Unknown &&
        (product !== InvestmentProductType.DigitalAsset || isCryptoEnabled),
    ),
  };
  // The filtered data replaces the raw one; loading and error pass through for the callers to
  // check.
  return { ...query, data };
}
