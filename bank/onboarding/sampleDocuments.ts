/*
 * Makes up what an identity document says when no real one can be read. readSample picks a holder
 * by sample and document type, derives a date of birth from the age and tries serial numbers until
 * no customer has the resulting number.
 */
import { type Customer, findCustomerByIdNumber } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { addMonths } from '../frame/time.ts';

/**
 * The age is stored instead of a date of birth, so the minor stays a minor however far the clock
 * moves.
 */
type Holder = Pick<Customer, 'firstName' | 'lastName' | 'chineseName'> & { age: number };

/** The bank cannot read a photo, so the identity check's stand-in says which of these it shows. */
const HOLDERS = {
  adult: {
    HKID: { firstName: 'Hoi Yan', lastName: 'Tsang', chineseName: '曾凱欣', age: 29 },
    CNID: { firstName: 'Xiaoming', lastName: 'Zhao', chineseName: '趙曉明', age: 34 },
  },
  longName: {
    HKID: {
      firstName: 'Maria Alexandra Wing Sze',
      lastName: 'Au-Yeung da Conceicao',
      chineseName: '歐陽詠詩',
      age: 41,
    },
    CNID: {
      firstName: 'Abudureheman Maimaitijiang',
      lastName: 'Aishanjiang',
      chineseName: '阿不都熱合曼·艾山江',
      age: 38,
    },
  },
  minor: {
    HKID: { firstName: 'Tsz Hin', lastName: 'Kwok', chineseName: '郭梓軒', age: 16 },
    CNID: { firstName: 'Zihan', lastName: 'Sun', chineseName: '孫子涵', age: 16 },
  },
} satisfies Record<string, Record<Customer['idType'], Holder>>;

export type Sample = keyof typeof HOLDERS;

/**
 * Looks at own keys only, so an inherited name such as toString does not pass.
 */
export const isSample = (name: unknown): name is Sample => typeof name === 'string' && Object.hasOwn(HOLDERS, name);

/**
 * The weights run from 9 down to 2, and 36 stands for the blank before a single letter. Serial 1
 * gives Y100001 with the sum 324 + 272 + 7 + 2 = 605, which 11 divides, so the result is
 * Y100001(0). A check value of 10 is written as A.
 */
function hongKongNumber(serial: number): string {
  const body = `Y${100_000 + serial}`;
  const sum = [...body].reduce((total, sign, place) => total + Number.parseInt(sign, 36) * (8 - place), 36 * 9);
  return `${body}(${((11 - (sum % 11)) % 11).toString(11).toUpperCase()})`;
}

/**
 * The serial must stay below 900, or the body outgrows its 17 digits and the weights no longer
 * fit. A remainder of 2 picks X.
 */
function mainlandNumber(serial: number, dateOfBirth: string): string {
  const body = `440305${dateOfBirth.replaceAll('-', '')}${100 + serial}`;
  const sum = [...body].reduce((total, digit, place) => total + Number(digit) * (2 ** (17 - place) % 11), 0);
  return body + '10X98765432'.charAt(sum % 11);
}

/** What the sample's card says, under a number that nobody else has. Read again, an applicant's card says the same. */
export function readSample(bank: Bank, sample: Sample, customer: Customer) {
  const { idType } = customer;
  const { age, ...names } = HOLDERS[sample][idType];
  // The first name tells the samples of one document type apart. Choosing another sample therefore
  // yields a new person with a new number.
  const isKnown = customer.idCardNumber && customer.firstName === names.firstName;
  if (isKnown) return { ...names, dateOfBirth: customer.dateOfBirth, idCardNumber: customer.idCardNumber };

  // The extra five months keep the birthday away from today: age 29 on 15 June 2025 gives 15
  // January 1996.
  const dateOfBirth = addMonths(bank.clock.today(), -12 * age - 5);
  for (let serial = 1; ; serial += 1) {
    const idCardNumber = idType === 'HKID' ? hongKongNumber(serial) : mainlandNumber(serial, dateOfBirth);
    if (!findCustomerByIdNumber(bank, idCardNumber)) return { ...names, dateOfBirth, idCardNumber };
  }
}
