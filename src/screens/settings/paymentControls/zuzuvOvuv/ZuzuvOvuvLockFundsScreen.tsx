/*
 * Prepares the form that moves money into the locked account. Three queries feed it: the locked
 * account, the minimum for each currency and the balances of the main account. The currencies on
 * offer are those that the limits and the balances share. Without one it shows a loading wheel or
 * an error with a retry, and otherwise it renders the form from a copy of the last complete
 * balances.
 */
import { useState } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { CurrencyToggle } from '#/components/toggle/CurrencyToggle';
import { useTypedSelector } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { CurrencyBalanceFragment } from '#/domain/accounts/accounts.generated';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import { selectPaymentFeatureLock } from '../flow/paymentFeatureLockSlice';
import { useZuzuvOvuvAccountLimits } from './useZuzuvOvuvAccountLimits';
import { ZuzuvOvuvDisclaimer } from './ZuzuvOvuvDisclaimer';
import type { FlowBar } from './ZuzuvOvuvTransferForm';
import { ZuzuvOvuvTransferForm } from './ZuzuvOvuvTransferForm';

export function ZuzuvOvuvLockFundsScreen({ bar, denomination }: { bar: FlowBar; denomination?: string }) {
  const locked = useZuzuvOvuvAccounts();
  const minimums = useZuzuvOvuvAccountLimits();
  // The first read goes to the server, so the available amount starts out fresh; later reads may
  // use the cache.
  const deposits = useDepositAccounts({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  const { isZuzuvOvuvLegalConfirmed } = useTypedSelector(selectPaymentFeatureLock);
  const [chosen, setChosen] = useState(denomination);
  const queries = [locked, minimums, deposits];
  const isReady = queries.every(({ isLoading, hasError }) => !isLoading && !hasError);
  // The form holds the outcome of its order, so it outlasts the refresh that follows.
  const [balances, setBalances] = useState<readonly CurrencyBalanceFragment[]>();
  const latest = deposits.customer?.mainAccount.currencyBalances;
  // Set during render, so the comparison is what ends the loop: the next render finds equal
  // contents and sets nothing. Comparing contents also ignores a new array that holds the same
  // balances.
  if (isReady && latest && JSON.stringify(latest) !== JSON.stringify(balances)) setBalances(latest);

  // The order is that of the limits. Limits for A, B and C with balances in C and A give A, C, and
  // A is the default.
  const currencies = minimums.supportedDenominations.filter((code) =>
    balances?.some(({ currencyCode }) => currencyCode === code),
  );
  const currency = currencies.find((code) => code === chosen) ?? currencies[0];
  // The limits report an error while they load too, so loading has to be tested before the error
  // is shown.
  if (!currency) {
    // Repeats just the queries that failed, and one that fails again does not reject the whole
    // retry.
    const retry = () => Promise.allSettled(queries.filter(({ hasError }) => hasError).map((query) => query.refetch()));
    return (
      <GroundPage {...bar}>
        {queries.some(({ isLoading }) => isLoading) ? <FullscreenLoadingWheel /> : <FullscreenError refetch={retry} />}
      </GroundPage>
    );
  }

  const isFirstTime = locked.zuzuvOvuvAccountId === '';
  // The minimum holds only while the currency has no money locked. With a limit of 100, a missing
  // or zero locked balance gives 100, and a locked balance of 5 gives 0.
  return (
    <ZuzuvOvuvTransferForm
      direction="lockFunds"
      bar={bar}
      accountId={locked.zuzuvOvuvAccountId}
      currency={currency}
      available={balances?.find(({ currencyCode }) => currencyCode === currency)?.balance ?? 0}
      minimum={locked.accounts[currency]?.balance ? 0 : minimums.limits[currency]}
      disclaimer={<ZuzuvOvuvDisclaimer asksForConsent={isFirstTime} />}
      isAgreed={!isFirstTime || isZuzuvOvuvLegalConfirmed}
    >
      {currencies.length > 1 && <CurrencyToggle currencies={currencies} selected={currency} onSelect={setChosen} />}
    </ZuzuvOvuvTransferForm>
  );
}
