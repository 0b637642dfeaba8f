import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useHighestCasaInterestRate } from '#/screens/accounts/home/useHighestCasaInterestRate';
import { useNavigateToFxFlow } from '#/screens/accounts/home/useNavigateToFxFlow';
import { useInterestRateTiersQuery } from '#/screens/accounts/interest/interestRates.generated';

/** There is an `offer` only while the bank is known to pay interest on a foreign currency. */
export function useCurrencyExchangeBanner() {
  const { data } = useInterestRateTiersQuery();
  const currencies = (data?.customer.interestRateTiers ?? [])
    .map(({ denomination }) => denomination)
    .filter((currency) => currency !== CurrencyCode.HKD);
  const { value: rate } = useHighestCasaInterestRate(currencies);
  const { navigateToFxFlow } = useNavigateToFxFlow();
  return { offer: rate === null ? undefined : { rate, currencies, onPress: navigateToFxFlow } };
}
