/*
 * Builds the label and value rows of a detail, plus the small amount and fee texts that go with
 * them. Most are plain functions that take the translator as an argument; `useAccountRow` is a
 * hook, because the account's name comes from another hook. Both it and `getTransferInfoRow` let
 * the movement decide the side: a credit puts the customer's account under "to", otherwise it
 * stands under "from". Optional facts without a value are left out, while a value still loading is
 * marked with `AWAITED`.
 */
import './texts';
import '../records/texts';
import { AWAITED } from '#/components/infoRow/AWAITED';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { formatDecimal } from '#/components/numbers/decimalText';
import { formatCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { formatPayeeAddress } from '#/components/phoneNumberInput/formatPhoneNumber';
import { ActivityMovement, ActivityPaymentTransactionPurpose } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { isCreditAccount, useInvestmentOrAccountName } from '../records/accountNames';
import { convertActivityAmount } from '../records/activityAmounts';
import type { ActivityCommonFragment } from '../records/kinds.generated';

type MaybeText = string | null | undefined;

type Transfer = {
  t: TranslationFunction;
  /** Of the customer's account. */
  accountName: string | undefined;
  /**
   * Null leaves out the row with the customer's own number, and so does a credit account.
   */
  account: { __typename: string } | null;
  /** Absent while it loads. */
  mainAccount: { accountNumber: string; branchCode: string } | null | undefined;
  movement: ActivityMovement;
  category: string;
  counterPartyDisplayName?: MaybeText;
  counterPartyName?: MaybeText;
  counterPartyAccountNumber?: MaybeText;
  /** The name on display is then the customer's own for them, and proves nothing on a receipt. */
  payeeId?: MaybeText;
  counterPartyIdentifier?: { identifierValue: string } | null;
  counterPartyBankName?: MaybeText;
  counterPartyBIC?: MaybeText;
  counterPartyBankAccountNumber?: MaybeText;
  message?: MaybeText;
  /**
   * A payment request changes whose message it is, and with that the label of the message row.
   */
  purpose?: ActivityPaymentTransactionPurpose | null;
  merchantReferenceNumber?: MaybeText;
};

/**
 * Its length is also the number of leading characters it replaces, so `204815307` becomes
 * `****15307` and keeps its length. A number of four characters or fewer would show only the mask.
 */
const MASK = '****';

/**
 * Returns the rows from top to bottom: from, own number, merchant reference, message, to. The own
 * number has three outcomes for a debit from an account that is not a credit account: masked once
 * `mainAccount` is there, `AWAITED` while it is undefined, and no row when it is null. A credit
 * has no such row, as the money does not leave the customer's account.
 */
export function getTransferInfoRow({
  t,
  account,
  accountName = '',
  mainAccount,
  movement,
  category,
  ...payment
}: Transfer): InfoRowProps[] {
  // The order here is the order of the lines on screen. Falsy entries are dropped, then the `Set`
  // keeps the first of any repeated text: a display name and bank name that are both "Harbour
  // Bank" give one line. The counterparty's registered name is added only when `payeeId` is set.
  const lines = [
    payment.counterPartyDisplayName,
    payment.payeeId && payment.counterPartyName,
    payment.counterPartyIdentifier && formatPayeeAddress(payment.counterPartyIdentifier.identifierValue),
    payment.counterPartyBankName,
    payment.counterPartyBIC,
    payment.counterPartyBankAccountNumber,
    movement === ActivityMovement.Debit && payment.counterPartyAccountNumber,
  ].filter(Boolean);
  // A lender is both payee and bank.
  const counterParty = [...new Set(lines)].join('\n');
  // A loan repayment shows a fixed text in place of the account's name.
  const own = category === 'LoanRepayment' ? t('payment.loanRepayment.accountName') : accountName;
  const [from, to] = movement === ActivityMovement.Credit ? [counterParty, own] : [own, counterParty];
  // Whoever asked for the money wrote the message too.
  const author =
    payment.purpose === ActivityPaymentTransactionPurpose.PaymentRequest &&
    (movement === ActivityMovement.Credit ? 'yourMessage' : 'theirMessage');
  // What leaves a shared account comes from none of the customer's own.
  const ownNumber =
    movement === ActivityMovement.Debit && mainAccount !== null && account && !isCreditAccount(account)
      ? mainAccount
        ? `${mainAccount.branchCode}-${MASK}${mainAccount.accountNumber.slice(MASK.length)}`
        : AWAITED
      : undefined;

  // Only the three middle rows are filtered. From and to stay even when their value is an empty
  // string, so the reader sees both ends. `author` is false unless this is a payment request,
  // which makes the label fall back to `message`.
  return [
    { label: t('payment.field.from'), value: from },
    ...[
      { label: t('transactions.activityDetail.fields.ownAccountNumber'), value: ownNumber },
      {
        label: t('transactions.activityDetail.fields.merchantReferenceNumber'),
        value: payment.merchantReferenceNumber,
      },
      { label: t(`transactions.activityDetail.fields.${author || 'message'}`), value: payment.message },
    ].filter(({ value }) => value),
    { label: t('payment.field.to'), value: to },
  ];
}

export const getReferenceRow = (t: TranslationFunction, value: string): InfoRowProps => ({
  label: t('transactions.activityDetail.fields.referenceNumber'),
  value,
});

/**
 * The result is a fixed pair, so a caller can place the two rows apart. Mind the parameters: the
 * quote currency comes before the base currency, and as both are strings, swapping them still
 * compiles.
 */
export function getExchangeInfoRows(
  showExchangeRate: boolean,
  referenceNumber: string,
  quoteCurrency: string,
  baseCurrency: string,
  t: TranslationFunction,
  rate?: number | null,
  fxMarkupRate?: number | null,
): [InfoRowProps, InfoRowProps | undefined] {
  const reference = getReferenceRow(t, referenceNumber);
  // A rate of 0 counts as missing, just like null.
  if (!showExchangeRate || !rate) return [reference, undefined];

  const markup = fxMarkupRate
    ? `\n${t('transactions.activityDetail.fields.fxMarkupRate', { fxMarkupRate: floatToPercent(fxMarkupRate) })}`
    : '';
  // With base USD and quote HKD this reads "1 USD = … HKD". A markup follows on a second line of
  // the same value, and one of 0 or null adds nothing.
  const value = `1 ${baseCurrency} = ${formatDecimal(rate, 4)} ${quoteCurrency}${markup}`;
  return [reference, { label: t('transactions.activityDetail.fields.exchangeRate'), value }];
}

/**
 * The amount goes through `convertActivityAmount` with its movement before it is formatted, so
 * callers pass it as recorded.
 */
export function getAmountDescription(
  isShown: boolean,
  amount: number,
  movement: ActivityMovement,
  currencyCode: string,
) {
  if (!isShown) return undefined;
  return (
    <Text type="Label1BoldBlack" mb="XS">
      {formatCurrency(convertActivityAmount(amount, movement), currencyCode)}{' '}
      <Text type="BodyLightGrey700">{currencyCode}</Text>
    </Text>
  );
}

/**
 * `undefined` is in the value type because the lookup accepts any type name, and the compiler then
 * insists on a check for kinds that have no fee text.
 */
const FEE_TEXTS: Record<string, TextKey | undefined> = {
  ActivityMerchantCardTransaction: 'transactions.activityDetail.fields.crossBorderFeeRate',
  ActivityRefundCardTransaction: 'transactions.activityDetail.fields.crossBorderFeeRateDeduction',
};

/**
 * Gives undefined for a kind outside the table, and also for a rate of null or 0, so no text about
 * a zero fee appears.
 */
export function getCrossBorderFeeDescription(
  record: { __typename: string; crossBorderFeeRate?: number | null },
  t: TranslationFunction,
) {
  const key = FEE_TEXTS[record.__typename];
  return key && record.crossBorderFeeRate
    ? t(key, { crossBorderFeeRate: floatToPercent(record.crossBorderFeeRate) })
    : undefined;
}

/** The customer's own end of a record. */
export function useAccountRow({ account, currencyCode, movement }: ActivityCommonFragment): InfoRowProps {
  const t = useTranslation();
  const value = useInvestmentOrAccountName(currencyCode, account);
  return { label: t(movement === ActivityMovement.Credit ? 'payment.field.to' : 'payment.field.from'), value };
}
