import type { Wording } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import { isUsTaxpayer } from '../../customer/usTaxpayer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentRejectionReason } from '../../frame/schema.generated.ts';
import { ageOn } from '../../frame/time.ts';

/** From this age on, an account is opened with an adviser and not in the app. */
const SENIOR_AGE = 65;

/** Whom the bank opens no account for in the app, whatever they answer. */
export const reasonsAgainst = (bank: Bank, customer: Customer) => ({
  TOO_OLD: ageOn(customer.dateOfBirth, bank.clock.today()) >= SENIOR_AGE,
  US_TAXPAYER: isUsTaxpayer(customer),
});

export const firstOf = <Reason extends string>(reasons: Record<Reason, boolean>): Reason | undefined =>
  (Object.keys(reasons) as Reason[]).find((reason) => reasons[reason]);

export const REJECTIONS: Record<InvestmentRejectionReason, Wording> = {
  TOO_OLD: {
    en: 'If you’re 65 or over, an adviser opens the account with you. Please call or chat with us.',
    zh: '65 歲或以上客戶須由專員協助開戶，請致電我們或與我們對話。',
  },
  US_TAXPAYER: {
    en: 'We can’t offer investment accounts to US taxpayers.',
    zh: '我們暫未能為美國納稅人提供投資戶口。',
  },
  DETAILS_UNCONFIRMED: {
    en: 'We couldn’t confirm all the details that you gave us. Please check them and apply again.',
    zh: '我們未能核實你提供的部分資料。請核對後再次申請。',
  },
};
