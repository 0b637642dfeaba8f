/*
 * Runs one search for each distinct identifier key and reports its state. The effect depends on
 * the key, not the object, so a new but equal identifier starts no second search, while
 * `useEffectEvent` lets it read the latest identifier.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getIdentifierKey } from '../model/identifiers';
import type { PayeeIdentifier } from '../model/Payee';
import { searchCustomer } from './identifierChecks';

type Search = { key: string; name?: string; hasFailed?: boolean };

/** Looks for a customer of this bank behind a complete identifier. A search that fails says nothing: the bank checks again. */
export function useKivCustomer(identifier: PayeeIdentifier | undefined) {
  const key = identifier ? getIdentifierKey(identifier) : '';
  const [search, setSearch] = useState<Search>();
  const find = useEffectEvent(async () => identifier && searchCustomer(identifier));

  useEffect(() => {
    if (!key) return;
    // Cleared when the key changes or the component unmounts, so a slow answer cannot overwrite a
    // newer one.
    let isCurrent = true;
    find().then(
      (found) => isCurrent && setSearch({ key, name: found?.maskedName }),
      () => isCurrent && setSearch({ key, hasFailed: true }),
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);

  // An answer counts only for its own key; right after a change the state is searching, not the
  // former name.
  const answer = search?.key === key ? search : undefined;
  return {
    kivCustomerName: answer?.name,
    isSearching: key !== '' && !answer,
    isUnknown: answer !== undefined && !answer.name && !answer.hasFailed,
  };
}
