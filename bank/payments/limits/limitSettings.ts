/*
 * Describes a customer's limits for the settings page and changes one on request. A change is
 * first read and refused if it cannot be made, then compared with what holds now, and only written
 * after a step-up if it allows more on some day. The comparison must come before the write,
 * because both use the same stored limits and periods. A limit is either changed for good or
 * replaced for some days, and lowering one for good also lowers those that count under it.
 */
import { Decimal } from 'decimal.js';
import type { Wording } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { TransactionLimitCategory, UpdateTransactionLimitInput } from '../../frame/schema.generated.ts';
import { addDays } from '../../frame/time.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { lockedPayeeFactors } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { capLimit, type LimitCategory, periodsOf, setLimits, spentToday, usualLimitsOf } from './limits.ts';
import { controlsOf, lockedLimitFactors, maxLimitsOf } from './restrictions.ts';

const CATEGORIES = new Map<TransactionLimitCategory, LimitCategory>([
  ['LOCAL_TRANSFER', 'localTransfer'],
  ['NON_REGISTERED_PAYEE', 'nonRegisteredPayee'],
  ['OVERSEAS_TRANSFER', 'overseasTransfer'],
  ['ATM', 'atm'],
  ['ATM_OVERSEAS', 'atmOverseas'],
  ['POS_ECOM_DEBIT', 'posEcomDebit'],
  ['POS_ECOM_DEBIT_NON_RECURRING_CARD_NOT_PRESENT', 'posEcomDebitNonRecurringCardNotPresent'],
]);

/**
 * When a limit on the left is lowered for good, those on the right come down with it. Raising it
 * leaves them as they are.
 */
const LIMITS_UNDER: Partial<Record<LimitCategory, LimitCategory[]>> = {
  localTransfer: ['nonRegisteredPayee', 'overseasTransfer'],
  atm: ['atmOverseas'],
  posEcomDebit: ['posEcomDebitNonRecurringCardNotPresent'],
};

const NAMES: Record<LimitCategory, Wording> = {
  localTransfer: { en: 'local transfers', zh: '本地轉賬' },
  nonRegisteredPayee: { en: 'payees who aren’t registered', zh: '未登記收款人' },
  overseasTransfer: { en: 'transfers abroad', zh: '海外轉賬' },
  atm: { en: 'cash withdrawals', zh: '提款' },
  atmOverseas: { en: 'cash withdrawals abroad', zh: '海外提款' },
  posEcomDebit: { en: 'card purchases', zh: '卡消費' },
  posEcomDebitNonRecurringCardNotPresent: { en: 'online card purchases', zh: '網上卡消費' },
};

/**
 * The limit lock stops changes to these alone, so card and cash limits can still be changed while
 * it is on.
 */
const TRANSFER_LIMITS: readonly LimitCategory[] = ['localTransfer', 'nonRegisteredPayee', 'overseasTransfer'];
const SUGGESTED_FOR_PURCHASES = '5000';
const FIRST_NON_REGISTERED_LIMIT = '10000';

/**
 * For payees who aren't registered the usual local limit is a ceiling too. If the bank allows
 * 200000 and the local limit is 80000, the highest is 80000. A period on the local limit doesn't
 * move it.
 */
function highestOf(bank: Bank, customerId: string, category: LimitCategory): Decimal {
  const max = maxLimitsOf(bank, customerId)[category];
  const { localTransfer } = usualLimitsOf(bank, customerId);
  return category === 'nonRegisteredPayee' ? Decimal.min(max, localTransfer) : new Decimal(max);
}

export function describeLimits(bank: Bank, customerId: string) {
  const { restrictions } = controlsOf(bank, customerId);
  const usual = usualLimitsOf(bank, customerId);
  const limits = [...CATEGORIES].map(([name, category]) => {
    // `setLimit` keeps at most one period for each category, so the first match is enough. It may
    // still be to come, which is why its dates go out with the amount.
    const period = periodsOf(bank, customerId).find((entry) => entry.category === category);
    return {
      category: name,
      amount: period?.amount ?? usual[category],
      usualAmount: usual[category],
      spent: spentToday(bank, customerId, category),
      max: highestOf(bank, customerId, category),
      upperBound: maxLimitsOf(bank, customerId)[category],
      lowerBoundSuggestion: category.startsWith('posEcomDebit') ? SUGGESTED_FOR_PURCHASES : null,
      startDate: period?.startDate,
      endDate: period?.endDate,
    };
  });
  const tags = {
    qaNotCompletedRestriction: restrictions.includes('qaNotCompletedRestriction'),
    qaNotCompletedRestrictionCnid: restrictions.includes('qaNotCompletedRestrictionCnid'),
    ntbTransferLimitRestriction: restrictions.includes('ntbTransferLimitRestriction'),
  };
  // Without a restriction there are no tags at all, rather than three that are false.
  return { limits, tags: restrictions.length > 0 ? tags : null };
}

type Days = { startDate: string; endDate?: string };

/**
 * Both ends are included, and dates compare as text. A period without an end is compared with the
 * day itself, so it holds from its start onwards.
 */
const limitOn = (day: string, usual: Decimal.Value, period?: Days & { amount: Decimal.Value }) =>
  period && period.startDate <= day && day <= (period.endDate ?? day) ? period.amount : usual;

/** Whether the change allows more than before on any day. It can differ from today where a period begins or has ended. */
function isRaise(bank: Bank, customerId: string, category: LimitCategory, amount: Decimal, days?: Days): boolean {
  const usual = usualLimitsOf(bank, customerId)[category];
  // For good, also where an endless period allows as much: a first limit opens one for payees who aren't registered.
  if (!days && amount.gt(usual)) return true;
  const period = periodsOf(bank, customerId).find((entry) => entry.category === category);
  // A limit can change only where a period starts or on the day after its last one. Checking today
  // and these days therefore covers every day to come. A period without an end adds the day after
  // its start, which does no harm.
  const turns = [period, days].flatMap((one) => (one ? [one.startDate, addDays(one.endDate ?? one.startDate, 1)] : []));
  const today = bank.clock.today();
  return [today, ...turns.filter((day) => day > today)].some((day) => {
    // The new setting replaces any earlier period, so outside its own days the usual limit is
    // back. Say 5000 holds until Sunday over a usual 0: 4000 for 30 days is less today, but more
    // on Monday, and so a raise.
    const after = limitOn(day, days ? usual : amount, days && { ...days, amount });
    return Decimal.sub(after, limitOn(day, usual, period)).gt(0);
  });
}

/** Without it a first limit would still let nothing go to somebody who is not registered. */
function firstForNonRegistered(bank: Bank, customerId: string, amount: Decimal): Decimal | undefined {
  // Reads the stored choice itself, because `usualLimitsOf` would fill in '0' for a customer who
  // has never chosen. A chosen 0 counts as chosen and stays.
  const isChosen = bank.state.limits.byCustomer[customerId]?.nonRegisteredPayee !== undefined;
  // A first local limit of 3000 brings 3000 with it, and one of 50000 brings 10000.
  return isChosen ? undefined : Decimal.min(FIRST_NON_REGISTERED_LIMIT, amount);
}

function setLimit(bank: Bank, customerId: string, category: LimitCategory, amount: Decimal, days?: Days) {
  const { limits } = bank.state;
  // Drops a period of this category even if it hasn't begun, and even if the new limit is for
  // good. Otherwise the old period would go on overriding it.
  limits.periods = limits.periods.filter((period) => period.customerId !== customerId || period.category !== category);
  if (days) {
    limits.periods.push({ customerId, category, amount: amount.toFixed(), ...days });
    return;
  }
  setLimits(bank, customerId, { [category]: amount.toFixed() });
  // Lowering local transfers from 80000 to 10000 takes transfers abroad from 50000 to 10000 as
  // well.
  for (const under of LIMITS_UNDER[category] ?? []) capLimit(bank, customerId, under, amount);
}

/** What the customer confirms. It names each limit that the change sets. */
function describeRaise(category: LimitCategory, amount: Decimal, forNonRegistered?: Decimal | null): Wording {
  const [name, money] = [NAMES[category], printedMoney(amount, 'HKD')];
  const summary = {
    en: `Raise your daily limit for ${name.en} to ${money}`,
    zh: `將${name.zh}的每日限額提高至 ${money}`,
  };
  // A Decimal of zero is still an object and so truthy, which means a limit of 0 is named too.
  if (!forNonRegistered) return summary;
  const [under, part] = [NAMES.nonRegisteredPayee, printedMoney(forNonRegistered, 'HKD')];
  return { en: `${summary.en}, and for ${under.en} to ${part}`, zh: `${summary.zh}，${under.zh}的限額設為 ${part}` };
}

/** Refuses what the customer cannot set at all. */
function readChange(bank: Bank, customerId: string, input: UpdateTransactionLimitInput) {
  const { amount, startDate, endDate } = input;
  const category = CATEGORIES.get(input.category);
  const today = bank.clock.today();
  // An end alone starts today, and a start alone never ends. With neither, the change is for good.
  const days = startDate || endDate ? { startDate: startDate ?? today, endDate: endDate ?? undefined } : undefined;

  if (!category || amount.lt(0) || amount.decimalPlaces() > 2) throw refusal('Invalid');
  const isUsualLocal = category === 'localTransfer' && !days;
  const forNonRegistered =
    input.nonRegisteredPayee ?? (isUsualLocal ? firstForNonRegistered(bank, customerId, amount) : undefined);
  // The second amount is allowed only beside a lasting local limit, and must lie between 0 and
  // that limit.
  const isPart = isUsualLocal && forNonRegistered?.gte(0) && forNonRegistered.lte(amount);
  if (forNonRegistered && (!isPart || forNonRegistered.decimalPlaces() > 2)) throw refusal('Invalid');
  if (TRANSFER_LIMITS.includes(category) && controlsOf(bank, customerId).isLocked) throw refusal('LimitsLocked');
  if (amount.gt(highestOf(bank, customerId, category))) throw refusal('LimitTooHigh');
  // This compares with the bank's highest and not with `highestOf`, which would still use the old
  // local limit. Going from 80000 to 900000 with 200000 for payees who aren't registered has to
  // pass.
  if (forNonRegistered?.gt(maxLimitsOf(bank, customerId).nonRegisteredPayee)) throw refusal('LimitTooHigh');
  if (days && days.startDate < today) throw refusal('PastStart');
  if (days?.endDate && days.endDate < days.startDate) throw refusal('EndBeforeStart');
  return { category, amount, days, forNonRegistered };
}

export function updateLimit(context: Context, input: UpdateTransactionLimitInput): void {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  const { category, amount, days, forNonRegistered } = readChange(bank, customerId, input);
  // Worked out before anything is written, since it compares with the stored limits.
  const raises = isRaise(bank, customerId, category, amount, days);
  const raisesForNonRegistered =
    (raises && category === 'nonRegisteredPayee') ||
    (forNonRegistered && isRaise(bank, customerId, 'nonRegisteredPayee', forNonRegistered));
  if (raises || raisesForNonRegistered) {
    const summary = describeRaise(category, amount, forNonRegistered);
    // With new payees locked, this limit is all that holds somebody new back.
    const allowedAuthFactors = (raisesForNonRegistered ? lockedPayeeFactors : lockedLimitFactors)(bank, customerId);
    // Throws until the customer has confirmed, so nothing below runs and the limits stay as they
    // were. A change that only lowers doesn't come here.
    requireStepUp(context, { userAction: 'update_transaction_limit', input, summary }, { allowedAuthFactors });
  }
  setLimit(bank, customerId, category, amount, days);
  // Going through `setLimit` also ends any period that this limit had.
  if (forNonRegistered) setLimit(bank, customerId, 'nonRegisteredPayee', forNonRegistered);
}
