/*
 * Carries a customer's application for new shares from the request to the listing. `apply` and
 * `change` check the request and hold the money; after that `dueApplications` yields the one step
 * an application waits for next: the decision, the hand-over at the deadline, the allotment or the
 * listing. No field names the stage. It follows from `decision`, `isWithRegistrar`,
 * `lotsAllotted`, `isListed` and `isRejected`, so a step has to set its own field or it comes up
 * again. A rejection or cancellation ends the path and releases the hold.
 */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { type Activity, amend, authorise, book, findActivity, settle, withdraw } from '../../activities/activities.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { BankAccounts, balanceOf } from '../../activities/ledger.ts';
import { grouped } from '../../content/figures.ts';
import { printedMoney } from '../../documents/printed.ts';
import { type BankError, forbidden, refusalBy, refusals } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { charged } from '../../frame/rounding.ts';
import { later, SECOND } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { purchase } from '../../investments/permissions/endOfBuying.ts';
import { checkMayTrade } from '../../investments/permissions/permissions.ts';
import { notify } from '../../notifications/notify.ts';
import { reasonOf, withReason } from '../../notifications/reasons.ts';
import type { Dependent } from '../../offboarding/endings.ts';
import { addUnits } from '../holdings/holdings.ts';
import { amountFor, finalPriceOf, isYetToBeListed, morningOf, type Offering } from './offerings.ts';

export interface IpoApplication {
  readonly id: string;
  readonly customerId: string;
  readonly ipoId: string;
  /** The request that made it, and those that changed it. */
  readonly requestIds: string[];
  /**
   * The number that stands and that the hold covers, even while lists still show `lotsBefore`.
   */
  lots: number;
  /** What the customer's lists show until `shownAt`: nothing of a new one, the earlier number of a changed one. */
  lotsBefore: number | null;
  shownAt: string;
  activityId: string;
  /** While the registrar decides whether to take it. */
  decision?: { at: string; isRejected: boolean };
  /**
   * Also set when the application is withdrawn because its customer may no longer buy.
   * `applicationOf` then passes over it, so the customer can apply again while the offering is
   * open.
   */
  isRejected?: boolean;
  /** From the deadline on. */
  isWithRegistrar?: true;
  /**
   * Undefined until the allotment, and 0 when nothing was allotted, so the stage has to be tested
   * against undefined.
   */
  lotsAllotted?: number;
  /**
   * Set on the listing morning even if no shares were allotted, as it ends the due work.
   */
  isListed?: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    ipoApplications: IpoApplication[];
  }
}

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityInvestmentIpoSubscription: { ipoId: string; ric: string; numberOfLots: number; numberOfShares: number };
    ActivityInvestmentIpoRefund: { ipoId: string; ric: string };
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_IPO_ALLOTTED: { ipoId: string };
  }
}

/** How long the registrar takes to show an application or a change. */
const TIME_TO_SHOW = 5 * SECOND;

/**
 * Charged once for an application, whatever its lots. It is part of the hold, and comes back on a
 * rejection but not after an allotment.
 */
export const IPO_FEE = new Decimal(20);

export const refusalOf = refusals({
  CLOSED: ['ERR_INVEST_IPO_001', 'Applications for this offering are closed.'],
  APPLIED: ['ERR_INVEST_IPO_002', 'The customer has applied already.'],
  CASH: ['ERR_INVEST_IPO_003', 'The investment account has too little cash.'],
  DECLINED: ['ERR_INVEST_IPO_004', 'The registrar declined the application.'],
  QUANTITY: ['ERR_INVEST_IPO_005', 'This number of shares is not offered.'],
  CHANGED: ['ERR_INVEST_IPO_006', 'Another number of shares stands than the customer reviewed.'],
});

/**
 * Throws on an unknown id, so callers can use the result unchecked.
 */
export function findOffering(bank: Bank, ipoId: string): Offering {
  const offering = bank.state.ipoOfferings.find(({ id }) => id === ipoId);
  if (!offering) throw forbidden('offering');
  return offering;
}

export const applicationOf = (bank: Bank, customerId: string, ipoId: string): IpoApplication | undefined =>
  bank.state.ipoApplications.find(
    (application) => application.customerId === customerId && application.ipoId === ipoId && !application.isRejected,
  );

const totalFor = (offering: Offering, lots: number) => amountFor(offering, lots).plus(IPO_FEE);

/**
 * The start is included and the deadline is not: at the deadline itself the offering is closed.
 * The times are compared as text, which needs them in the same UTC form as `toISOString` gives.
 */
export const isOpen = (bank: Bank, { applicationStartDatetime, deadlineDatetime }: Offering) => {
  const now = bank.clock.now().toISOString();
  return applicationStartDatetime <= now && now < deadlineDatetime;
};

/**
 * With board lots of 100, 300 shares give 3 lots, which must be among those offered. 250 give 2.5,
 * which no list of whole lots includes, so broken lots need no check of their own.
 */
function lotsIn(offering: Offering, shares: number, offered: readonly number[]): number {
  const lots = shares / offering.boardLotSize;
  if (!offered.includes(lots)) throw refusalOf('QUANTITY');
  return lots;
}

/** The money stays in the account, held until the allotment. */
function hold(bank: Bank, customerId: string, offering: Offering, lots: number): Activity {
  // Includes the fee, so cash for the shares alone is not enough.
  const amount = totalFor(offering, lots);
  const from = cashAccountOf(bank, customerId).id;
  if (balanceOf(bank, from, 'HKD').lt(amount)) throw refusalOf('CASH');
  return authorise(
    bank,
    { from, to: BankAccounts.markets, unit: 'HKD', amount },
    {
      __typename: 'ActivityInvestmentIpoSubscription',
      customerId,
      category: 'InvestStockTrading',
      movement: 'DEBIT',
      ipoId: offering.id,
      ric: offering.ric,
      numberOfLots: lots,
      numberOfShares: lots * offering.boardLotSize,
      keywords: [offering.ric, offering.productNameEn, offering.productNameZh],
    },
    morningOf(offering.allotmentDate),
  );
}

export function apply(
  { bank, customer, pending }: Execution,
  offering: Offering,
  order: { shares: number; requestId: string; offered: readonly number[] },
) {
  // Every check comes before the hold, so a refused request leaves neither held money nor an
  // application.
  checkMayTrade(bank, customer, { side: 'BUY', ric: offering.ric });
  if (!isOpen(bank, offering)) throw refusalOf('CLOSED');
  if (applicationOf(bank, customer.id, offering.id)) throw refusalOf('APPLIED');
  const lots = lotsIn(offering, order.shares, order.offered);

  // `hold` runs while the new entry is being built, before the push. If it refuses for lack of
  // cash, nothing is added. With a pending decision, the application is shown only from the moment
  // the decision falls.
  bank.state.ipoApplications.push({
    id: randomUUID(),
    customerId: customer.id,
    ipoId: offering.id,
    requestIds: [order.requestId],
    lots,
    lotsBefore: null,
    shownAt: pending?.until ?? later(bank.clock.now(), TIME_TO_SHOW),
    activityId: hold(bank, customer.id, offering, lots).id,
    decision: pending && { at: pending.until, isRejected: pending.isRejected },
  });
  return { ipoId: offering.id };
}

/**
 * May find nothing, so callers check before they use it.
 */
const activityOf = (bank: Bank, { activityId }: IpoApplication) => findActivity(bank, activityId);

/** Gives the money back, under a status that says why. */
function release(bank: Bank, application: IpoApplication, status: 'REJECTED' | 'CANCELLED') {
  const activity = activityOf(bank, application);
  if (activity) withdraw(bank, activity, status);
}

/** Only the difference has to be there: the earlier hold pays for the rest. */
export function change(
  { bank, customer }: Execution,
  offering: Offering,
  order: { shares: number; reviewedShares?: number | null; requestId: string; offered: readonly number[] },
) {
  // All refusals come before the earlier hold is released, as a failure after that would leave the
  // application without held money.
  const customerId = customer.id;
  const application = applicationOf(bank, customerId, offering.id);
  // While a decision is pending, a change is refused just as it is after the deadline.
  if (!application || application.decision || !isOpen(bank, offering)) throw refusalOf('CLOSED');
  const now = bank.clock.now();
  // The number the customer can see now. If 2 lots become 4, it stays 2 for five seconds, and a
  // second change within that time is checked against 2. For a new application not shown yet it is
  // null, which counts as 0.
  const lotsShown = application.shownAt <= now.toISOString() ? application.lots : application.lotsBefore;
  const { reviewedShares } = order;
  // Skipped when no reviewed number is given.
  if (reviewedShares && reviewedShares !== (lotsShown ?? 0) * offering.boardLotSize) throw refusalOf('CHANGED');
  const lots = lotsIn(offering, order.shares, order.offered);
  // Asking for fewer lots buys nothing more, so it stays possible for a customer who may no longer
  // buy.
  if (lots > application.lots) checkMayTrade(bank, customer, { side: 'BUY', ric: offering.ric });
  // The fee is in both totals and cancels out. Going from 1 lot to 3 asks for the price of 2 more;
  // going from 3 to 1 gives a negative figure.
  const extra = totalFor(offering, lots).minus(totalFor(offering, application.lots));
  if (extra.gt(balanceOf(bank, cashAccountOf(bank, customerId).id, 'HKD'))) throw refusalOf('CASH');

  // Has to come before the new hold, which checks the balance for the full total and not just for
  // the difference.
  release(bank, application, 'CANCELLED');
  // The same application goes on under a new activity. The earlier request ids are kept, so each
  // request still finds it.
  Object.assign(application, {
    requestIds: [...application.requestIds, order.requestId],
    lotsBefore: lotsShown,
    shownAt: later(now, TIME_TO_SHOW),
    lots,
    activityId: hold(bank, customerId, offering, lots).id,
  });
  return { ipoId: offering.id };
}

/** Applications without shares so far, each to be withdrawn when its customer may no longer buy. */
export const undecidedApplicationsOf = (bank: Bank, customerId: string): Dependent[] =>
  bank.state.ipoApplications
    .filter((one) => one.customerId === customerId && !one.isRejected && one.lotsAllotted === undefined)
    .map((application) => {
      const { productNameEn, productNameZh } = findOffering(bank, application.ipoId);
      return purchase(customerId, `Application for shares of ${productNameEn}`, `${productNameZh}的新股認購`, () => {
        // The flag makes `dueApplications` skip this application, so no later step can act on
        // money that has been released.
        Object.assign(application, { isRejected: true, decision: undefined });
        release(bank, application, 'CANCELLED');
      });
    });

/** By the registrar, or by the bank once the new shares no longer suit the customer. */
function reject(bank: Bank, application: IpoApplication, obstacle?: BankError) {
  // Clearing the decision matters as much as the flag: a receipt reports a pending decision ahead
  // of a rejection.
  Object.assign(application, { isRejected: true, decision: undefined });
  release(bank, application, 'REJECTED');
  const { customerId, ipoId, activityId } = application;
  const offering = findOffering(bank, ipoId);
  const { productNameEn, productNameZh } = offering;
  // Only the bank's own refusal comes with an obstacle, so that decides who is named in the
  // message.
  const [who, byWhom] = obstacle ? ['We', '我們'] : ['The registrar', '過戶處'];
  const message = {
    title: { en: 'IPO application not accepted', zh: '新股申請未獲接納' },
    body: withReason(
      {
        en: `${who} didn’t accept your application for ${productNameEn}. Your money is back in your investment account.`,
        zh: `${byWhom}未有接納你的${productNameZh}申請，款項已退回你的投資戶口。`,
      },
      obstacle && reasonOf(obstacle),
    ),
  };
  // The page of an offering that has closed without the customer tells nothing of their application.
  if (isOpen(bank, offering)) notify(bank, customerId, 'INVEST_IPO_ALLOTTED', { ...message, data: { ipoId } });
  else notify(bank, customerId, 'INVEST_ORDER_ENDED', { ...message, data: { activityId } });
}

/**
 * An acceptance only clears the decision. With it gone, `dueApplications` yields the step at the
 * deadline instead.
 */
function decide(bank: Bank, application: IpoApplication) {
  if (application.decision?.isRejected) reject(bank, application);
  else application.decision = undefined;
}

/** What suited the customer when they applied may not at the deadline. */
function passOn(bank: Bank, application: IpoApplication, { ric }: Offering) {
  // Repeats the check made in `apply`. The refusal is kept as a value here, since it has to end
  // this application and give the customer a reason.
  const customer = bank.state.customers[application.customerId];
  const obstacle = customer && refusalBy(() => checkMayTrade(bank, customer, { side: 'BUY', ric }));
  if (obstacle) reject(bank, application, obstacle);
  else application.isWithRegistrar = true;
}

/**
 * Whole lots at the final price, without the application fee.
 */
export const costOfAllotment = (bank: Bank, offering: Offering, lots: number) =>
  charged(finalPriceOf(bank, offering).times(offering.boardLotSize * lots));

/** Takes what was held, pays back at once what the allotted shares did not cost, and books these until the listing. */
function allot(bank: Bank, application: IpoApplication, offering: Offering) {
  const { customerId, ipoId, lots } = application;
  const { ric, productNameEn, productNameZh } = offering;
  // Rounded up to whole lots: a share of 0.3 on 4 lots gives 1.2, hence 2. Any share above 0 thus
  // brings at least one lot, and only a share of 0 brings none.
  const lotsAllotted = Decimal.mul(offering.allottedShare, lots).ceil().toNumber();
  application.lotsAllotted = lotsAllotted;

  const activity = activityOf(bank, application);
  // Takes the whole hold, fee included. What the shares did not cost goes back below as a booking
  // of its own.
  if (activity?.hold) settle(bank, activity, 'COMPLETED');
  const cost = costOfAllotment(bank, offering, lotsAllotted);
  if (lotsAllotted > 0) {
    // Units with a listing date ahead count as unavailable in holdings.ts until then. Without one,
    // as for shares that are already traded, they can be sold at once.
    const listedAt = isYetToBeListed(bank, ric) ? morningOf(offering.listingDate) : undefined;
    addUnits(bank, customerId, ric, lotsAllotted * offering.boardLotSize, cost, { cause: 'ALLOTMENT', listedAt });
  }
  // The fee is left out, and so is kept. If 4 lots came to 20,000 and 2 are allotted for 9,600,
  // the hold was 20,020 and 10,400 goes back.
  const refund = amountFor(offering, lots).minus(cost);
  if (refund.gt(0)) {
    // The subscription and the refund carry the same figure, which ties the two records together.
    const countedElsewhere = refund.toFixed();
    if (activity) amend(bank, activity, { countedElsewhere });
    book(
      bank,
      { from: BankAccounts.markets, to: cashAccountOf(bank, customerId).id, unit: 'HKD', amount: refund },
      {
        __typename: 'ActivityInvestmentIpoRefund',
        customerId,
        category: 'InvestStockTrading',
        movement: 'CREDIT',
        countedElsewhere,
        ipoId,
        ric,
        keywords: [ric, productNameEn, productNameZh],
      },
    );
  }
}

const SOLD_AT_ONCE = { en: 'You can sell them from today.', zh: '今日起可賣出。' };

/**
 * No lots leads to the message about the returned money. Only a further offer adds that the shares
 * can be sold today; for others `tellOfListing` says so later.
 */
function tellOfAllotment(bank: Bank, { customerId, ipoId, lotsAllotted = 0 }: IpoApplication, offering: Offering) {
  const { productNameEn, productNameZh, boardLotSize, isFurther } = offering;
  const shares = grouped(lotsAllotted * boardLotSize);
  notify(bank, customerId, 'INVEST_IPO_ALLOTTED', {
    title: { en: 'IPO result', zh: '新股配發結果' },
    body: lotsAllotted
      ? withReason(
          {
            en: `You’ve been allotted ${shares} shares of ${productNameEn}.`,
            zh: `你獲配發 ${shares} 股${productNameZh}。`,
          },
          isFurther && SOLD_AT_ONCE,
        )
      : {
          en: `You weren’t allotted any shares of ${productNameEn}. Your money is back in your investment account, less the fee of ${printedMoney(IPO_FEE, 'HKD')}.`,
          zh: `你未獲配發${productNameZh}股份，款項扣除 ${printedMoney(IPO_FEE, 'HKD')} 手續費後，已退回你的投資戶口。`,
        },
    data: { ipoId },
  });
}

/**
 * Called only when lots were allotted, so the number of shares is never 0 here.
 */
function tellOfListing(bank: Bank, { customerId, ipoId, lotsAllotted = 0 }: IpoApplication, offering: Offering) {
  const { productNameEn, productNameZh, boardLotSize } = offering;
  const shares = grouped(lotsAllotted * boardLotSize);
  notify(bank, customerId, 'INVEST_IPO_ALLOTTED', {
    title: { en: `${productNameEn} is listed`, zh: `${productNameZh}今日上市` },
    body: {
      en: `Your ${shares} shares are in your investment account. You can sell them from today.`,
      zh: `你獲配發的 ${shares} 股已存入投資戶口，今日起可賣出。`,
    },
    data: { ipoId },
  });
}

/** What a seed makes up is no news. */
export function* dueApplications(bank: Bank, isNews = false): Iterable<DueWork> {
  // Yields at most one step for each application. The next one appears only when this is called
  // again after that step has run.
  for (const application of bank.state.ipoApplications) {
    if (application.isRejected || application.isListed) continue;
    const offering = findOffering(bank, application.ipoId);
    // Comes first, so an application still being decided is not handed on at the deadline before
    // its decision has run.
    if (application.decision) yield { at: application.decision.at, run: () => decide(bank, application) };
    else if (!application.isWithRegistrar) {
      yield { at: offering.deadlineDatetime, run: () => passOn(bank, application, offering) };
    } else if (application.lotsAllotted === undefined) {
      yield {
        at: morningOf(offering.allotmentDate),
        run() {
          allot(bank, application, offering);
          if (isNews) tellOfAllotment(bank, application, offering);
        },
      };
    } else {
      yield {
        at: morningOf(offering.listingDate),
        run() {
          // Set before the return below, or an application without shares would stay due for ever.
          application.isListed = true;
          if (!application.lotsAllotted) return;
          // The units were booked with this same morning as `listedAt`, so from now on they count
          // as available and the holdings have changed.
          bank.publish(application.customerId, 'InvestmentHoldingsUpdatedEvent', {});
          // A further offer lists nothing: its shares can be sold since the allotment.
          if (isNews && !offering.isFurther) tellOfListing(bank, application, offering);
        },
      };
    }
  }
}
