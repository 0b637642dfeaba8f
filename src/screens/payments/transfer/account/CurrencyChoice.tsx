/*
 * Offers the currencies that this payment can be made in and writes the chosen one to the payment
 * state. The list is worked out from that state and the customer's accounts at each render, and
 * the toggle disappears when there is nothing to choose between. Choosing may also turn a laisee
 * into a plain transfer, in the same dispatch.
 */
import { CurrencyToggle } from '#/components/toggle/CurrencyToggle';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { getUnionAccountBalance } from '#/domain/payments/transfers/account/sourceAccounts';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { paymentDataSelector, setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { asTransfer } from '../../laisee/laiseeRules';
import type { PaymentStepProps } from '../flow/PaymentStepProps';

type Props = Pick<PaymentStepProps, 'accounts'>;

/** Those that the customer holds and the payee can get. A code, a merchant and a foreign-currency payee fix theirs. */
function getPaymentCurrencies(data: PaymentData, { accounts }: Props): PaymentCurrency[] {
  const { payee, currency, payeeCurrencies = [], supportRtgs } = data;
  const isFixed = data.isFromQRCode || data.isApp2App || data.isMerchantParticipant;
  if (isFixed || payee.currency !== PaymentCurrency.Hkd) return [currency];

  // US dollars need `supportRtgs` on top of being in the payee's list. A payee without a list
  // counts as receiving none of the offered currencies.
  const canReceive = (offered: PaymentCurrency) =>
    payeeCurrencies.includes(offered) && (offered !== PaymentCurrency.Usd || supportRtgs);
  // Looks at the main and sub accounts; credit doesn't count as holding a currency. One account
  // above zero is enough.
  const isHeld = (held: PaymentCurrency) =>
    [accounts.mainAccount, ...accounts.subAccounts].some((account) => getUnionAccountBalance(account, held) > 0);

  // Hong Kong dollars and the current currency stay even at a zero balance, so the selected one is
  // in the list. Say the payment is in HKD, the payee takes CNY and USD, and the customer holds
  // both: without `supportRtgs` the result is HKD and CNY, with it all three.
  return [PaymentCurrency.Hkd, PaymentCurrency.Cny, PaymentCurrency.Usd].filter(
    (offered) => offered === currency || offered === PaymentCurrency.Hkd || (canReceive(offered) && isHeld(offered)),
  );
}

export function CurrencyChoice(props: Props) {
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);
  const currencies = getPaymentCurrencies(data, props);
  if (currencies.length < 2) return null;

  function choose(currency: PaymentCurrency) {
    // A laisee is in Hong Kong dollars. Kept, it would come back with the date or message of another payment.
    const isLaiseeOver = data.laisee && currency !== PaymentCurrency.Hkd;
    // `currency` comes last so that it wins over whatever `asTransfer` returns. When no laisee
    // ends, the spread of a falsy value adds nothing.
    dispatch(setDataBatch({ ...(isLaiseeOver && asTransfer(data)), currency }));
  }

  return <CurrencyToggle currencies={currencies} selected={data.currency} onSelect={choose} />;
}
