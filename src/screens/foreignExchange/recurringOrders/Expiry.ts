import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { Day } from '#/components/dates/hongKongTime';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import type { RecurringFxExpirationInput } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

export const Expiry = { NEVER: 'Never', END_DATE: 'EndDate', EXECUTION_COUNT: 'ExecutionCount' } as const;
export type Expiry = (typeof Expiry)[keyof typeof Expiry];

export type ChosenExpiry = { expiry?: Expiry; endDate?: Day | null; executionCount?: number | null };

export const MAX_EXECUTION_COUNT = 999;

export function expiryOf({ endDate, executionCount }: RecurringFxExpirationInput): Expiry {
  if (endDate) return Expiry.END_DATE;
  return executionCount ? Expiry.EXECUTION_COUNT : Expiry.NEVER;
}

/** Nothing while the choice lacks its date or its number. */
export function toExpiration({
  expiry,
  endDate,
  executionCount,
}: ChosenExpiry): RecurringFxExpirationInput | undefined {
  if (expiry === Expiry.END_DATE && endDate) return { endDate };
  if (expiry === Expiry.EXECUTION_COUNT && executionCount) return { executionCount };
  return expiry === Expiry.NEVER ? {} : undefined;
}

export function useExpiryLabel({ expiry, endDate, executionCount }: ChosenExpiry) {
  const t = useTranslation();
  const dates = useDayjsi18n();

  return function getExpiryLabel(namesCount: boolean): string | undefined {
    switch (expiry) {
      case Expiry.NEVER:
        return t('accounts.fx.recurringOrder.orderExpiry.neverExpires');
      case Expiry.END_DATE:
        return endDate ? dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(endDate)) : undefined;
      case Expiry.EXECUTION_COUNT:
        return namesCount
          ? t('accounts.fx.recurringOrder.orderExpiry.numberExpires.afterExecutions', {
              amount: String(executionCount),
            })
          : t('accounts.fx.recurringOrder.orderExpiry.numberExpires.afterNum');
      default:
        return undefined;
    }
  };
}
