import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, addMonths, HOUR, later, startOfDay } from '../frame/time.ts';
import { accidentTerms } from './accident/accidentCover.ts';
import { lastDayOfYearFrom } from './lifecycle.ts';
import { setPaymentMethod } from './paymentMethods.ts';
import { closePolicy, type Policy, type PolicyTerms, recordApplication } from './policies.ts';
import type { InsuredAddress, InsuredTraveller } from './productDetails.ts';
import { addOnsFor } from './travel/addOns.ts';

/** In force since its first day. The premiums up to today count as paid, without postings. */
export function seedPolicy(bank: Bank, customerId: string, terms: PolicyTerms, id?: string): Policy {
  const appliedAt = later(startOfDay(terms.startDay), 11 * HOUR);
  const policy = bank.clock.at(appliedAt, () => recordApplication(bank, { customerId, id }, terms));
  policy.status = 'IN_FORCE';
  for (const premium of policy.premiums) if (premium.day <= bank.clock.today()) premium.status = 'PAID';
  policy.paymentMethod = 'CASH';
  setPaymentMethod(bank, policy, 'CASH');
  return policy;
}

export function homeTerms(startDay: string, flat: string): PolicyTerms {
  const address: InsuredAddress = {
    flat,
    floor: '18',
    address: 'Harbour View Court, 28 Hoi Fai Road',
    district: 'Tai Kok Tsui',
    region: 'Kowloon',
    countryCodeISO2: 'HK',
  };
  return {
    productId: 'HOME',
    details: {
      floorArea: 'LE560',
      occupancyType: 'TENANT',
      buildingType: 'MULTI_STOREY',
      insuredAddress: address,
      clientAddress: address,
    },
    planId: 'PM',
    startDay,
    endDay: lastDayOfYearFrom(startDay),
    frequency: 'YEARLY',
    premium: '880.88',
    renews: false,
  };
}

function asTraveller(bank: Bank, name: CastName): InsuredTraveller[] {
  const customer = bank.state.customers[CAST[name].id];
  if (!customer) return [];
  const { firstName, lastName, dateOfBirth, idCardNumber } = customer;
  return [{ fullName: `${firstName} ${lastName}`, dateOfBirth, idType: 'HKID', idNumber: idCardNumber }];
}

function seedAda(bank: Bank) {
  const ago = (days: number) => addDays(bank.clock.today(), -days);
  const add = (id: string, terms: PolicyTerms) => seedPolicy(bank, CAST.ada.id, terms, id);
  const insuredPersons = asTraveller(bank, 'ada');

  const givenUp = add('PA-1408-3327', { ...accidentTerms('B1', ago(410), false), endDay: ago(290) });
  closePolicy(givenUp, 'CANCELED');

  // Her history shows the premium of two weeks ago.
  add('PA-2204-8831', accidentTerms('B2', addMonths(ago(14), -7), false));

  const journey = { tier: 'basic', isAnnual: false, region: 'ASIA', firstDay: ago(200), days: 7 } as const;
  const addOns = addOnsFor(journey).filter(({ price }) => price === '0');
  const trip = add('TR-1893-2650', {
    productId: 'TRAVEL',
    details: { region: 'ASIA', insuredPersons, addOns },
    planId: 'T1',
    startDay: ago(200),
    endDay: ago(194),
    frequency: 'ONCE',
    premium: '126.13',
    renews: false,
  });
  closePolicy(trip, 'EXPIRED');

  add('TR-3310-4172', {
    productId: 'TRAVEL',
    details: { region: 'WORLDWIDE', insuredPersons, addOns: [] },
    planId: 'T5',
    startDay: ago(96),
    endDay: lastDayOfYearFrom(ago(96)),
    frequency: 'YEARLY',
    premium: '1681.68',
    renews: true,
  });
  add('HO-5127-9046', homeTerms(ago(150), 'C'));
}

export function seed(bank: Bank): void {
  bank.state.insurance = { policies: [], paymentMethods: {}, nextDecisions: {}, notices: [] };
  seedAda(bank);
  seedPolicy(bank, CAST.grace.id, homeTerms(addDays(bank.clock.today(), -60), 'A'), 'HO-6302-1158');
}
