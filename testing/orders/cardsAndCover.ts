/*
 * Lists sample orders for insurance, an invited cardholder and a replacement card, in the same row
 * form as the other order lists. The insurance builders fetch a quote for the very details they
 * then apply with, and the card builders look up the key or card id that their order must name.
 * From one base they derive `another`, which changes something that matters, and in some rows
 * `again`, which changes only a detail or the way it is written. Dates are counted from
 * `tomorrow()`, so the orders do not grow stale.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  CardReplacementReasonV2,
  HomeBuildingType,
  HomeFloorArea,
  HomeOccupancyType,
  HomePlan,
  PaymentMethod,
  TravelIdType,
  TravelRegion,
} from '#/core/graphql/schema.generated';
import { GetMainCardDocument } from '#/domain/cards/cards.generated';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import { replaceCard } from '#/screens/cards/replacement/replaceCard';
import { inviteCardholder } from '#/screens/cards/supplementary/SupplementaryCardInviteScreen';
import { CardholderEligibilityDocument } from '#/screens/cards/supplementary/supplementary.generated';
import { applyForHome } from '#/screens/insurance/home/confirmation/useHomePurchase';
import { InsuranceHomeDetailQuoteDocument } from '#/screens/insurance/home/home.generated';
import { LifeQuoteDocument } from '#/screens/insurance/life/life.generated';
import { applyForLife } from '#/screens/insurance/life/lifeApplication';
import { applyForTravel } from '#/screens/insurance/travel/confirmation/applyForTravel';
import { TravelQuoteDocument } from '#/screens/insurance/travel/travel.generated';
import { type Row, row, tomorrow } from './row';

/**
 * Shared by the life, travel and home applications, so a change here reaches all three.
 */
const paymentMethod = PaymentMethod.Cash;

export const CARDS_AND_COVER: readonly Row[] = [
  row('ApplyForLife', applyForLife, async () => {
    // The quote below is asked for with the same answer about smoking. If one changes, the other
    // has to follow, or the price belongs to a different applicant.
    const health = { isSmoker: false, isInGoodHealth: true };
    const { data } = await apolloClient.query({ query: LifeQuoteDocument, variables: { input: { isSmoker: false } } });
    // One query serves both orders: the first two plans become `order` and `another`, with equal
    // health answers and payment. With fewer than two plans the check below throws.
    const [first, second] = (data?.lifeQuotes ?? []).map(({ planId, quote }) => ({
      ...{ planId, quote, paymentMethod },
      ...health,
    }));
    if (!first || !second) throw new Error('There are no plans.');
    return { order: first, another: second, hasRoom: false };
  }),
  row('ApplyForTravel', applyForTravel, async () => {
    async function travel(fullName: string, idNumber: string) {
      // The same object is used for the quote and for the application, so the amount fits exactly
      // this trip and this traveller.
      const input = {
        ...{ productId: 'TRAVEL', usePromotion: false, planId: 'T1', addOnIds: [], isAutoRenew: false },
        travelRegion: TravelRegion.Asia,
        effectiveDate: tomorrow(),
        expiryDate: addToDay(tomorrow(), 3, 'day'),
        travelInsuredPersons: [{ fullName, dateOfBirth: '1990-04-12', idType: TravelIdType.Passport, idNumber }],
      };
      const { data } = await apolloClient.query({ query: TravelQuoteDocument, variables: { input } });
      return { input, amount: data?.travelQuote.amount ?? 0, paymentMethod };
    }
    // `again` writes the same traveller in capitals and with a space in the passport number.
    // `another` keeps the number but drops one letter from the surname. Each of the three gets its
    // own quote.
    return {
      order: await travel('Sam Novack', 'P100030'),
      again: await travel('SAM NOVACK', 'P 100030'),
      another: await travel('Sam Novak', 'P100030'),
      hasRoom: false,
    };
  }),
  row('ApplyForHome', applyForHome, async () => {
    // Only the floor varies, so the two applications are for neighbouring homes in one building
    // and agree in all other details.
    async function cover(floor: string) {
      const address = {
        floor,
        address: 'Lotus Building',
        district: 'Mong Kok',
        region: 'Kowloon',
        countryCodeISO2: 'HK',
      };
      // Cover runs for one year including its first day, hence the day taken off: a start on 10
      // May ends on 9 May of the next year. Insured and client address are one and the same
      // object.
      const input = {
        ...{ productId: 'HOME', usePromotion: false },
        floorArea: HomeFloorArea.Le560,
        occupancyType: HomeOccupancyType.OwnerOccupied,
        homePlan: HomePlan.Pm,
        buildingType: HomeBuildingType.MultiStorey,
        ...{ insuredAddress: address, clientAddress: address },
        effectiveDate: tomorrow(),
        expiryDate: addToDay(addToDay(tomorrow(), 1, 'year'), -1, 'day'),
      };
      const { data } = await apolloClient.query({ query: InsuranceHomeDetailQuoteDocument, variables: { input } });
      return { input, amount: data?.homeDetailQuote.quoteWithLevyAmount ?? 0, paymentMethod };
    }
    return { order: await cover('9'), another: await cover('10') };
  }),
  row('InviteCardholder', inviteCardholder, async () => {
    const phoneNumber = { countryCode: '+852', number: '55500102' };
    // The key is looked up by the same phone number that goes into the invitation, so a change of
    // number has to reach both.
    const { data } = await apolloClient.query({ query: CardholderEligibilityDocument, variables: { phoneNumber } });
    const payeeKey = data?.cardholderEligibility.payeeKey ?? '';
    const order = { name: 'Ben', phoneNumber, payeeKey, spendingLimit: 600, acceptsTerms: true };
    // `again` changes the name alone, and `another` raises the spending limit from 600 to 700 for
    // the same person.
    return { order, again: { ...order, name: 'Benny' }, another: { ...order, spendingLimit: 700 }, hasRoom: false };
  }),
  row('ReplaceCard', replaceCard(jest.fn()), async () => {
    const { data } = await apolloClient.query({ query: GetMainCardDocument });
    const { id: cardId = '' } = data?.customer.mainCard ?? {};
    // Both variants start from this input for one card: `again` keeps the reason but has seen a
    // fee of 2000, and `another` keeps the fee but gives a different reason.
    const input = { cardId, reasonV2: CardReplacementReasonV2.Damaged, reviewedFee: 1000 };
    const another = { input: { ...input, reasonV2: CardReplacementReasonV2.Lost } };
    return { order: { input }, again: { input: { ...input, reviewedFee: 2000 } }, another, hasRoom: false };
  }),
];
