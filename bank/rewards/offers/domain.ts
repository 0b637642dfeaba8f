import { currentCustomer } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../../frame/executeOnce.ts';
import { changeMemberships } from '../memberships.ts';
import {
  activate,
  adjustmentsClosure,
  adjustmentsOf,
  countPurchase,
  countRefund,
  dueAdjustments,
  endOf,
  isActivated,
  isOpen,
  standingOf,
} from './adjustments.ts';
import { RANKING, SCHEME_OFFERS, type SchemeOffer, schemeOfferOf } from './catalogue.ts';
import { offersContent, offersTexts } from './content.ts';
import { seedSchemeOffers } from './seed.ts';

const LANGUAGES = [
  ['EN_US', 'en'],
  ['ZH_HANT', 'zh'],
] as const;

const localizationsOf = ({ headline, merchant, cover }: SchemeOffer, origin: string) =>
  LANGUAGES.map(([lang, language]) => ({
    lang,
    headline: headline[language],
    merchantDisplayName: merchant[language],
    mediaUrl: origin + cover,
  }));

export const schemeOffers: Domain = {
  name: 'schemeOffers',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedSchemeOffers,
  content: offersContent,
  texts: offersTexts,
  onPurchase: countPurchase,
  onRefund: countRefund,
  closure: adjustmentsClosure,
  dueWork: dueAdjustments,
  resolvers: {
    Query: {
      kivPicksRanking: () => RANKING,
      mastercardRewardOffers(_, __, context) {
        const { bank, origin } = context;
        const { id: customerId } = currentCustomer(context);
        return SCHEME_OFFERS.filter((offer) => isOpen(bank, offer)).map((offer) => ({
          ...offer,
          activated: isActivated(bank, customerId, offer),
          localizations: localizationsOf(offer, origin),
          redemptionEndDate: endOf(bank, offer),
          minimumSpend: offer.minimum,
          rewardPercentage: offer.percentage,
          maximumReward: offer.maximum,
        }));
      },
      mastercardRewardOfferAdjustments(_, __, context) {
        const { bank, origin } = context;
        const { id: customerId } = currentCustomer(context);
        const offers = SCHEME_OFFERS.flatMap((offer) => {
          const adjustments = adjustmentsOf(bank, customerId, offer.id)
            .map((adjustment) => ({ ...adjustment, ...standingOf(bank, adjustment) }))
            .filter(({ reward }) => Number(reward) > 0);
          const activated = isActivated(bank, customerId, offer);
          const isChosen = activated && offer.activationType === 'MANUAL_ACTIVATION';
          if (!isChosen && adjustments.length === 0) return [];
          const eligibleTransactions = adjustments
            .toReversed()
            .map(({ purchaseId: id, at: transactionDateTime, since: lastModifiedDateTime, ...adjustment }) => {
              const { status, merchant, amount, reward } = adjustment;
              return { id, status, merchant, amount, reward, transactionDateTime, lastModifiedDateTime };
            });
          return {
            offerId: offer.id,
            activated,
            activationType: offer.activationType,
            // One that has come round begins anew with its activation.
            redemptionEndDate: endOf(bank, offer, activated ? undefined : adjustments.at(-1)?.at),
            localizations: localizationsOf(offer, origin),
            eligibleTransactions,
          };
        });
        return { offers };
      },
    },
    Mutation: {
      enrolKivPicks(_, __, context) {
        const { bank, requestId } = context;
        const { id: customerId, idIssuingCountry } = currentCustomer(context);
        return executeOnce(bank, { customerId, operation: 'enrolKivPicks', requestId }, () => {
          if (idIssuingCountry === 'CN')
            throw new BankError('ERR_PCLO_001', 'KivPicks is not offered to the customer.');
          changeMemberships(bank, customerId, { hasKivPicks: true });
          return { enrolledAt: bank.clock.now().toISOString() };
        });
      },
      activateMastercardOffer(_, { id }, context) {
        const { bank, requestId } = context;
        const customerId = currentCustomer(context).id;
        const answer = executeOnce(bank, { customerId, operation: 'activateMastercardOffer', requestId }, () =>
          activate(bank, customerId, id),
        );
        const offer = schemeOfferOf(id);
        // One that has come round wants to be activated again.
        if (offer && !isActivated(bank, customerId, offer)) throw nothingLeftOf(requestId);
        return answer;
      },
    },
  },
};
