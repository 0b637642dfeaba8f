import { statementOf } from '../credit/billing.ts';
import { findCreditAccount, findCreditAccountAt } from '../credit/creditAccounts.ts';
import { currentCustomer } from '../customer/customer.ts';
import { sendLetter } from '../customer/sendLetter.ts';
import { writePdf } from '../documents/writePdf.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Context, Domain } from '../frame/domain.ts';
import { startOfDay } from '../frame/time.ts';
import { nextCutOff } from './periods.ts';
import { monthIn, statementsOf } from './statements.ts';

function checkOwnCredit(context: Context, accountId: string) {
  if (!findCreditAccountAt(context.bank, currentCustomer(context).id, accountId)) throw forbidden('credit account');
}

export const statements: Domain = {
  name: 'statements',
  schema: new URL('./schema.graphql', import.meta.url),
  closure: {
    close(bank, customerId) {
      const today = bank.clock.today();
      sendLetter(bank, customerId, {
        en: `Your statement for ${monthIn('en-GB', today)} is enclosed. It is the last one.`,
        zh: `隨函附上你的${monthIn('zh-HK', today)}月結單，這亦是最後一份。`,
      });
    },
  },
  resolvers: {
    Query: {
      statements(_, { input }, context) {
        if (input.accountId) checkOwnCredit(context, input.accountId);
        return statementsOf(context.bank, currentCustomer(context), input.accountType);
      },
      async statementDocument(_, { id }, context) {
        const statement = (['CASA', 'CREDIT'] as const)
          .flatMap((accountType) => statementsOf(context.bank, currentCustomer(context), accountType))
          .find((own) => own.id === id);
        if (!statement) throw forbidden('statement');
        return { ...statement, pdfBase64: await writePdf(statement.document()) };
      },
      creditAccountStatement(_, __, context) {
        const account = findCreditAccount(context.bank, currentCustomer(context).id);
        const statement = account && statementOf(context.bank, account);
        if (!statement) return null;
        return {
          id: statement.id,
          currentStatementBalance: statement.balance,
          minimumAmountDue: statement.minimumDue,
          cutOffDate: statement.cutOffDate,
          paymentDueDate: statement.dueDate,
          nextStatementCutOffDate: startOfDay(nextCutOff(context.bank)),
        };
      },
      creditAccountStatementSchedule(_, { input }, context) {
        checkOwnCredit(context, input.accountId);
        return { cutOffDate: startOfDay(nextCutOff(context.bank)) };
      },
    },
  },
};
