import { languageOf } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { addDays, addMonths, firstOfMonth } from '../../frame/time.ts';
import { isHeld, type PolicyTerms, policiesOf } from '../policies.ts';
import { buyPolicy } from '../purchase.ts';
import { refusal } from '../refusal.ts';
import { addOnsFor } from './addOns.ts';
import { BONUS_MILES } from './miles.ts';
import { priceTravel } from './pricing.ts';
import { deletePerson, savedPersonsOf, savePerson } from './savedPersons.ts';
import { checkParty, findDoubleCover, isCoveredBy, parseTraveller } from './travellers.ts';
import { parseTrip } from './trip.ts';

/** Both are renewed each month. */
function promotionsOn(day: string) {
  const firstDay = firstOfMonth(day);
  const lastDay = addDays(addMonths(firstDay, 1), -1);
  return (['DISCOUNT', 'ZEPHYR'] as const).map((kind) => ({ kind, firstDay, lastDay }));
}

export const resolvers: Resolvers = {
  Query: {
    insuredSavedPersons: (_, __, context) => savedPersonsOf(context.bank, currentCustomer(context).id),
    travelAddOns: (_, { locale, ...trip }, { bank }) =>
      addOnsFor(parseTrip(trip, bank.clock.today())).map((addOn) => ({
        ...addOn,
        addOnId: addOn.id,
        name: addOn.name[languageOf(locale)],
        description: addOn.description[languageOf(locale)],
      })),
    travelQuote: (_, { input }, context) => ({
      ...priceTravel(input, context.bank.clock.today()),
      promotions: input.usePromotion ? promotionsOn(context.bank.clock.today()) : [],
      doubleCover: findDoubleCover(policiesOf(context.bank, currentCustomer(context).id), input),
    }),
  },

  Mutation: {
    applyForTravel: (_, { requestId, input, amount: confirmedAmount, paymentMethod }, context) =>
      buyPolicy(context, {
        operation: 'applyForTravel',
        requestId,
        productId: 'TRAVEL',
        confirmedAmount,
        confirmedMethod: paymentMethod,
        underwrite(bank, holder) {
          const { trip, addOns, amount } = priceTravel(input, bank.clock.today());
          if (input.isAutoRenew && !trip.isAnnual) throw refusal('RENEWAL_NOT_OFFERED');
          const insuredPersons = input.travelInsuredPersons.map((person) => parseTraveller(person, bank.clock.today()));
          checkParty(insuredPersons, { ...trip, holder });
          const terms: PolicyTerms = {
            productId: 'TRAVEL',
            details: {
              region: trip.region,
              insuredPersons,
              addOns,
              milesDue: input.usePromotion ? BONUS_MILES : undefined,
            },
            planId: input.planId,
            startDay: input.effectiveDate,
            endDay: input.expiryDate,
            frequency: trip.isAnnual ? 'YEARLY' : 'ONCE',
            premium: amount.toFixed(2),
            renews: input.isAutoRenew,
          };
          if (policiesOf(bank, holder.id, 'TRAVEL').some((held) => isHeld(held) && isCoveredBy(held, terms)))
            throw refusal('ALREADY_COVERED');
          return terms;
        },
      }),
    deleteInsuredSavedPerson(_, { personId }, context) {
      deletePerson(context.bank, currentCustomer(context).id, personId);
      return true;
    },
    postInsuredSavedPerson: (_, { input }, context) => savePerson(context.bank, currentCustomer(context).id, input),
  },
};
