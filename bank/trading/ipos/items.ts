/*
 * Builds what one customer sees of one offering, from the offering, their application and the
 * clock. The number of lots to show comes first, the status follows from it, and the amounts from
 * both. A new or changed application is shown only after a delay, and until then the item keeps to
 * the earlier number and says that it is processing. Nothing is written here, so an item changes
 * merely because time passes.
 */
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentIpoStatus } from '../../frame/schema.generated.ts';
import { applicationOf, costOfAllotment, IPO_FEE, type IpoApplication, isOpen } from './applications.ts';
import { amountFor, finalPriceOf, morningOf, type Offering, optionsOf } from './offerings.ts';
import { prospectusOf } from './prospectus.ts';

/**
 * Once the offering is closed there is no more waiting, whatever shownAt says. The times are ISO
 * strings in UTC, which sort as text in order of time.
 */
const isShown = (bank: Bank, offering: Offering, { shownAt }: IpoApplication) =>
  shownAt <= bank.clock.now().toISOString() || !isOpen(bank, offering);

/**
 * After a change from 8 lots to 10 this stays 8 until the change is shown. Null means no
 * application, or a first one that isn't shown yet.
 */
function lotsShown(bank: Bank, offering: Offering, application: IpoApplication | undefined): number | null {
  if (!application) return null;
  return isShown(bank, offering, application) ? application.lots : application.lotsBefore;
}

/** Nothing once an offering is closed and the customer has no part in it. */
function statusOf(bank: Bank, offering: Offering, lots: number | null): InvestmentIpoStatus | null {
  const now = bank.clock.now().toISOString();
  if (lots === null) return isOpen(bank, offering) ? 'AVAILABLE' : null;
  // The latest stage is tested first. A further offer is listed on the day of its allotment, so it
  // goes straight to LISTED.
  if (now >= morningOf(offering.listingDate)) return 'LISTED';
  if (now >= morningOf(offering.allotmentDate)) return 'POST_ALLOTMENT';
  return now >= offering.deadlineDatetime ? 'CLOSED_PROCESSING' : 'APPLIED';
}

function describe(bank: Bank, application: IpoApplication, offering: Offering, lots: number) {
  const { lotsAllotted } = application;
  const applicationAmount = amountFor(offering, lots);
  // Undefined means not allotted yet, while 0 means no luck. An amount of zero is still a Decimal
  // object and so truthy, which is why the refund below is then the full amount and not null.
  const allottedAmount = lotsAllotted === undefined ? null : costOfAllotment(bank, offering, lotsAllotted);
  return {
    numberOfLotsApplied: lots,
    numberOfSharesApplied: lots * offering.boardLotSize,
    applicationAmount,
    numberOfLotsAllotted: lotsAllotted,
    numberOfSharesAllotted: lotsAllotted === undefined ? null : lotsAllotted * offering.boardLotSize,
    allottedAmount,
    refundAmount: allottedAmount && applicationAmount.minus(allottedAmount),
    kivReferenceNo: `IPO${application.id.replaceAll('-', '').slice(0, 10).toUpperCase()}`,
  };
}

export function itemOf(bank: Bank, customerId: string, offering: Offering) {
  const application = applicationOf(bank, customerId, offering.id);
  const lots = lotsShown(bank, offering, application);
  const status = statusOf(bank, offering, lots);
  if (!status) return null;

  // The offering carries its final price from the start. The finalPrice below must stay after the
  // spread, or customers would read it before the allotment.
  const hasPrice = status === 'POST_ALLOTMENT' || status === 'LISTED';
  return {
    status,
    ipo: {
      ...offering,
      currency: 'HKD' as const,
      finalPrice: hasPrice ? finalPriceOf(bank, offering) : null,
      minimumNumberOfShares: offering.boardLotSize,
      narrativeEn: prospectusOf(offering),
      narrativeZh: prospectusOf(offering),
    },
    subscriptionOptions: optionsOf(offering),
    estimatedFees: [{ name: 'PLATFORM_FEE', amount: { amount: IPO_FEE, currency: 'HKD' as const } }],
    application: application && lots !== null ? describe(bank, application, offering, lots) : null,
    isProcessing: application !== undefined && !isShown(bank, offering, application),
  };
}
