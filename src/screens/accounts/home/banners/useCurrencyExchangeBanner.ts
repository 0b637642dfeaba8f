import { CurrencyCode } from '#/core/graphql/schema.generated';
import { navigateToNewFxFlowDefault } from '#/domain/fx/exchange/newFxFlow';
import { useInterestRateTiersQuery } from '../../interest/interestRates.generated';
import { useHighestCasaInterestRate } from '../useHighestCasaInterestRate';

/** There is an `offer` only while the bank is known to pay interest on a foreign currency. */
export function useCurrencyExchangeBanner() {
  const { data } = useInterestRateTiersQuery();
  const currencies = (data?.customer.interestRateTiers ?? [])
    .map(({ denomination }) => denomination)
    .filter((currency) => currency !== CurrencyCode.HKD);
  const { value: rate, isLoading } = useHighestCasaInterestRate(currencies);
  return { offer: rate === null ? undefined : { rate, currencies, onPress: navigateToNewFxFlowDefault }, isLoading };
}
