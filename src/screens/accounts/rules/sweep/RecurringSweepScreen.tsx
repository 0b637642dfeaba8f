import './texts';
import '#/domain/payments/rules/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { GqlErrorCodes, SavingRuleFrequency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { SAVING_RULE_CURRENCY_CODE } from '#/domain/accounts/accountRules';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { SelectAccountDrawer } from '#/domain/accounts/pickers/SelectAccountDrawer';
import { useSavingRulesQuery } from '#/domain/payments/rules/accountRules.generated';
import { moveEndAlong } from '#/domain/payments/transfers/schedule/schedule';
import { dayAfter } from '../../goals/target/months';
import { AddModal } from '../modals/AddModal';
import { AddRuleSuccess } from '../modals/AddRuleSuccess';
import { UpdateRemoveModal } from '../modals/UpdateRemoveModal';
import { changeSavingRule } from './changeSavingRule';
import type { Schedule } from './SweepFields';
import { SweepFields } from './SweepFields';
import { useSweepAccounts } from './useSweepAccounts';

/** What the bank says of a rule that another phone has removed, or that has ended by itself. */
const GONE = 'ERR_DEP_RULE_002';

type Props = ParamsOf<'RecurringSweep'> & { accounts: readonly DepositAccount[] };

export function RecurringSweepScreen({ route }: ScreenProps<'RecurringSweep'>) {
  const { accounts, hasError, refetch } = useSweepAccounts();
  const opened = route.params.defaultRecurringSweep;
  const { data } = useSavingRulesQuery({ skip: !opened });
  if (accounts) {
    const stored = data?.savingRules.find(({ id }) => id === opened?.id) ?? opened;
    return <SweepForm {...route.params} defaultRecurringSweep={stored} accounts={accounts} />;
  }
  return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
}

function SweepForm({ accounts, defaultRecurringSweep: stored, ...params }: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  const dates = useDayjsi18n();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [asking, setAsking] = useState<'add' | 'update' | 'remove'>();
  const [added, setAdded] = useState<{ nextRunDate?: string }>();
  const [toId, setToId] = useState(params.toAccountId ?? accounts[1]?.id);
  // What is left alone follows the rule.
  const [chosen, setChosen] = useState<{ amount?: number; fromId?: string }>({});
  const { amount, fromId } = { amount: stored?.amount, fromId: stored?.fromAccountId, ...chosen };
  const [chosenSchedule, setChosenSchedule] = useState<Partial<Schedule>>({});
  const schedule: Schedule = {
    frequency: stored?.frequency ?? SavingRuleFrequency.Monthly,
    startDate: stored?.nextRunDate ?? dayAfter(today),
    ...chosenSchedule,
  };

  const endDate =
    stored?.endDate && moveEndAlong(stored.endDate, stored.nextRunDate, schedule.startDate, schedule.frequency);

  const toAccount = accounts.find(({ id }) => id === toId);
  const sources = accounts.filter(({ id }) => id !== toId);
  const fromAccount = sources.find(({ id }) => id === fromId) ?? sources[0];
  const isScheduleKept = schedule.frequency === stored?.frequency && schedule.startDate === stored.nextRunDate;
  const isUnchanged = isScheduleKept && amount === stored?.amount && fromAccount?.id === stored?.fromAccountId;
  const currency = SAVING_RULE_CURRENCY_CODE;

  const rule =
    amount && fromAccount && toAccount && (isScheduleKept || schedule.startDate > today)
      ? { amount, currency, fromAccount, toAccount, frequency: schedule.frequency, nextRunDate: schedule.startDate }
      : undefined;
  const storedSource = sources.find(({ id }) => id === stored?.fromAccountId);
  const storedRule = stored && storedSource && toAccount && { ...stored, fromAccount: storedSource, toAccount };

  const dismiss = () => setAsking(undefined);
  const submission = useSubmission(changeSavingRule, {
    onDone(changed, change) {
      dismiss();
      if ('add' in change) setAdded(changed);
      else NavigationService.goBack();
    },
    onRefused({ errorCode }, change) {
      dismiss();
      const isGone = errorCode === GONE && !('add' in change);
      if (isGone && 'remove' in change) return NavigationService.goBack();
      // The goal was closed elsewhere.
      if (errorCode === GqlErrorCodes.Forbidden) return openErrorAlert({ errorCodeToTranslate: errorCode });
      const text = isGone ? 'gone' : 'error';
      openErrorAlert({
        title: t(`accounts.savingRule.${text}.title`),
        description: t(`accounts.savingRule.${text}.description`),
      });
    },
  });

  function save() {
    if (!rule) return;
    // Left out, the end stays as the bank has it: it moves with the target date of a goal.
    const end = isScheduleKept ? undefined : { endDate };
    const terms = { ...schedule, ...end, amount: rule.amount, fromAccountId: rule.fromAccount.id };
    submission.submit(
      stored ? { update: { id: stored.id, terms } } : { add: { toAccountId: rule.toAccount.id, terms } },
    );
  }

  const modal = (kind: typeof asking) => ({
    isVisible: asking === kind && !submission.page,
    isLoading: submission.isSubmitting,
    onClose: dismiss,
  });

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={<Amount fontSize="l" amount={amount} currencyLabel={currency} />}
    >
      <View style={styles.screen}>
        <TopNavBar leftComponent={BackButtonProps} centerComponent={t('accounts.savingRule.title')} />
        <UserInputTemplate
          keyboardShouldPersistTaps="handled"
          primaryBtn={{
            label: t('common.cta.next'),
            isDisabled: !rule || isUnchanged,
            onPress: () => setAsking(stored ? 'update' : 'add'),
          }}
          tertiaryBtn={stored && { label: t('accounts.savingRule.remove'), onPress: () => setAsking('remove') }}
        >
          <View style={styles.amount}>
            <HeadlineAmountInput
              label={t('accounts.savingRule.amount')}
              currency={currency}
              value={amount}
              onChange={(typed) => setChosen({ ...chosen, amount: typed })}
              helperText={t('accounts.savingRule.amount.note')}
              errorMessage={amount === 0 ? t('accounts.savingRule.amount.zero') : undefined}
            />
          </View>
          <View style={styles.destination}>
            <SelectAccountDrawer
              title={t('payment.rules.field.to')}
              accounts={accounts}
              selectedAccountId={toId}
              isDisabled={stored !== undefined}
              hasHiddenAccountBalance={hasHiddenAccountBalance}
              onSelect={({ id }) => setToId(id)}
            />
          </View>
          <SweepFields
            accounts={sources}
            fromAccountId={fromAccount?.id}
            onFromAccount={(id) => setChosen({ ...chosen, fromId: id })}
            schedule={schedule}
            keptSince={isScheduleKept ? stored?.startDate : undefined}
            endDate={endDate}
            onSchedule={(change) => setChosenSchedule({ ...chosenSchedule, ...change })}
          />
        </UserInputTemplate>
      </View>
      {rule && (
        <AddModal
          {...modal('add')}
          savingRule={rule}
          fromAccount={rule.fromAccount}
          toAccountName={getAccountName(t, rule.toAccount)}
          whenCondition={dates.getLocalisedFormat('dayMonthYear', schedule.startDate)}
          onAdd={save}
        />
      )}
      <UpdateRemoveModal {...modal('update')} savingRulePreview={rule} onUpdate={save} />
      {stored && (
        <UpdateRemoveModal
          {...modal('remove')}
          savingRulePreview={storedRule}
          onRemove={() => submission.submit({ remove: { id: stored.id } })}
        />
      )}
      <AddRuleSuccess
        isVisible={added !== undefined}
        titleTS="accounts.savingRule.added"
        rule={rule && { ...rule, ...added, _ruleType: 'SavingRule' }}
        onDonePress={NavigationService.goBack}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  amount: { paddingTop: 15 },
  destination: { marginTop: Spacings.L, marginBottom: 5, marginHorizontal: Spacings.L },
});
