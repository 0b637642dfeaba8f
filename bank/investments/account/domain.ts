/*
 * Ties the investment account into the bank: seeded tax forms, the forms' due work, what
 * offboarding requires and closes, and the GraphQL operations. Enabling US trading and revoking
 * consent change the account record in place, then publish an update event. Both ways of closing
 * end in `closeInvestmentAccount`, but the customer's own deletion tests the checklist first,
 * while the offboarding closure closes without asking again.
 */
import { currentCustomer } from '../../customer/customer.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import type { Requirement } from '../../offboarding/DomainClosure.ts';
import { checkMayBuy } from '../permissions/permissions.ts';
import { activeInvestmentAccountOf, investmentAccountOf } from '../signUp/investmentAccounts.ts';
import { closeInvestmentAccount, closingChecklistOf } from './closing.ts';
import { dueTaxForms, keepTaxForm } from './taxForm.ts';

function activeAccount(context: Context) {
  const account = activeInvestmentAccountOf(context.bank, currentCustomer(context).id);
  if (!account) throw new BankError('ERR_IAMS_140', 'There is no active investment account.');
  return account;
}

const APPLICATION_ENDS: Requirement = {
  key: 'investmentApplication',
  section: 'BEFORE_YOU_GO',
  title: { en: 'Your investment account application ends', zh: '投資戶口申請將會終止' },
  advice: {
    en: 'We’re still reviewing it. If your Kiv account closes first, it can’t go on.',
    zh: '申請仍在審批中。如你先結束 Kiv 戶口，申請將不能繼續。',
  },
  destination: 'INVESTMENTS',
  isDone: false,
};

export const investmentAccountCare: Domain = {
  name: 'investmentAccountCare',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    for (const account of bank.state.investmentAccounts) {
      const customer = bank.state.customers[account.customerId];
      if (customer && account.usTrading) keepTaxForm(customer, account);
    }
  },
  dueWork: dueTaxForms,
  closure: {
    requirements(bank, customerId) {
      // A pending application is answered with its notice alone. That notice has `isDone` fixed at
      // false, so it informs the customer and can't be ticked off.
      if (investmentAccountOf(bank, customerId)?.status === 'PENDING') return [APPLICATION_ENDS];
      if (!activeInvestmentAccountOf(bank, customerId)) return [];
      // `hasCash` is not read here, so money left in the account doesn't keep this step from being
      // done.
      const { hasInvestments, hasOpenOrders } = closingChecklistOf(bank, customerId);
      return [
        {
          key: 'investments',
          section: 'PRODUCTS',
          title: { en: 'Sell or move your investments', zh: '賣出或轉出你的投資' },
          advice: {
            en: 'Cancel open orders, then sell what you hold or transfer it to another broker. Dividends that you are still owed have to arrive first.',
            zh: '先取消未完成的交易指示，再賣出持有的投資，或將其轉至其他券商。尚未派發的股息須先到賬。',
          },
          destination: 'INVESTMENTS',
          isDone: !hasInvestments && !hasOpenOrders,
        },
      ];
    },
    close(bank, customerId) {
      const account = investmentAccountOf(bank, customerId);
      // A missing or already closed account is passed over, so closing twice publishes nothing
      // more. A pending application goes through the same steps as an active account.
      if (account?.status === 'ACTIVE' || account?.status === 'PENDING') closeInvestmentAccount(bank, account);
    },
  },
  scenarios: [
    {
      name: 'consent-revoked',
      group: 'Investments',
      description: 'The consent that buying needs has been withdrawn.',
      apply(bank, { id }) {
        const account = activeInvestmentAccountOf(bank, id);
        if (account) account.hkidrConsentRevoked = true;
      },
    },
  ],
  resolvers: {
    Query: {
      investmentOffboardingChecklist: (_, __, context) => closingChecklistOf(context.bank, currentCustomer(context).id),
    },
    Mutation: {
      enableInvestmentAccountUsTrading(_, { input }, context) {
        const account = activeAccount(context);
        if (account.id !== input.accountId) throw forbidden('investment account');
        // The tax form that goes with it is not for US taxpayers.
        checkMayBuy(currentCustomer(context), account);
        account.usTrading = true;
        // The form's validity is counted from this moment: signed in mid-2024, it gives 2024 + 3
        // and lasts to 2027-12-31.
        account.usTradingSince = context.bank.clock.now().toISOString();
        // This replaces the whole form, which also drops the `endedOn` of one that ended early. If
        // that stayed, the new form would count as ended on the old day.
        keepTaxForm(currentCustomer(context), account);
        context.bank.publish(account.customerId, 'InvestmentAccountUpdatedEvent', {});
        return account;
      },
      revokeInvestmentAccountConsent(_, __, context) {
        const account = activeAccount(context);
        account.hkidrConsentRevoked = true;
        context.bank.publish(account.customerId, 'InvestmentAccountUpdatedEvent', {});
        return account;
      },
      deleteInvestmentAccount(_, __, context) {
        const customer = currentCustomer(context);
        const account = investmentAccountOf(context.bank, customer.id);
        if (!account) throw forbidden('investment account');
        // A repeated deletion gets the closed account back, with no second event or message. This
        // has to come before the checklist, which could otherwise refuse it.
        if (account.status === 'CLOSED') return account;
        if (!closingChecklistOf(context.bank, account.customerId).isReadyForOffboarding)
          throw new BankError('ERR_IAMS_148', 'The account still holds investments, orders or cash.');
        // The wording is chosen before closing, which sets the status to CLOSED. Read afterwards,
        // a cancelled application would be reported as a closed account.
        const deed =
          account.status === 'PENDING'
            ? { en: 'Cancel your application for an investment account', zh: '取消投資戶口申請' }
            : { en: 'Close your investment account', zh: '結束你的投資戶口' };
        closeInvestmentAccount(context.bank, account);
        tellOfDeed(context.bank, customer, deed);
        return account;
      },
    },
  },
};
