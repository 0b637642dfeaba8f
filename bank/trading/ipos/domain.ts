/*
 * Connects applications for new shares to the bank: its queries and mutations, its timed work, and
 * what other parts ask about a customer. Both mutations go through `executePayment`, which is
 * given `apply` or `change` to run, and then answer with a receipt looked up by request id. The
 * request id is therefore the link between a call and its application, and a mutation without one
 * is refused before anything is executed.
 */
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { apply, change, dueApplications, findOffering, refusalOf, undecidedApplicationsOf } from './applications.ts';
import { itemOf } from './items.ts';
import { amountFor, dueOfferings, optionsOf } from './offerings.ts';
import { prospectuses } from './prospectus.ts';
import { seed } from './seed.ts';

/**
 * Looks through rejected applications too, unlike `applicationOf`, so that a rejection can be
 * reported. The figures are those that stand now: asked with the id of a first request for 200
 * shares, after a change to 400, it gives 400.
 */
function receiptOf({ bank, ...context }: Context, requestId: string) {
  const { id } = currentCustomer({ bank, ...context });
  const application = bank.state.ipoApplications.find(
    ({ customerId, requestIds }) => customerId === id && requestIds.includes(requestId),
  );
  if (!application) return null;
  const { ipoId, lots, decision, isRejected } = application;
  return {
    ipoId,
    numberOfSharesApplied: lots * findOffering(bank, ipoId).boardLotSize,
    outcome: decision ? ('PROCESSING' as const) : isRejected ? ('REJECTED' as const) : ('ACCEPTED' as const),
  };
}

/**
 * Narrows the optional id to a string, so the mutations fail early without one.
 */
function requestOf({ requestId }: Context): string {
  if (!requestId) throw invalidInput('The request has no id.');
  return requestId;
}

/**
 * For the mutations, where a missing receipt is an error; the query gives null instead.
 */
function takenOn(context: Context) {
  const receipt = receiptOf(context, requestOf(context));
  if (!receipt) throw invalidInput('There is no such application.');
  return receipt;
}

export const ipos: Domain = {
  name: 'ipos',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  routes: [prospectuses],
  // Allotted shares are positions, which the holdings domain reports, so this one never says
  // invested. An application counts as open until its listing morning, even if it was allotted
  // nothing.
  investmentsOf: (bank, customerId) => ({
    isInvested: false,
    hasOpenOrders: bank.state.ipoApplications.some(
      (application) => application.customerId === customerId && !application.isRejected && !application.isListed,
    ),
  }),
  // Applications depend only on the right to buy, so for any other kind of ending there is nothing
  // to withdraw.
  dependents: (bank, { kind, customerId }) => (kind === 'buying' ? undecidedApplicationsOf(bank, customerId) : []),
  // Passes true so that customers are notified; the default is silent.
  dueWork: (bank) => [...dueOfferings(bank), ...dueApplications(bank, true)],
  histories: ({ ipoOfferings }) => [ipoOfferings],
  resolvers: {
    Query: {
      investmentIpos(_, { input: { statuses } }, context) {
        const { bank } = context;
        const { id } = currentCustomer(context);
        // An offering for which `itemOf` gives nothing for this customer drops out of the list.
        const items = bank.state.ipoOfferings.flatMap((offering) => itemOf(bank, id, offering) ?? []);
        return {
          items: items
            // Whoever has just applied looks among what they have applied for.
            .filter(
              ({ status, isProcessing }) => statuses.includes(status) || (isProcessing && statuses.includes('APPLIED')),
            )
            .sort((a, b) =>
              a.status === 'LISTED'
                ? b.ipo.listingDate.localeCompare(a.ipo.listingDate)
                : a.ipo.deadlineDatetime.localeCompare(b.ipo.deadlineDatetime),
            ),
        };
      },
      investmentIpo(_, { id }, context) {
        const item = itemOf(context.bank, currentCustomer(context).id, findOffering(context.bank, id));
        // An offering that exists but has nothing to show this customer is refused as closed,
        // while an unknown id already fails in `findOffering`.
        if (!item) throw refusalOf('CLOSED');
        return item;
      },
      investmentIpoApplicationOfRequest: (_, { requestId }, context) => receiptOf(context, requestId),
    },
    Mutation: {
      async createInvestmentIpoApplication(_, { input }, context) {
        const offering = findOffering(context.bank, input.ipoId);
        const requestId = requestOf(context);
        const shares = input.numberOfSharesApplied;
        await executePayment(context, {
          operation: 'createInvestmentIpoApplication',
          requestId,
          amount: amountFor(offering, shares / offering.boardLotSize),
          knownRefusal: () => refusalOf('DECLINED'),
          execute(execution) {
            // Worked out when the payment is executed, and passed in so that `lotsIn` can refuse
            // any other number.
            const offered = optionsOf(offering).map(({ numberOfLots }) => numberOfLots);
            return apply(execution, offering, { shares, requestId, offered });
          },
        });
        // Reads the state rather than a result of the execution, so an application still awaiting
        // its decision is answered as PROCESSING.
        return takenOn(context);
      },
      async modifyInvestmentIpoApplicationMock(_, { ipoId, input }, context) {
        const offering = findOffering(context.bank, ipoId);
        const requestId = requestOf(context);
        await executePayment(context, {
          operation: 'modifyInvestmentIpoApplicationMock',
          requestId,
          amount: null,
          knownRefusal: () => refusalOf('DECLINED'),
          execute(execution) {
            const offered = optionsOf(offering).map(({ numberOfLots }) => numberOfLots);
            // The spread also hands on the number the customer reviewed, which `change` compares
            // with what they can see.
            return change(execution, offering, { ...input, shares: input.offerShares, requestId, offered });
          },
        });
        return takenOn(context);
      },
    },
  },
};
