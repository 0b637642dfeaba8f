/*
 * Holds the rules for time deposit rows, kept free of React so that they can be tested with plain
 * values. Day counts are measured between Hong Kong midnights, whatever the time of day in the
 * dates. Sorting, patterns and pills each work from a few fields of a deposit, and a missing date
 * is allowed throughout.
 */
import '#/domain/accounts/pickers/texts';
import '../texts';
import dayjs from 'dayjs';
import { type DateValue, fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { TimeDepositAccountStatus, TimeDepositProductTenorUnit } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';

type Term = { startDate?: DateValue | null; maturityDate?: DateValue | null };

/**
 * In milliseconds. Dividing by a fixed length works because Hong Kong has no summer time, so its
 * midnights are whole days apart.
 */
const DAY = 24 * 60 * 60 * 1000;

/**
 * A pending state outranks renewal: a deposit that is closing shows that even if it is set to
 * renew.
 */
export function getPillLabelProps(
  t: TranslationFunction,
  status: TimeDepositAccountStatus,
  isAutoRenewing: boolean,
): { pillLabel: string; iconProps?: { name: KivIconName } } | undefined {
  if (status === TimeDepositAccountStatus.PendingOpening) return { pillLabel: t('accounts.pendingToOpen.pill') };
  if (status === TimeDepositAccountStatus.PendingClosure) return { pillLabel: t('accounts.pendingToClose.pill') };
  if (isAutoRenewing) return { pillLabel: t('accounts.deposit.td.autoRenew.label'), iconProps: { name: 'recurring' } };
  return undefined;
}

const startOfHongKongDay = (date: DateValue) => fromHongKongDay(toHongKongDay(date)).getTime();

/** In days and their fractions. A deposit that is still being opened has no dates, and so no counts. */
export function getTimeDepositDays({ startDate, maturityDate }: Term, now = Date.now()) {
  if (!startDate || !maturityDate) return undefined;
  const start = startOfHongKongDay(startDate);
  const maturity = startOfHongKongDay(maturityDate);
  const daysFullDuration = (maturity - start) / DAY;
  // Both counts are clamped to the term, so they stay within 0 and the full duration. For 1 to 31
  // March, a date in February gives 0 spent and 30 left, one in April 30 and 0.
  return {
    daysFullDuration,
    daysSpend: Math.min(Math.max((now - start) / DAY, 0), daysFullDuration),
    daysLeft: Math.max(Math.min((maturity - now) / DAY, daysFullDuration), 0),
  };
}

/**
 * Rounds up, so 0.25 still reads as 1 and only a finished term reads as 0.
 */
export const formatDaysLeft = (days: number): string => String(Math.ceil(days));

/**
 * Limits are exclusive and must stay in ascending order, as the first match wins: 6 months falls
 * under 7, while 7 months moves on to the entry for 13.
 */
const PATTERNS: readonly [belowMonths: number, BackgroundPatternType][] = [
  [1, 'TimeDeposit1'],
  [7, 'TimeDeposit2'],
  [13, 'TimeDeposit3'],
  [19, 'TimeDeposit4'],
  [25, 'TimeDeposit5'],
  [31, 'TimeDeposit6'],
];

export function getTimeDepositPattern(deposit: {
  tenor: number;
  tenorUnit: TimeDepositProductTenorUnit;
}): BackgroundPatternType {
  // A tenor in any other unit counts as 0 months and gets the first pattern.
  const months = deposit.tenorUnit === TimeDepositProductTenorUnit.Month ? deposit.tenor : 0;
  return PATTERNS.find(([belowMonths]) => months < belowMonths)?.[1] ?? 'TimeDeposit7';
}

/** By the phone's calendar; a missing date goes last. */
function compareDays(a: DateValue | null | undefined, b: DateValue | null | undefined): number {
  // Gives 1 when only `a` is missing, -1 when only `b` is, and 0 when both are, so that the next
  // rule decides.
  if (!a || !b) return Number(!a) - Number(!b);
  return dayjs(a).startOf('day').diff(dayjs(b).startOf('day'));
}

type Sortable = Term & { principalAmount: number };

/**
 * Each rule is used only when the one before it gives 0.
 */
export function compareTimeDepositAccounts(a: Sortable, b: Sortable): number {
  return (
    compareDays(a.maturityDate, b.maturityDate) ||
    b.principalAmount - a.principalAmount ||
    compareDays(a.startDate, b.startDate)
  );
}
