/*
 * Registers overseas transfers with the bank as a domain: resolvers for the customer's requests,
 * and hooks that the frame uses for closing customers, due work, histories and practice scenarios.
 * A request's customer comes from its context, and resolvers pass that id, or the context itself,
 * to the modules that hold the rules. Both form mutations take a quote id, so requestRemitQuote
 * has to come before them. Recipients and instructions are linked: saving or deleting a recipient
 * is followed by an update of the instructions that pay it.
 */
import { CAST } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Context, Domain, Resolvers } from '../frame/domain.ts';
import { HOUR, later, MINUTE } from '../frame/time.ts';
import { CURRENCIES, hkdPerUnit } from '../fx/rates.ts';
import { setLimits } from '../payments/limits/limits.ts';
import { ordersToPayee } from '../payments/payees/payees.ts';
import { refusal } from '../payments/refusal.ts';
import { maintenanceFor } from './availability.ts';
import { describeMainlandInstruction, describeScheduledRemit } from './describeInstruction.ts';
import {
  cancelInstruction,
  dueOverseasInstructions,
  listedOverseas,
  overseasInstructionsOf,
  ownInstruction,
  updateInstructionsTo,
} from './instructions.ts';
import { lookUpMainlandNumber } from './mainland.ts';
import { createRemittance, createScheduledRemit, executeCrossBorderPayment, remitPostingOf } from './orders.ts';
import { dueStages, type RemittanceDetails } from './outgoing.ts';
import { compareWithOthers, rangeOf } from './pricing.ts';
import { addQuote, ownQuote, termsOf } from './quotes.ts';
import { describeForm, listValues, recipientForm, toValues, transferForm } from './recipients/forms.ts';
import {
  describeRecipient,
  isBusiness,
  ownRecipient,
  recipientsOf,
  removeRecipient,
  saveRecipient,
} from './recipients/recipients.ts';
import { describeRemittance } from './remittances.ts';
import { seedRemit, sendOneInEachStatus } from './seed.ts';

declare module '../frame/domain.ts' {
  // Tells the type checker what the field resolvers below receive as their parent object.
  // Remittance leaves out price, so a resolver cannot read it from there.
  interface Sources {
    InternationalRecipient: ReturnType<typeof describeRecipient>;
    Remittance: Omit<RemittanceDetails, 'price'>;
  }
}

/**
 * Taking the id from the context, not from arguments, keeps a client from asking for somebody
 * else's data by naming another customer.
 */
const idOf = (context: Context) => currentCustomer(context).id;

const resolvers: Resolvers = {
  Query: {
    internationalRecipients: (_, __, context) => recipientsOf(context.bank, idOf(context)).map(describeRecipient),
    // These figures do not depend on who asks, so the context is unused.
    currencyPairParameters: () =>
      CURRENCIES.map((currency) => ({ currency, ...rangeOf(currency), hkdRate: hkdPerUnit(currency) })),
    tsaasMaintenanceSchedule: (_, __, context) => maintenanceFor(context.bank, idOf(context)),
    remitPosting: (_, { requestId }, context) => remitPostingOf(context, requestId),
    remittance: (_, { id }, context) => describeRemittance(context.bank, idOf(context), id),
    // Without a recipientId the second filter lets everything through, giving all of the
    // customer's scheduled remittances. The filter on kind comes first because a mainland
    // instruction has an order in place of a recipient.
    internationalScheduledRemits: (_, { input: { recipientId } }, context) =>
      overseasInstructionsOf(context.bank, idOf(context))
        .filter((each) => each.kind === 'remit')
        .filter(({ recipient }) => !recipientId || recipient.id === recipientId)
        .map((each) => describeScheduledRemit(context.bank, each)),
    internationalScheduledRemit: (_, { id }, context) =>
      describeScheduledRemit(context.bank, ownInstruction(context, 'remit', id)),
    crossBorderInstructions: (_, __, context) =>
      overseasInstructionsOf(context.bank, idOf(context))
        .filter((each) => each.kind === 'mainland')
        .map((each) => describeMainlandInstruction(context.bank, each)),
    crossBorderInstruction: (_, { id }, context) =>
      describeMainlandInstruction(context.bank, ownInstruction(context, 'mainland', id)),
  },
  Mutation: {
    requestRemitQuote(_, { input }, context) {
      const { recipientId, targetCurrency } = input;
      // A recipient takes one currency, so a quote for USD to a EUR recipient is refused before it
      // is stored. A quote may also be asked for without a recipient, and then this check is
      // skipped.
      if (recipientId && ownRecipient(context.bank, idOf(context), recipientId).currency !== targetCurrency)
        throw refusal('CurrencyNotAccepted');
      const quote = addQuote(context.bank, idOf(context), termsOf(input), recipientId);
      // The comparisons are worked out for this answer and added to a copy, so the stored quote
      // does not carry them.
      return { ...quote, comparisons: compareWithOthers(quote) };
    },
    generateRecipientRequirement(_, { input }, context) {
      // The quote itself is not used here. The call is made so that a refusal over the quote id
      // ends the request before a form is built.
      ownQuote(context.bank, idOf(context), input.quoteId);
      // The form is built from the answers so far, since one answer can change which fields are
      // asked for next. The client therefore sends its details again as they grow.
      return describeForm(recipientForm(input.currency, toValues(input.details)), input.language);
    },
    generateTransferRequirements(_, { input }, context) {
      ownQuote(context.bank, idOf(context), input.quoteId);
      const recipient = ownRecipient(context.bank, idOf(context), input.recipientAccountId);
      // The transfer form differs for businesses and persons, so the recipient has to be loaded
      // first.
      return describeForm(transferForm(isBusiness(recipient), toValues(input.transferOptions)), input.language);
    },
    createInternationalRecipient(_, { input }, context) {
      const recipient = saveRecipient(context, input);
      // Instructions carry their own recipient, as describeScheduledRemit reads it from there, so
      // a saved change has to be passed on to them or they would keep the old details.
      updateInstructionsTo(context.bank, recipient.id, recipient);
      return describeRecipient(recipient);
    },
    deleteInternationalRecipient(_, { recipientId }, context) {
      removeRecipient(context, recipientId);
      // Called without a replacement, in contrast to the save above. It runs after the removal, so
      // a removal that throws leaves the instructions untouched.
      updateInstructionsTo(context.bank, recipientId);
      return recipientId;
    },
    createRemittance: (_, { input }, context) => createRemittance(context, input),
    createScheduledRemit: (_, { input }, context) => createScheduledRemit(context, input),
    deleteScheduledRemitTransfer(_, { recurringRemittanceId }, context) {
      const { bank } = context;
      const instruction = ownInstruction(context, 'remit', recurringRemittanceId);
      // The description is made from what cancelInstruction returns, so the client sees the status
      // after cancelling.
      return describeScheduledRemit(bank, cancelInstruction(bank, instruction));
    },
    prepareCrossBorderPayment: (_, { input }, context) => lookUpMainlandNumber(context.bank, idOf(context), input),
    executeCrossBorderPayment: (_, { input }, context) => executeCrossBorderPayment(context, input),
    // Asking for the 'mainland' kind keeps the id of a scheduled remittance from being cancelled
    // through this mutation; deleteScheduledRemitTransfer does the same for 'remit'.
    cancelCrossBorderInstruction(_, { id }, context) {
      const { bank } = context;
      return describeMainlandInstruction(bank, cancelInstruction(bank, ownInstruction(context, 'mainland', id)));
    },
  },
  InternationalRecipient: {
    // The stored details serve twice: listed as plain values here, and used below to rebuild the
    // form in the language of the request, so labels are not stored with the recipient.
    details: ({ details }) => listValues(details),
    fields: ({ currency, details }, { language }) => describeForm(recipientForm(currency, details), language),
  },
  Remittance: {
    values: ({ options }) => listValues(options),
    fields: ({ recipient, options }, { language }) =>
      describeForm(transferForm(isBusiness(recipient), options), language),
  },
};

export const remit: Domain = {
  name: 'remit',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedRemit,
  resolvers,
  closure: {
    // Closing a customer marks instructions of both kinds as cancelled and keeps them in the list,
    // with their past transactions.
    close(bank, customerId) {
      for (const instruction of overseasInstructionsOf(bank, customerId)) instruction.isCancelled = true;
    },
  },
  // Only mainland instructions are offered here, since they point at a payee by identifier.
  // Remittances go to international recipients, which the mutations above keep in step.
  dependents: (bank, ending) =>
    ordersToPayee(
      bank,
      ending,
      bank.state.overseasInstructions.filter((each) => each.kind === 'mainland'),
    ),
  listedNames: listedOverseas,
  // Stages of transfers already under way are listed ahead of instructions whose run has come.
  dueWork: (bank) => [...dueStages(bank), ...dueOverseasInstructions(bank)],
  histories: ({ outgoing }) => [outgoing],
  scenarios: [
    {
      name: 'remit-maintenance',
      group: 'Whole bank',
      description: 'Remittances are under maintenance for two hours.',
      // The window starts a minute in the past so that it is open at once: applied at 10:00, it
      // runs from 09:59 to 12:00 on the bank's clock, and advancing that clock beyond the end
      // lifts it. Carmen is whitelisted, so checkMayRemit does not refuse her for maintenance
      // while others are refused.
      apply(bank) {
        bank.state.remitMaintenance = {
          startAt: later(bank.clock.now(), -MINUTE),
          endAt: later(bank.clock.now(), 2 * HOUR),
          whitelistedCustomerIds: [CAST.carmen.id],
        };
      },
    },
    {
      name: 'remit-no-limit',
      group: 'Money',
      description: 'No overseas transfer limit has been set.',
      // The limit is given as text, and '0' sets it to nothing instead of removing the entry.
      apply: (bank, { id }) => setLimits(bank, id, { overseasTransfer: '0' }),
    },
    {
      name: 'remit-every-status',
      group: 'Money',
      description: 'Pays in and sends seven small remittances, one in each status.',
      apply: (bank, { id }) => sendOneInEachStatus(bank, id),
    },
  ],
};
