/*
 * Turns a split into one line of words and hands it to `SpokenResult`. Shares follow the order of
 * `split.requestees`, each as name and amount, joined by the translated separator. With a total of
 * zero or less, it passes undefined instead of words.
 */
import '#/domain/payments/texts';
import '../texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { useTranslation } from '#/core/texts/useTranslation';
import type { RequestPaymentData } from '#/domain/payments/requests/requestPaymentFlow';
import { getRequesteeName } from './requestees';
import type { Split } from './splitRequest';

/** The shares change above the field in which the customer types. */
export function SpokenShares({ data, split }: { data: RequestPaymentData; split: Split }) {
  const t = useTranslation();
  const shares = split.requestees.map((requestee) => ({ name: getRequesteeName(requestee), amount: requestee.amount }));
  // `map` has just built this array, so putting the customer's own share in front leaves `split`
  // as it was.
  if (data.includeMyShare) shares.unshift({ name: t('payment.request.multiple.yourShare'), amount: split.myShare });
  const words = shares.map(({ name, amount }) => `${name} ${amountWithCurrency(amount, data.currency)}`);
  return (
    <SpokenResult>{data.totalAmount > 0 ? words.join(t('payment.requests.nameSeparator')) : undefined}</SpokenResult>
  );
}
