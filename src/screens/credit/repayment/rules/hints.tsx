import { Theme } from '#/designKit/theme/Theme';
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isInEveryMonth } from '#/components/dates/comparisons';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { inHkd } from '#/components/numbers/inHkd';
import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { getCreditDue } from '#/domain/credit/account/useCreditDue';
import { isInstantPayment } from '#/domain/credit/repayment/conditions';
import { RecurringRepaymentOptions as Options } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import type { RepaymentRuleFragment } from '#/domain/credit/repayment/repayment.generated';
import type { RepaymentForm } from '../form/useRepaymentForm';
import type { RepaymentDraft } from '../repaymentOrder';

type Props = Partial<Pick<RepaymentDraft, 'frequency' | 'amountCondition' | 'whenCondition'>>;

function getAmountHint({ frequency, amountCondition, whenCondition }: Props): TextKey | undefined {
  if (amountCondition?.type === Options.MINIMUM_PAYMENT) return 'lending.credit.amountHint.minimumPayment.v2';
  if (amountCondition?.type !== Options.OUTSTANDING_BALANCE) return undefined;
  if (frequency !== RecurringRepaymentFrequency.Once) return 'lending.credit.amountHint.outstandingBalance';
  return isInstantPayment(whenCondition) ? undefined : 'lending.credit.amountHint.outstandingBalance.once';
}

/** Interest can still be avoided, and this amount wouldn’t do. */
function useIsPartOfStatement({ account, statement, figures, amountCondition: { type, count } }: RepaymentForm) {
  const { state } = getCreditDue(account, statement, useHongKongToday());
  const isFree = state === 'DUE' || state === 'DUE_SOON';
  return isFree && type === Options.A_SPECIFIC_AMOUNT && count > 0 && count < figures.statementBalance;
}

export function AmountHint({ form, ...when }: { form: RepaymentForm } & Omit<Props, 'amountCondition'>) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const hint = getAmountHint({ ...form, ...when });
  const partOfStatement =
    useIsPartOfStatement(form) &&
    t('lending.credit.amountHint.partOfStatement', {
      amount: inHkd(form.figures.statementBalance),
      date: dates.getLocalisedFormat('dayMonthYear', form.statement?.paymentDueDate),
    });
  const description = hint ? t(hint) : partOfStatement;
  return description ? (
    <InsightsBox
      isVisible
      hasPointer={false}
      borderRadius={Theme.borderRadius.l}
      type="blue"
      description={description}
    />
  ) : null;
}

type ChangedRule = Pick<RepaymentRuleFragment, 'startDate' | 'nextRunDate'> | undefined;
type FrequencyHintProps = Props & { rule?: ChangedRule };

/** A rule for the 31st is still one on its way through February, so the day is that of its first payment. */
export const getFirstDate = ({ date }: RepaymentDraft['whenCondition'], rule: ChangedRule) =>
  rule?.nextRunDate === date ? rule.startDate : date;

export function FrequencyHint({ frequency, whenCondition, rule }: FrequencyHintProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (!whenCondition || frequency !== RecurringRepaymentFrequency.Monthly) return null;

  const first = getFirstDate(whenCondition, rule);
  const day = toHongKongTime(first).date();
  const byDay = isInEveryMonth(first) ? 'lending.credit.frequencyHint.day' : 'lending.credit.frequencyHint.monthEnd';
  const hint = whenCondition.type === Options.PAYMENT_DUE_DATE ? 'lending.credit.frequencyHint.dueDate' : byDay;
  return (
    <Text type="Label2LightGrey700" px="XS">
      {t(hint, { day, date: dates.getLocalisedFormat('dayMonthYear', whenCondition.date) })}
    </Text>
  );
}
