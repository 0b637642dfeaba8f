import { formatDecimal } from '#/components/numbers/decimalText';

type UpcomingPayment = { date: string; premium?: number | null };

/** Of the payment that comes first; of two on one day, the first. */
export function getUpcomingPremium(upcomingPayments: readonly UpcomingPayment[]): string {
  const next = upcomingPayments.reduce<UpcomingPayment | undefined>(
    (current, payment) => (!current || Date.parse(payment.date) < Date.parse(current.date) ? payment : current),
    undefined,
  );
  return formatDecimal(next?.premium ?? 0, 2);
}
