/*
 * Joins the additional documents, the US tax form and the statements of investment accounts to the
 * bank's API, its seeding and its due work. The resolvers start from the current customer, so an
 * id in the input can only select among that customer's own papers. PDFs are written when asked
 * for and not kept.
 */
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { writePdf } from '../../documents/writePdf.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { later, SECOND } from '../../frame/time.ts';
import { taxFormSignedOn } from '../account/taxForm.ts';
import { investmentAccountOf } from '../signUp/investmentAccounts.ts';
import {
  createDocumentForm,
  documentsOf,
  dueDocumentReviews,
  noteRequest,
  ownInvestmentAccount,
} from './additionalDocuments.ts';
import { investmentStatementsOf, w8BenOf } from './papers.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** When the form of an investment account will be ready to read, by the account's id. */
    w8BenFormsReadyAt: Record<string, string>;
  }
}

const PREPARATION_TIME = 2 * SECOND;

export const investmentDocuments: Domain = {
  name: 'investmentDocuments',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.requestedInvestmentDocuments = [];
    bank.state.w8BenFormsReadyAt = {};
    // The list must exist by now, as noteRequest filters it. If the account isn't there yet, no
    // request is noted and no error raised.
    const franks = investmentAccountOf(bank, CAST.frankie.id);
    if (franks) noteRequest(bank, franks, ['ADDRESS_PROOF']);
  },
  dueWork: dueDocumentReviews,
  resolvers: {
    Query: {
      investmentAccountAdditionalDocuments: (_, { input }, context) =>
        documentsOf(context.bank, ownInvestmentAccount(context, input.accountId)),
      async investmentW8BenForm(_, __, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        const account = investmentAccountOf(bank, customer.id);
        if (!account) return null;

        const now = bank.clock.now();
        // The first request fixes the time and later ones reuse it; a new time on each request
        // would keep the form PREPARING for ever. Asked for at 12:00:00, it is ready from
        // 12:00:02.
        const readyAt = bank.state.w8BenFormsReadyAt[account.id] ?? later(now, PREPARATION_TIME);
        bank.state.w8BenFormsReadyAt[account.id] = readyAt;
        const isReady = readyAt <= now.toISOString();
        return {
          status: isReady ? 'READY' : 'PREPARING',
          type: taxFormSignedOn(account) ? 'SIGNED' : 'UNSIGNED',
          pdfBase64: isReady ? await writePdf(w8BenOf(customer, account)) : null,
        };
      },
      investmentAccountStatements: (_, __, context) => investmentStatementsOf(context.bank, currentCustomer(context)),
      async investmentAccountStatementDocument(_, { id }, context) {
        // An unknown id and another customer's id end in the same refusal. document() is called
        // for the chosen statement only.
        const statement = investmentStatementsOf(context.bank, currentCustomer(context)).find((own) => own.id === id);
        if (!statement) throw forbidden('statement');
        return { id, pdfBase64: await writePdf(statement.document()) };
      },
    },
    Mutation: {
      initInvestmentAccountDocumentUpload: (_, { input }, context) => createDocumentForm(context, input),
    },
  },
};
