/*
 * Builds sample offerings from a number n, so that a test can pick a case by its number. Each
 * maker of a status fills in the offering, adds an application where there is one, and hands both
 * to makeItem, which completes the parts common to all. Remainders of n vary lots, status and
 * allotment. Available offerings open and close relative to the current time, while the others
 * have fixed dates.
 */
import { Decimal } from 'decimal.js';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { IPO_DEFAULT_CURRENCY, type IpoItem } from './ipoStatuses';

const DAY = 24 * 60 * 60_000;

/**
 * Reads the clock on each call, so items made when the module loads keep the times of that moment.
 * Negative days lie in the past.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString();
/**
 * Counts from 1, so oneTo(3) is 1, 2, 3.
 */
const oneTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
/**
 * Multiplies in decimal, so a price such as 11.6 brings no binary rounding error into the amount.
 */
const times = (price: Decimal.Value, shares: number) => Decimal.mul(price, shares).toNumber();

/**
 * Offers one and two lots. With lots of 500 at 11.6 that is 500 shares for 5,800 and 1,000 shares
 * for 11,600.
 */
const options = (boardLotSize: number, price: Decimal.Value): IpoItem['subscriptionOptions'] =>
  [1, 2].map((numberOfLots) => ({
    __typename: 'InvestmentIpoSubscriptionOption',
    numberOfLots,
    offerShares: numberOfLots * boardLotSize,
    applicationAmount: times(price, numberOfLots * boardLotSize),
  }));

type Offering = Omit<IpoItem['ipo'], '__typename' | 'currency' | 'narrativeEn' | 'narrativeZh' | 'globalShares'>;

/**
 * The price is not stored on the item; it only sets the amounts of the options. An application has
 * to be priced by the caller beforehand.
 */
const makeItem = (
  status: InvestmentIpoStatus,
  ipo: Offering,
  price: Decimal.Value,
  application: IpoItem['application'] = null,
): IpoItem => ({
  __typename: 'InvestmentIpoItem',
  status,
  ipo: {
    __typename: 'InvestmentIpo',
    ...ipo,
    currency: IPO_DEFAULT_CURRENCY,
    narrativeEn: null,
    narrativeZh: null,
    globalShares: null,
  },
  subscriptionOptions: options(ipo.boardLotSize, price),
  estimatedFees: [],
  application,
  isProcessing: false,
});

type Applied = { boardLotSize: number; lots: number; price: Decimal.Value; sharesAllotted: number | null };

/**
 * Null for sharesAllotted means that nothing is decided, so the allotment and refund fields stay
 * null too. Zero is a decision and refunds everything. For 3 lots of 500 at 11.6 with 500
 * allotted, 17,400 was paid, 5,800 is kept and 11,600 goes back.
 */
function makeApplication({ boardLotSize, lots, price, sharesAllotted }: Applied): NonNullable<IpoItem['application']> {
  const shares = lots * boardLotSize;
  return {
    __typename: 'InvestmentIpoApplication',
    numberOfLotsApplied: lots,
    numberOfSharesApplied: shares,
    applicationAmount: times(price, shares),
    numberOfLotsAllotted: sharesAllotted === null ? null : sharesAllotted / boardLotSize,
    numberOfSharesAllotted: sharesAllotted,
    allottedAmount: sharesAllotted === null ? null : times(price, sharesAllotted),
    refundAmount: sharesAllotted === null ? null : times(price, shares - sharesAllotted),
    kivReferenceNo: 'test-mock-ipo-reference-no',
  };
}

/**
 * For n = 1 this gives lots of 1,000, prices from 9 to 10.5, an opening one day ago and a deadline
 * in six days.
 */
export function makeAvailableItem(n: number): IpoItem {
  const boardLotSize = n % 2 === 1 ? 1000 : 500;
  const minOfferPrice = 8 + (n % 10);
  const ipo: Offering = {
    id: `ipo-avail-${n}`,
    ric: `${String(n).padStart(5, '0')}.HK`,
    productNameEn: `Available Corp ${n}`,
    productNameZh: `可認購公司 ${n}`,
    boardLotSize,
    minimumNumberOfShares: boardLotSize,
    minOfferPrice,
    maxOfferPrice: minOfferPrice + 1.5,
    finalPrice: null,
    applicationStartDatetime: inDays(-n),
    deadlineDatetime: inDays(n + 5),
    allotmentDate: '2026-06-01',
    listingDate: '2026-06-10',
  };
  // The options are priced at the lower end of the range, and there is no application.
  return makeItem(InvestmentIpoStatus.Available, ipo, minOfferPrice);
}

/**
 * The options are built again because those of the base item follow its old lot size. For n = 1
 * they become 400 shares for 3,600 and 800 for 7,200, and the id ends in 500. From n = 6 the id
 * grows by a digit.
 */
export function makeRealIdAvailableItem(n: number): IpoItem {
  const item = makeAvailableItem(n);
  const lot = 400;
  return {
    ...item,
    ipo: { ...item.ipo, id: `2026HKEX000000000${n + 4}00`, boardLotSize: lot, minimumNumberOfShares: lot },
    subscriptionOptions: options(lot, item.ipo.minOfferPrice),
  };
}

const APPLIED_STATUSES = [
  InvestmentIpoStatus.Applied,
  InvestmentIpoStatus.ClosedProcessing,
  InvestmentIpoStatus.PostAllotment,
] as const;

export function makeAppliedItem(n: number): IpoItem {
  // The remainder picks the status: 3 gives Applied, 1 ClosedProcessing and 2 PostAllotment.
  const status = APPLIED_STATUSES[n % 3] ?? InvestmentIpoStatus.Applied;
  const boardLotSize = 500;
  const price = 11.6;
  const ipo: Offering = {
    id: `ipo-applied-${n}`,
    ric: `${10_000 + n}.HK`,
    productNameEn: `Applied Corp ${n}`,
    productNameZh: `已申請公司 ${n}`,
    boardLotSize,
    minimumNumberOfShares: boardLotSize,
    minOfferPrice: 10,
    maxOfferPrice: 12.5,
    finalPrice: price,
    applicationStartDatetime: '2026-03-01T09:00:00Z',
    deadlineDatetime: '2026-03-15T04:00:00Z',
    allotmentDate: '2026-03-22',
    listingDate: '2026-03-30',
  };
  // Only PostAllotment has a result: n = 2 is allotted one lot, n = 5 none.
  const sharesAllotted = status === InvestmentIpoStatus.PostAllotment ? (n % 2 === 0 ? boardLotSize : 0) : null;
  // One to three lots are applied for, so the single lot allotted above never exceeds them.
  return makeItem(status, ipo, price, makeApplication({ boardLotSize, lots: (n % 3) + 1, price, sharesAllotted }));
}

export function makeCompletedItem(n: number): IpoItem {
  const boardLotSize = n % 2 === 1 ? 1000 : 500;
  const price = 10 + (n % 8);
  const ipo: Offering = {
    id: `ipo-listed-${n}`,
    ric: `${20_000 + n}.HK`,
    productNameEn: `Listed Corp ${n}`,
    productNameZh: `已上市公司 ${n}`,
    boardLotSize,
    minimumNumberOfShares: boardLotSize,
    minOfferPrice: price - 1,
    maxOfferPrice: price + 1,
    finalPrice: price,
    applicationStartDatetime: '2025-12-01T09:00:00Z',
    deadlineDatetime: '2025-12-10T04:00:00Z',
    allotmentDate: '2025-12-18',
    listingDate: '2025-12-24',
  };
  // Every third item went away empty. Item 3 gets 0 shares and its full amount back, while item 1
  // asked for 2 lots of 1,000 at 11 and gets one, with 11,000 refunded.
  const application = makeApplication({
    boardLotSize,
    lots: (n % 3) + 1,
    price,
    sharesAllotted: n % 3 === 0 ? 0 : boardLotSize,
  });
  return makeItem(InvestmentIpoStatus.Listed, ipo, price, application);
}

/** For demonstrations and tests. The screens always ask the bank. Nothing uses it yet. */
export const MOCK_IPO_ITEMS: readonly IpoItem[] = [
  ...oneTo(45).map(makeAvailableItem),
  makeRealIdAvailableItem(1),
  ...oneTo(60).map(makeAppliedItem),
  ...oneTo(25).map(makeCompletedItem),
];
