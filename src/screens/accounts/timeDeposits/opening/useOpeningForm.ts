import { useState } from 'react';
import type { CurrencyCode, TimeDepositInterestType } from '#/core/graphql/schema.generated';
import type { Tenor } from '../products/types';
import { chooseOffer, getFundingAccounts } from './depositOrder';
import { useGetInitConfigurations } from './useGetInitConfigurations';
import type { OpeningData } from './useTimeDepositOpeningQueries';

type Entries = {
  currency: CurrencyCode;
  amount: number | undefined;
  term: Partial<Tenor>;
  rewardType: TimeDepositInterestType;
  fromAccountId?: string;
  renews: boolean;
};

/**
 * Holds only what the customer entered. Product and account are looked up anew from it, so that neither
 * outlives a change of currency, of reward or of the bank's data.
 */
export function useOpeningForm({ customer, denominations, products }: OpeningData, initDenomination?: CurrencyCode) {
  const init = useGetInitConfigurations();

  function startWith(currency: CurrencyCode): Entries {
    const { initTenor, initTenorUnit } = init.getInitTenor(currency);
    return {
      currency,
      amount: init.getInitPrincipalAmount(currency),
      term: { tenor: initTenor, tenorUnit: initTenorUnit },
      rewardType: init.getInitRewardType(currency),
      renews: false,
    };
  }

  const [entries, setEntries] = useState(() => startWith(init.getInitDenomination(denominations, initDenomination)));
  const offered = products.filter(({ denomination }) => denomination === entries.currency);
  const accounts = getFundingAccounts(customer, entries.currency);

  return {
    entries,
    offered,
    accounts,
    offer: chooseOffer(offered, entries.rewardType, entries.term),
    fromAccount: accounts.find(({ id }) => id === entries.fromAccountId) ?? customer.mainAccount,
    enter: (change: Partial<Omit<Entries, 'currency'>>) => setEntries((before) => ({ ...before, ...change })),
    changeCurrency: (currency: CurrencyCode) =>
      setEntries((before) => (before.currency === currency ? before : startWith(currency))),
  };
}
