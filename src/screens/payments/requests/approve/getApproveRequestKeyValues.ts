import { amountWithCurrency } from '#/components/numbers/money';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { KORVEL_BANK_NAME } from '#/domain/payments/payees/banks/bankCodes';
import type { ApproveRequestData } from '#/domain/payments/requests/approveRequestFlow';
import {
  presentRows,
  ConfirmationKeyTitles as Titles,
} from '#/domain/payments/transfers/confirmation/confirmationRows';

export function getApproveRequestKeyValues(
  t: TranslationFunction,
  { receivedRequest, fromAccount }: ApproveRequestData,
) {
  const { requesterName, amount, currency, description } = receivedRequest;
  return presentRows([
    { keyTitle: t(Titles.TO), value: requesterName },
    { keyTitle: t(Titles.BANK), value: KORVEL_BANK_NAME },
    fromAccount && { keyTitle: t(Titles.FROM), value: getAccountName(t, fromAccount) },
    amount && { keyTitle: t(Titles.AMOUNT), value: amountWithCurrency(amount, currency) },
    description && { keyTitle: t(Titles.DESCRIPTION), value: description, multipleLines: true },
  ]);
}
