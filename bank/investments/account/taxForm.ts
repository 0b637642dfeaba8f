import { bareTaxId } from '../../customer/answers/parseTaxInfo.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { dayOf, endOfDay, later } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { barriersToBuying } from '../permissions/permissions.ts';
import type { InvestmentAccount } from '../signUp/investmentAccounts.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_TAX_FORM_ENDED: Record<string, never>;
  }
}

/** When the customer signed their latest form, which may have ended since. Nothing if they never have. */
export const taxFormSignedOn = ({ openedAt, usTrading, usTradingSince }: InvestmentAccount): string | undefined =>
  usTrading || usTradingSince ? dayOf(usTradingSince ?? openedAt) : undefined;

/** Form W-8BEN is valid until the end of the third calendar year after the one in which it was signed. */
const YEARS_OF_VALIDITY = 3;

export function lastDayOfTaxForm({ openedAt, usTradingSince = openedAt, taxForm }: InvestmentAccount): string {
  if (taxForm?.endedOn) return taxForm.endedOn;
  const signedIn = Number(dayOf(usTradingSince).slice(0, 4));
  return `${signedIn + YEARS_OF_VALIDITY}-12-31`;
}

/** What the customer declares on the form. */
export const taxDeclarationOf = (customer: Customer) => ({
  firstName: customer.firstName,
  lastName: customer.lastName,
  chineseName: customer.chineseName,
  dateOfBirth: customer.dateOfBirth,
  nationalities: customer.nationalities.toSorted(),
  residence: customer.residentialAddress?.countryCodeISO2,
  taxNumbers: customer.taxInfo
    .map(({ country, taxId }) => ({ country, taxId }))
    .sort((a, b) => a.country.localeCompare(b.country)),
});

/** The form is kept as it was signed. */
export function keepTaxForm(customer: Customer, account: InvestmentAccount): void {
  account.taxForm = { declaration: taxDeclarationOf(customer) };
}

type TaxForm = NonNullable<InvestmentAccount['taxForm']>;

/** What it says, however its numbers are written. */
const meaningOf = ({ taxNumbers, ...declaration }: TaxForm['declaration']) =>
  // What isn't known has no key after a restart.
  JSON.stringify([declaration, taxNumbers.map(({ country, taxId = '' }) => [country, bareTaxId(taxId)])]);

const hasChanged = (customer: Customer, { declaration }: TaxForm) =>
  meaningOf(taxDeclarationOf(customer)) !== meaningOf(declaration);

const REASONS = {
  expired: { en: 'Your form was valid until the end of the year.', zh: '你的表格已於年底到期。' },
  changed: {
    en: 'Your details have changed since you signed it, so the form has ended.',
    zh: '你的個人資料在簽署後有所更改，表格因此失效。',
  },
};

function endTaxForm(bank: Bank, customer: Customer, account: InvestmentAccount, reason: keyof typeof REASONS) {
  account.usTradingSince ??= account.openedAt;
  account.usTrading = false;
  if (reason === 'changed' && account.taxForm) account.taxForm.endedOn = bank.clock.today();

  const { en, zh } = REASONS[reason];
  const mayNotSign = barriersToBuying(customer, account).length > 0;
  notify(
    bank,
    customer.id,
    'INVEST_TAX_FORM_ENDED',
    mayNotSign
      ? {
          title: { en: 'Your Form W-8BEN has ended', zh: '你的 W-8BEN 表格已失效' },
          body: { en: `${en} What you hold stays yours.`, zh: `${zh}你持有的股票不受影響。` },
          data: {},
        }
      : {
          title: { en: 'Sign Form W-8BEN again', zh: '請重新簽署 W-8BEN 表格' },
          body: {
            en: `${en} To buy US stocks again, turn on US trading. You can still sell what you hold.`,
            zh: `${zh}如要再次買入美股，請重新啟用美股交易。你仍可賣出持有的股票。`,
          },
          data: {},
        },
  );
  bank.publish(customer.id, 'InvestmentAccountUpdatedEvent', {});
}

/** Trading US stocks rests on the form, so it ends with it until the customer has signed another. */
export function* dueTaxForms(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.investmentAccounts) {
    const customer = bank.state.customers[account.customerId];
    const isOpen = account.status === 'ACTIVE' || account.status === 'PENDING';
    if (!isOpen || !account.usTrading || !customer) continue;
    const { openedAt, taxForm } = account;

    if (!taxForm) {
      // It was signed with the application. This comes before the next request, which may change the customer's details.
      yield { at: openedAt, run: () => keepTaxForm(customer, account) };
    } else if (account.status === 'ACTIVE') {
      const end = (reason: keyof typeof REASONS) => () => endTaxForm(bank, customer, account, reason);
      if (hasChanged(customer, taxForm)) yield { at: openedAt, run: end('changed') };
      else yield { at: later(endOfDay(lastDayOfTaxForm(account)), 1), run: end('expired') };
    }
  }
}
