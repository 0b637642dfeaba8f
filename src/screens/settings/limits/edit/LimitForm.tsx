/*
 * Lets the customer set a new limit, with a trip period for overseas withdrawals, and confirm it
 * in a drawer. The typed amount, the period and the stage are local state, while `limit` is what
 * the bank has now; comparing the two decides whether there is anything to submit. The stage goes
 * from editing to confirming to done, and `confirm` sends the change. If the answer gets lost, the
 * limits are read again until the bank's figures match the form, which then counts as success.
 * State is set up on mount only, so the parent has to remount the form for another category or
 * lock state.
 */
import '#/domain/payments/limits/texts';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { PageNote } from '#/components/groundPage/PageNote';
import { inHkd } from '#/components/numbers/inHkd';
import { Slider } from '#/components/slider/Slider';
import { isCancellation } from '#/core/errors/errorHandler';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';
import type { LimitScreenParams } from '../feature';
import { LimitLockNote } from '../LimitLockNote';
import type { EditableCategory } from '../limitCategories';
import { LIMIT_CATEGORIES } from '../limitCategories';
import { type LimitPeriod, periodOf, useDescribePeriod } from '../limitPeriod';
import type { CategoryLimitFragment } from '../limitSettings.generated';
import type { CategoryLimits } from '../useCategoryLimits';
import { readLimitsAgain, useUpdateTransactionLimit } from '../useUpdateTransactionLimit';
import { LimitPeriodCard } from './LimitPeriodCard';
import {
  getLimitReminder,
  getLimitToRaiseWith,
  type getRestrictionMessage,
  getSuggestedLimit,
  getTooHighMessage,
} from './limitMessages';
import { SetTransactionLimitDrawer } from './SetTransactionLimitDrawer';
import '../texts';

type Props = LimitScreenParams & {
  category: EditableCategory;
  limit: CategoryLimitFragment;
  limits: CategoryLimits;
  restriction: ReturnType<typeof getRestrictionMessage>;
  isLocked: boolean;
  header?: ReactNode;
  /**
   * Runs after the customer closes the success menu, not as soon as the bank accepts.
   */
  onDone: () => void;
};

/** In milliseconds, until the bank is asked what became of a change whose answer was lost. */
const RETRY_PAUSE = 4000;

export function LimitForm(props: Props) {
  const { category, limit, restriction, isLocked, header, onSuccessClose, onDone } = props;
  const t = useTranslation();
  const today = useHongKongToday();
  const describePeriod = useDescribePeriod();
  const { isLoading, update, successTitle } = useUpdateTransactionLimit(category, { onSuccessClose });
  const { name, step } = LIMIT_CATEGORIES[category];
  const isForTrips = category === TransactionLimitCategory.AtmOverseas;

  // Starts from the suggestion, capped at the maximum but never below the current limit. With a
  // limit of 10,000 and a maximum of 50,000, a suggestion of 80,000 gives 50,000 and one of 3,000
  // gives 10,000. A locked form just shows the current limit.
  const [amount, setAmount] = useState<number | undefined>(() =>
    isLocked ? limit.amount : Math.max(limit.amount, Math.min(getSuggestedLimit(limit, props), limit.max)),
  );
  // `undefined` means that the amount is for every day and no trip is set.
  const [period, setPeriod] = useState(periodOf(limit, today));
  const [stage, setStage] = useState<'editing' | 'confirming' | 'done'>('editing');
  const [errorCode, setErrorCode] = useState<string>();
  const [isUnanswered, setIsUnanswered] = useState(false);
  // Reads only while an unanswered change still has its error set. Clearing the error, as `review`
  // and `confirm` do, stops it.
  usePollWhileShown(readLimitsAgain, RETRY_PAUSE, { skip: !isUnanswered || !errorCode });

  // An empty field counts as 0 in the comparisons, but can't be submitted, as the button checks
  // `amount` itself. A typed 0 can.
  const value = amount ?? 0;
  /** What the new figure takes the place of: that of the trip, also when only the trip ends, or that of every other day. */
  const current = period || value === limit.usualAmount ? limit.amount : limit.usualAmount;
  const isTooHigh = value > limit.max;
  // Measured against the latest `limit`, so it turns false by itself once a new reading brings the
  // figures entered here. The dates count too: ending a trip or moving one of its days is a change
  // even at the same amount.
  const isChanged =
    value !== limit.amount ||
    period?.startDate !== periodOf(limit, today)?.startDate ||
    period?.endDate !== periodOf(limit, today)?.endDate;
  const reminder = isLocked || isTooHigh ? undefined : getLimitReminder(t, { ...props, value });
  // A further limit that has to go up along with this one, if any. The drawer shows it before the
  // customer confirms, and `confirm` sends it in the same request.
  const raisedWithIt = getLimitToRaiseWith({ ...props, value });

  // The answer was lost, but by now the bank shows the new limit.
  if (errorCode && stage === 'confirming' && !isChanged && !onSuccessClose) {
    // Setting state during render is fine in React as long as the condition then fails; clearing
    // the error sees to that. Without it the component would render without end.
    setErrorCode(undefined);
    setStage('done');
  }

  // Say every day allows 5,000 and the saved trip 20,000. Switching the trip off puts 5,000 in the
  // field, and switching it on again brings back 20,000. A figure the customer has typed in
  // between stays, as it no longer equals the usual amount. Moving a date leaves the amount alone.
  function changePeriod(next: LimitPeriod | undefined) {
    setPeriod(next);
    // What was meant for a trip doesn't become the limit of every day.
    if (!next && periodOf(limit, today)) setAmount(limit.usualAmount);
    else if (!period && amount === limit.usualAmount) setAmount(limit.amount);
  }

  async function confirm() {
    // Takes the old message away and stops the rereading while the new attempt runs.
    setErrorCode(undefined);
    // A period that has begun goes on from today.
    const hasBegun = period && period.startDate < today;
    // A trip that began two days ago is sent with today as its start, while one that starts
    // tomorrow keeps its day. Without a period no start is sent.
    const start = period && fromHongKongDay(hasBegun ? today : period.startDate);
    // A trip may have no end day, and then none is sent.
    const end = period?.endDate ? fromHongKongDay(period.endDate) : undefined;
    const outcome = await update(value, { start, end, nonRegisteredPayee: raisedWithIt });
    setIsUnanswered(outcome.isUnanswered ?? false);
    // With `onSuccessClose` the drawer just closes, as that callback takes over from the success
    // menu. After a cancellation neither branch applies: no error shows and the drawer stays open
    // for another try.
    if (outcome.isDone) setStage(onSuccessClose ? 'editing' : 'done');
    else if (!isCancellation(outcome.errorCode)) setErrorCode(outcome.errorCode);
  }

  function finish() {
    // The button and the closing of the menu both end up here, so a call after the stage has moved
    // on must not run `onDone` again.
    if (stage !== 'done') return;
    setStage('editing');
    onDone();
  }

  // Drops the error of an earlier attempt, which would otherwise show in the drawer before
  // anything is sent.
  function review() {
    setErrorCode(undefined);
    setStage('confirming');
  }

  // The slider is left out at a maximum of 0, where it would have no range, and is held at the
  // maximum while a higher typed figure stays in the field with its error. In the drawer a raise
  // shows the note on raises in place of the reminder.
  return (
    <>
      <StepTemplate
        primaryBtn={{
          label: t('settings.limits.review'),
          isDisabled: isLocked || amount === undefined || isTooHigh || !isChanged,
          onPress: review,
        }}
      >
        {header}
        <PageHeading
          title={t(`settings.limits.${name}.title`)}
          description={t(`settings.limits.${name}.description`)}
        />
        {isLocked && <LimitLockNote />}
        <Card disableShadow>
          <View style={styles.editor}>
            <HeadlineAmountInput
              label={t('settings.limits.dailyLimit')}
              currency="HKD"
              value={amount}
              onChange={setAmount}
              isDisabled={isLocked}
              helperText={t('settings.limits.usage', { spent: inHkd(limit.spent) })}
              errorMessage={isTooHigh ? getTooHighMessage(t, limit) : undefined}
            />
            {limit.max > 0 && (
              <Slider
                aria-label={t(`settings.limits.${name}.title`)}
                minValue={0}
                maxValue={limit.max}
                stepSize={step}
                value={Math.min(value, limit.max)}
                onValueChange={setAmount}
                getLabel={inHkd}
                isDisabled={isLocked}
              />
            )}
          </View>
        </Card>
        {reminder && <PageNote isVisible type="yellow" description={reminder} />}
        {restriction && (
          <PageNote
            isVisible
            type="blue"
            title={restriction.title && t(restriction.title)}
            description={t(restriction.description)}
          />
        )}
        {isForTrips && <LimitPeriodCard period={period} usualAmount={limit.usualAmount} onChange={changePeriod} />}
      </StepTemplate>
      <SetTransactionLimitDrawer
        isVisible={stage === 'confirming'}
        isLoading={isLoading}
        title={t(`settings.limits.${name}.title`)}
        keyValues={[
          { keyTitle: t('settings.limits.current'), value: inHkd(current) },
          { keyTitle: t('settings.limits.new'), value: inHkd(value) },
          ...(raisedWithIt
            ? [{ keyTitle: t('settings.limits.setDailyTransferLimit.label'), value: inHkd(raisedWithIt) }]
            : []),
          ...(isForTrips
            ? [
                {
                  keyTitle: t('settings.limits.setOverseasATMWithdrawal.timeLabel'),
                  value: period ? describePeriod(period) : t('settings.limits.period.always'),
                  multipleLines: true,
                },
              ]
            : []),
        ]}
        note={value > current ? t('settings.limits.raiseNote') : reminder}
        errorCode={errorCode}
        onConfirm={confirm}
        onDismiss={() => setStage('editing')}
      />
      <SuccessMenuModal
        isVisible={stage === 'done'}
        onClose={finish}
        icon="tick"
        menuTitle={successTitle && t(successTitle)}
        menuDescription={t('settings.limits.perDay', { amount: inHkd(value) })}
        primaryButton={{ label: t('common.cta.done'), onPress: finish }}
      />
    </>
  );
}

const styles = StyleSheet.create({ editor: { padding: Spacings.ML, gap: Spacings.S } });
