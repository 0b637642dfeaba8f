import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { dayOf, endOfDay, later } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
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

export function lastDayOfTaxForm({ openedAt, usTradingSince = openedAt }: InvestmentAccount): string {
  const signedIn = Number(dayOf(usTradingSince).slice(0, 4));
  return `${signedIn + YEARS_OF_VALIDITY}-12-31`;
}

/** Trading US stocks rests on the form, so it ends with it until the customer has signed another. */
export function* dueTaxForms(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.investmentAccounts) {
    if (account.status !== 'ACTIVE' || !account.usTrading) continue;
    yield {
      at: later(endOfDay(lastDayOfTaxForm(account)), 1),
      run() {
        account.usTradingSince ??= account.openedAt;
        account.usTrading = false;
        notify(bank, account.customerId, 'INVEST_TAX_FORM_ENDED', {
          title: { en: 'Sign Form W-8BEN again', zh: '請重新簽署 W-8BEN 表格' },
          body: {
            en: 'Your form was valid until the end of the year. To go on trading US stocks, turn on US trading again. What you hold stays yours.',
            zh: '你的表格已於年底到期。如要繼續買賣美股，請重新啟用美股交易。你持有的股票不受影響。',
          },
          data: {},
        });
        bank.publish(account.customerId, 'InvestmentAccountUpdatedEvent', {});
      },
    };
  }
}
