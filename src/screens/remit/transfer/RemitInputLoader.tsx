/*
 * Gathers accounts, currency pair parameters and recipients, and calls `children` only when there
 * is data for all three. Until then it shows a loading wheel, or an error page once nothing is
 * loading any more. Data is tested before loading and failure, so a later reload does not unmount
 * a form that is already open.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { type DepositCustomer, useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import type { RemitRecipient } from '#/domain/remit/remitSlice';
import { type GetCurrencyPairParametersQuery, useGetCurrencyPairParametersQuery } from '../quote/quote.generated';
import { useRemitRecipients } from '../recipients/useRemitRecipients';

export type RemitInputData = {
  mainAccountId: string;
  currencyPairSpec: GetCurrencyPairParametersQuery['currencyPairParameters'];
  balances: DepositCustomer['mainAccount']['currencyBalances'];
  recipients: readonly RemitRecipient[];
};

/** Reads what both inputs need, side by side. */
export function RemitInputLoader({ children }: { children: (data: RemitInputData) => ReactNode }) {
  const accounts = useDepositAccounts();
  const pairs = useQueryState(useGetCurrencyPairParametersQuery(), (data) => data.currencyPairParameters);
  const recipients = useRemitRecipients();
  // A refresh that fails, as after sending, must not take the form and its outcome off the screen.
  const [firstRead, setFirstRead] = useState<DepositCustomer>();
  // Setting state while rendering makes React render again at once; the `!firstRead` guard lets it
  // happen a single time. Later reads do not replace the stored customer, so a fallback shows the
  // balances of the first read.
  if (accounts.customer && !firstRead) setFirstRead(accounts.customer);
  const customer = accounts.customer ?? firstRead;

  if (customer && pairs.data && recipients.data) {
    const { id, currencyBalances } = customer.mainAccount;
    return children({
      mainAccountId: id,
      currencyPairSpec: pairs.data,
      balances: currencyBalances,
      recipients: recipients.data,
    });
  }
  if (accounts.isLoading || pairs.isLoading || recipients.isLoading)
    return <FullscreenLoadingWheel withNavbar useCloseButton />;
  // Only the reads that have no data are repeated. The others put `false` into `Promise.all`,
  // which takes it as settled.
  return (
    <FullscreenError
      withNavbar
      leftButtonType="close"
      refetch={() =>
        Promise.all([
          !customer && accounts.refetch(),
          !pairs.data && pairs.refetch(),
          !recipients.data && recipients.refetch(),
        ])
      }
    />
  );
}
