import { Decimal } from 'decimal.js';
import { inHkd } from '#/components/numbers/inHkd';
import { formatCurrency } from '#/components/numbers/money';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { LimitScreenParams } from '../feature';
import type { CategoryLimitFragment, LimitTagsFragment } from '../limitSettings.generated';
import type { CategoryLimits } from '../useCategoryLimits';
import '../texts';

type Need = Pick<LimitScreenParams, 'paymentFlow' | 'amountToTransfer'>;
export type LimitChoice = Need & { limit: CategoryLimitFragment; limits: CategoryLimits; value: number };

const FIRST_LIMIT = 10_000;

/** The limit that lets the waiting payment through. What was sent today says nothing about another day. */
function getNeededLimit({ spent }: CategoryLimitFragment, { paymentFlow, amountToTransfer }: Need): number {
  if (!paymentFlow || !amountToTransfer) return 0;
  return Decimal.add(amountToTransfer, paymentFlow === 'FUTURE_PAYMENT' ? 0 : spent).toNumber();
}

/** A first payment, whose amount is not known yet, finds a limit that is enough for everyday transfers. */
export function getSuggestedLimit(limit: CategoryLimitFragment, need: Need): number {
  const needed = Math.ceil(getNeededLimit(limit, need));
  return needed === 0 && need.paymentFlow && limit.amount === 0 ? FIRST_LIMIT : needed;
}

/**
 * What the waiting payment needs of the limit for payees who are not registered, where the local limit held it back too
 * and no longer does. Both are then raised together, by one security check.
 */
export function getLimitToRaiseWith(choice: LimitChoice & Pick<LimitScreenParams, 'isRegisteredPayee'>) {
  const { limit, limits, value, isRegisteredPayee } = choice;
  const under = limits[TransactionLimitCategory.NonRegisteredPayee];
  if (limit.category !== TransactionLimitCategory.LocalTransfer || isRegisteredPayee !== false || !under)
    return undefined;
  const [neededOfAll, needed] = [getNeededLimit(limit, choice), getNeededLimit(under, choice)];
  const isRaisedForPayment = limit.amount < neededOfAll && neededOfAll <= value;
  return isRaisedForPayment && needed > under.amount && needed <= under.upperBound
    ? Math.min(Math.ceil(needed), value)
    : undefined;
}

/** The first of a local transfer's limits that holds the waiting payment back, or that has nothing left to send. */
export function findLimitInTheWay(limits: CategoryLimits, { isRegisteredPayee, ...need }: LimitScreenParams) {
  const { LocalTransfer, NonRegisteredPayee } = TransactionLimitCategory;
  const categories = isRegisteredPayee === false ? ([LocalTransfer, NonRegisteredPayee] as const) : [LocalTransfer];
  return categories.find((category) => {
    const limit = limits[category];
    if (!limit) return false;
    return (
      limit.amount < getNeededLimit(limit, need) || (need.paymentFlow === 'PAYMENT' && limit.amount <= limit.spent)
    );
  });
}

/** The other transfer limits count within the local one, which may have less left. */
function getRemaining({ limit, limits, value }: LimitChoice): number {
  const local = limit.category === TransactionLimitCategory.LocalTransfer ? undefined : limits.LOCAL_TRANSFER;
  const left = [Decimal.sub(value, limit.spent), ...(local ? [Decimal.sub(local.amount, local.spent)] : [])];
  return Decimal.max(Decimal.min(...left), 0).toNumber();
}

function getPaymentReminder(t: TranslationFunction, choice: LimitChoice): string | undefined {
  const { limit, paymentFlow } = choice;
  const needed = getNeededLimit(limit, choice);
  if (needed && paymentFlow === 'FUTURE_PAYMENT') {
    return t('payment.dailyLimit.warning.willExceed', {
      currentLimit: formatCurrency(limit.amount, 'HKD'),
      neededLimit: formatCurrency(needed, 'HKD'),
    });
  }
  if (needed) {
    return t('payment.dailyLimit.warning.payment.increaseLimitToContinue', {
      existingLimitWithCurrency: inHkd(limit.amount),
      targetLimitWithCurrency: inHkd(needed),
    });
  }
  if (paymentFlow !== 'PAYMENT') return undefined;
  const spent = limit.spent
    ? t('payment.dailyLimit.warning.payment.insufficientLimit.spentLimit', {
        spentLimitWithCurrency: inHkd(limit.spent),
      })
    : '';
  const remaining = t('payment.dailyLimit.warning.payment.insufficientLimit.newRemainingLimit', {
    newRemainingLimitWithCurrency: inHkd(getRemaining(choice)),
  });
  return `${spent}  ${remaining}`.trim();
}

/** The limit for payees who are not registered ends at the one for all payees, which can itself be raised. */
export function getTooHighMessage(t: TranslationFunction, { max, upperBound }: CategoryLimitFragment) {
  return t(max < upperBound ? 'settings.limits.aboveLocalLimit' : 'settings.limits.tooHigh', { max: inHkd(max) });
}

/** What the customer should know about the value on the screen. */
export function getLimitReminder(t: TranslationFunction, choice: LimitChoice): string | undefined {
  const { limit, limits, value } = choice;
  const isBelow = (other?: CategoryLimitFragment) => other !== undefined && value < other.amount;
  const threshold = limit.lowerBoundSuggestion;
  const suggestion =
    threshold && threshold > value
      ? t('settings.limits.lowerBoundSuggestion', { threshold: inHkd(threshold) })
      : undefined;

  switch (limit.category) {
    case TransactionLimitCategory.LocalTransfer: {
      const forPayment = getPaymentReminder(t, choice);
      if (forPayment) return forPayment;
      if (value === 0) return t('settings.limits.setLocalTransferLimit.zeroReminder.description');
      const lowersOverseas = isBelow(limits.OVERSEAS_TRANSFER);
      if (isBelow(limits.NON_REGISTERED_PAYEE)) {
        return t(`settings.limits.localTransfer.reminder.${lowersOverseas ? 'both' : 'nonRegisteredPayee'}`);
      }
      return lowersOverseas ? t('settings.limits.localTransfer.reminder') : undefined;
    }
    case TransactionLimitCategory.NonRegisteredPayee:
    case TransactionLimitCategory.OverseasTransfer:
      // Without a local limit there is nothing to choose here.
      return limit.max === 0 ? getTooHighMessage(t, limit) : getPaymentReminder(t, choice);
    case TransactionLimitCategory.AtmOverseas:
      return limits.ATM && value > limits.ATM.amount
        ? t('settings.limits.setOverseasATMWithdrawal.reminder')
        : undefined;
    case TransactionLimitCategory.Atm:
      return isBelow(limits.ATM_OVERSEAS) ? t('settings.limits.setATMWithdrawal.reminder') : undefined;
    case TransactionLimitCategory.PosEcomDebit:
      return isBelow(limits.POS_ECOM_DEBIT_NON_RECURRING_CARD_NOT_PRESENT)
        ? t('settings.limits.setCNPLimit.reminder')
        : suggestion;
    case TransactionLimitCategory.PosEcomDebitNonRecurringCardNotPresent:
      return suggestion;
    default:
      return undefined;
  }
}

/** Why the local transfer limit cannot go as high as other customers'. */
export function getRestrictionMessage(
  tags: LimitTagsFragment | null | undefined,
  isMcvCustomer: boolean,
): { title?: TextKey; description: TextKey } | undefined {
  const restriction = (name: 'qaNotCompleted' | 'ntbNinetyDays') =>
    ({
      title: `settings.limits.localTransfer.restrictions.${name}.title`,
      description: `settings.limits.localTransfer.restrictions.${name}.description`,
    }) as const;

  if (tags?.ntbTransferLimitRestriction && !tags.qaNotCompletedRestriction) return restriction('ntbNinetyDays');
  if (isMcvCustomer && tags?.qaNotCompletedRestrictionCnid) {
    return { description: 'settings.limits.localTransfer.mcv.qaNotCompleted.description' };
  }
  return tags?.qaNotCompletedRestriction ? restriction('qaNotCompleted') : undefined;
}
