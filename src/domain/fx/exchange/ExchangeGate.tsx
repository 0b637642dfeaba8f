import type { ReactNode } from 'react';
import { useState } from 'react';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import type { Selection } from '../pickers/Selection';
import type { ExchangeSidesState } from '../pickers/useExchangeSides';
import { useExchangeSides } from '../pickers/useExchangeSides';
import { useIsFxMaintenanceEnabled } from './flags';
import { MaintenanceError } from './MaintenanceError';
import { getSelectionCurrencies } from './selectionCurrencies';

export type InitialSelection = Partial<Omit<Selection, 'currency'>> & { currency?: string };

type Children = { children: (sides: ExchangeSidesState) => ReactNode };

/** Stops at maintenance, waits for the accounts, and completes the two sides that a screen was opened with. */
export function ExchangeGate({ sell, buy, children }: Children & { sell?: InitialSelection; buy?: InitialSelection }) {
  const isUnderMaintenance = useIsFxMaintenanceEnabled();
  const { customer, isLoading, refetch } = useDepositAccounts();
  // A refresh that fails after an order must not take the form, and the order's outcome, away.
  const [mainAccount, setMainAccount] = useState(customer?.mainAccount);
  if (customer && !mainAccount) setMainAccount(customer.mainAccount);

  if (isUnderMaintenance) return <MaintenanceError />;
  if (!mainAccount)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  const { buyCurrency, sellCurrency } = getSelectionCurrencies(buy?.currency, sell?.currency);
  // Some callers name a balance of the main account, and an order needs the account.
  const accountOf = (id: string | undefined) =>
    !id || mainAccount.currencyBalances.some((balance) => balance.id === id) ? mainAccount.id : id;

  return (
    <Sides
      key={`${sell?.currency}/${buy?.currency}`}
      sell={{ ...sell, currency: sellCurrency, id: accountOf(sell?.id) }}
      buy={{ ...buy, currency: buyCurrency, id: accountOf(buy?.id) }}
    >
      {children}
    </Sides>
  );
}

function Sides({ sell, buy, children }: Children & { sell: Selection; buy: Selection }) {
  return children(useExchangeSides(sell, buy));
}
