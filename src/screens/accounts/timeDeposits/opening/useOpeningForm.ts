import { useState } from 'react';
import type { CurrencyCode, TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { chooseOffer, getBalance, getFundingAccounts } from '#/domain/deposits/opening/depositOrder';
import type { Tenor } from '#/domain/deposits/products/types';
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

/** What the customer has entered for each currency; nothing until they change its starting values. */
export const useDraft = () =>
  useState<{ currency?: CurrencyCode; entered: { [Code in CurrencyCode]?: Entries } }>({ entered: {} });
export type Draft = ReturnType<typeof useDraft>;

/**
 * Holds only what the customer entered. Product and account are looked up anew from it, so that neither
 * outlives a change of currency, of reward or of the bank's data.
 */
export function useOpeningForm(
  { customer, denominations, products }: OpeningData,
  [draft, setDraft]: Draft,
  initDenomination?: CurrencyCode,
) {
  const init = useGetInitConfigurations();

  const currency = draft.currency ?? init.getInitDenomination(denominations, initDenomination);

  function startingEntries(): Entries {
    const { initTenor, initTenorUnit } = init.getInitTenor(currency);
    const suggested = init.getInitPrincipalAmount(currency);
    return {
      currency,
      // The form does not open on a mistake that the customer has not made.
      amount: suggested <= getBalance(customer.mainAccount, currency) ? suggested : undefined,
      term: { tenor: initTenor, tenorUnit: initTenorUnit },
      rewardType: init.getInitRewardType(currency),
      renews: false,
    };
  }

  const entries = draft.entered[currency] ?? startingEntries();
  const offered = products.filter(({ denomination }) => denomination === entries.currency);
  const accounts = getFundingAccounts(customer, entries.currency);

  return {
    entries,
    offered,
    accounts,
    offer: chooseOffer(offered, entries.rewardType, entries.term),
    fromAccount: accounts.find(({ id }) => id === entries.fromAccountId) ?? customer.mainAccount,
    enter: (change: Partial<Omit<Entries, 'currency'>>) =>
      setDraft(({ entered }) => ({
        currency,
        entered: { ...entered, [currency]: { ...(entered[currency] ?? entries), ...change } },
      })),
    changeCurrency: (chosen: CurrencyCode) => setDraft(({ entered }) => ({ currency: chosen, entered })),
  };
}
