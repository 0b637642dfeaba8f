import { languageOf } from '../../content/DomainContent.ts';
import { currentCustomer, fullNameOf } from '../../customer/customer.ts';
import { writePdf } from '../../documents/writePdf.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import type { PolicyInput } from '../../frame/schema.generated.ts';
import { isRefundedWhenCancelled, refundWhenCancelled } from '../lifecycle.ts';
import { dayOfPremium, isActive, ownPolicy, type PolicyOf } from '../policies.ts';
import { rebateToCome } from '../premiums.ts';
import type { ProductId } from '../productDetails.ts';
import { upcomingPaymentOf } from '../resolvers.ts';
import { cancelOnRequest, isCancellable } from './cancellation.ts';
import { claimsOf, findVisit, isClaimable, startVisit } from './claims.ts';
import { documentsOf, ownDocument } from './documents.ts';
import { addressLineOf } from './policyFacts.ts';

declare module '../../frame/domain.ts' {
  interface Sources {
    InsuredTrip: PolicyOf<'TRAVEL'>['details'];
    PolicyDocument: ReturnType<typeof documentsOf>[number];
  }
}

const policyOf = (context: Context, { policyId }: PolicyInput) =>
  ownPolicy(context.bank, currentCustomer(context).id, policyId);

function detailsOf(context: Context, input: PolicyInput, products: readonly ProductId[]) {
  const policy = policyOf(context, input);
  if (!products.includes(policy.productId)) throw invalidInput('The policy is of another product.');
  return policy;
}

export const resolvers: Resolvers = {
  InsurancePolicy: {
    policyHolderName: ({ customerId }, _, { bank }) => fullNameOf(bank, customerId),
    isClaimable: (policy, _, { bank }) => isClaimable(bank, policy),
    isCancellable: (policy, _, { bank }) => isCancellable(bank, policy),
    isRefundedWhenCancelled: (policy, _, { bank }) => isRefundedWhenCancelled(bank, policy),
    refundWhenCancelled: (policy, _, { bank }) => refundWhenCancelled(bank, policy).toFixed(),
    rebateToCome,
    nextPayment: (policy) => (isActive(policy) ? upcomingPaymentOf(policy)[0] : null),
    graceEndDate: ({ grace }) => grace?.lastDay,
    sumInsured: ({ details }) => ('sumInsured' in details ? details.sumInsured : null),
    trip: (policy) => (policy.productId === 'TRAVEL' ? policy.details : null),
    home: (policy) =>
      policy.productId === 'HOME' ? { ...policy.details, address: addressLineOf(policy.details.insuredAddress) } : null,
  },

  InsuredTrip: {
    travellerNames: ({ insuredPersons }) => insuredPersons.map(({ fullName }) => fullName),
    addOns: ({ addOns }, { locale }) =>
      addOns.map(({ name, description }) => ({
        name: name[languageOf(locale)],
        description: description[languageOf(locale)],
      })),
  },

  PolicyDocument: {
    title: ({ name }, { locale }) => name[languageOf(locale)],
  },

  Query: {
    policyDetails: (_, { input }, context) => detailsOf(context, input, ['PERSONAL_ACCIDENT', 'LIFE']),
    travelPolicyDetails: (_, { input }, context) => detailsOf(context, input, ['TRAVEL']),
    homePolicyDetails: (_, { input }, context) => detailsOf(context, input, ['HOME']),
    insurancePaymentSchedule(_, { input }, context) {
      const { status: policyStatus, premiums } = policyOf(context, input);
      const isGivenBack = policyStatus === 'CANCELED_FROM_INCEPTION';
      return premiums.map((premium) => ({
        dueDate: premium.day,
        date: dayOfPremium(premium),
        amount: premium.amount,
        status: isGivenBack && premium.status === 'PAID' ? 'REFUNDED' : premium.status,
      }));
    },
    policyDocuments: (_, { input }, context) => documentsOf(context.bank, policyOf(context, input)),
    bancassuranceDocument: (_, { input }, context) =>
      writePdf(ownDocument(context.bank, currentCustomer(context).id, input.s3Key)),
    claimStatusListByPolicyId(_, { input }, context) {
      const policy = policyOf(context, input);
      const shared = {
        productType: policy.productId,
        policyNumber: policy.id,
        policyHolderName: fullNameOf(context.bank, policy.customerId),
      };
      return { claimStatuses: claimsOf(context.bank, policy.id).map((claim) => ({ ...claim, ...shared })) };
    },
    isClaimVisitDone(_, { ticket }, context) {
      const visit = findVisit(context.bank, ticket);
      if (visit?.customerId !== currentCustomer(context).id) throw forbidden('ticket');
      return visit.isDone;
    },
  },

  Mutation: {
    cancelInsurancePolicy: (_, { input }, context) => cancelOnRequest(context.bank, currentCustomer(context).id, input),
    startClaimVisit: (_, { input }, context) => startVisit(context.bank, policyOf(context, input)),
  },
};
