import { billRulesOf } from '../../bills/billRules.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { instructionsOf } from '../../payments/transfers/instructions.ts';

/** A merchant, or an account at a bank. The last digits of the number will do. */
interface Creditor {
  readonly name: Wording;
  readonly merchantNo?: string;
  readonly bankCode?: string;
  readonly accountNumber: string;
}

/** Whoever has a loan pay a debt may have planned to pay it themselves. They alone know what is still owed there. */
export function tellOfPlannedBesides(bank: Bank, customerId: string, creditor: Creditor): void {
  const { name, merchantNo, bankCode, accountNumber } = creditor;
  const isPlanned =
    billRulesOf(bank, customerId).some(
      ({ order }) => order.merchantNo === merchantNo && order.billAccount.endsWith(accountNumber),
    ) ||
    instructionsOf(bank, customerId).some(
      ({ order: { recipient } }) => recipient.bankCode === bankCode && recipient.accountNumber.endsWith(accountNumber),
    );
  if (!isPlanned) return;
  notify(bank, customerId, 'UPCOMING_PAYMENT_TRANSACTION', {
    title: { en: 'Don’t pay twice', zh: '請勿重複付款' },
    body: {
      en: `Your loan has paid ${name.en}. If you owe nothing more there, stop what you’ve planned to pay yourself.`,
      zh: `貸款已代你向 ${name.zh} 付款。如已毋須再付，請取消你自行預設的付款。`,
    },
    data: {},
  });
}
