/*
 * Builds requestees from typed phone numbers and puts chosen requestees into words: a display
 * name, a joined list of names, and the key-value rows of a request. The rows cover those with an
 * amount above zero, so a person whose amount was typed as 0 appears neither in the names nor in
 * the count that decides between group and single wording.
 */
import '#/domain/payments/texts';
import '../texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { PhoneNumber, Requestee } from '#/domain/payments/payees/model/Payee';
import type { RequestPaymentData } from '#/domain/payments/requests/requestPaymentFlow';
import { ConfirmationKeyTitles, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { getSumRequestAmount } from './splitRequest';

export const MAX_REQUESTEES = 20;

/**
 * `||` rather than `??`, because a typed requestee has an empty string as name and must fall back
 * to the key.
 */
export const getRequesteeName = ({ name, key }: Requestee) => name || key;

/**
 * With amount 0 and `amountCustomized` false, the new entry counts among those who share the rest
 * in `splitRequest`.
 */
export const toTypedRequestee = (phoneNumber: PhoneNumber): Requestee => ({
  name: '',
  phoneNumber,
  key: formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number),
  amount: 0,
  amountCustomized: false,
  ranking: '',
  currency: PaymentCurrency.Hkd,
});

/** The word for "and" brings its own blanks, since Chinese has none. */
export const getConcatenatedNames = (names: readonly string[], t: TranslationFunction): string =>
  names.length > 1
    ? names.slice(0, -1).join(t('payment.requests.nameSeparator')) + t('common.and') + names.at(-1)
    : (names[0] ?? '');

export const getAsked = (requestees: readonly Requestee[]) => requestees.filter(({ amount }) => amount > 0);

export function getRequestKeyValues(
  t: TranslationFunction,
  data: Pick<RequestPaymentData, 'requestees' | 'currency' | 'description'>,
) {
  const asked = getAsked(data.requestees);
  // Counted after the filter: of two people, one at 0, the other is shown as a single request,
  // without an amount beside the name.
  const isGroup = asked.length > 1;
  const money = (amount: number) => amountWithCurrency(amount, data.currency);
  const to = asked.map((entry) =>
    isGroup ? `${getRequesteeName(entry)} · ${money(entry.amount)}` : getRequesteeName(entry),
  );
  const description = data.description.trim();

  // The amount is the sum of what is asked, not the total of the bill: if 100 is split with the
  // customer and two others get 33.33 each, the row says 66.66.
  return presentRows([
    { keyTitle: t(ConfirmationKeyTitles.TO), value: to.join('\n'), multipleLines: true },
    {
      keyTitle: t(isGroup ? 'payment.request.multiple.totalRequestedAmount.label' : ConfirmationKeyTitles.AMOUNT),
      value: money(getSumRequestAmount(asked)),
    },
    description && { keyTitle: t(ConfirmationKeyTitles.DESCRIPTION), value: description, multipleLines: true },
  ]);
}
