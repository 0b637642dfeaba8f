import { findCreditAccount } from '../credit/creditAccounts.ts';
import { currentCustomer } from '../customer/customer.ts';
import { writePdf } from '../documents/writePdf.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Context, Domain } from '../frame/domain.ts';
import { addDays, startOfDay } from '../frame/time.ts';
import { billOf, creditPeriodsOf, DAYS_TO_PAY, nextCutOff } from './periods.ts';
import { statementsOf } from './statements.ts';

const creditAccountOf = (context: Context) => findCreditAccount(context.bank, currentCustomer(context).id);

function checkOwnCredit(context: Context, accountId: string) {
  if (creditAccountOf(context)?.id !== accountId) throw forbidden('credit account');
}

export const statements: Domain = {
  name: 'statements',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    const dueInTenDays = addDays(bank.clock.today(), 10 - DAYS_TO_PAY);
    bank.state.creditCutOffDay = Math.min(27, Number(dueInTenDays.slice(8)));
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
        const account = creditAccountOf(context);
        const [period] = account ? creditPeriodsOf(context.bank, account.id) : [];
        if (!account || !period) return null;
        const { balance, minimum, dueDay } = billOf(context.bank, account.id, period);
        return {
          currentStatementBalance: balance,
          minimumAmountDue: minimum,
          cutOffDate: startOfDay(period.last),
          paymentDueDate: startOfDay(dueDay),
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
