/*
 * Takes the customer through the creation of a goal, from the first step to the outcome.
 * `FlowController` says which screen is current, and `renderScreen` draws that step with the
 * confirmation and outcome modals beside it. The answers are kept here in `params` and `draft`, so
 * they last when a step is left and returned to. `useCreateGoal` works from `params`; confirming
 * goes through its `onConfirmed`, and its `goalId` is what lets the summary open the new goal.
 */
import './texts';
import { useState } from 'react';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { FlowController } from '#/components/flowController/FlowController';
import { injectGoNextHandler } from '#/components/flowController/injectGoNextHandler';
import type { GoNextHandlerType, RenderPropParams } from '#/components/flowController/useFlow';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { CreateSavingSubAccountFlowType } from '../CreateSavingSubAccountFlowType';
import { CreateAccountName } from '../look/CreateAccountName';
import { GoalPatternAndAvatar } from '../look/GoalPatternAndAvatar';
import { GOAL_PATTERNS } from '../look/LookPicker';
import type { PlanDraft } from '../simulator/SavingSimulator';
import { SavingSimulator } from '../simulator/SavingSimulator';
import { dayAfter } from '../target/months';
import type { CreateSubAccountScreen } from './flowGraph';
import { DEFAULT_FIRST_SCREEN, SAVING_SIMULATOR_FLOW_FIRST_SCREEN } from './flowGraph';
import { GoalCreationErrorModal, GoalLimitReached, GoalPending, SubAccountSummary } from './outcomes';
import { SubAccountConfirmationModal } from './SubAccountConfirmationModal';
import { SubAccountFromAndStartDate } from './SubAccountFromAndStartDate';
import { SubAccountGoal } from './SubAccountGoal';
import type { RecurringSweep, SubAccountParams } from './subAccountParams';
import { DEFAULT_CURRENCY_CODE, DEFAULT_FREQUENCY, paramsOfPlan, withoutPlan, withTarget } from './subAccountParams';
import { useCreateGoal } from './useCreateGoal';
import { useHasRoomForGoal } from './useHasRoomForGoal';

const DEFAULT_MONTHS = 12;

export function CreateSavingSubAccountFlow({ route }: ScreenProps<'CreateSubAccount'>) {
  const tomorrow = dayAfter(useHongKongToday());
  const { customer } = useDepositAccounts();
  const [params, setParams] = useState<SubAccountParams>({
    currency: DEFAULT_CURRENCY_CODE,
    backgroundPattern: GOAL_PATTERNS[0],
  });
  // The simulator's inputs stay apart from `params`: they become part of the goal only when a plan
  // is taken, and skipping leaves them as they are.
  const [draft, setDraft] = useState<PlanDraft>({ frequency: DEFAULT_FREQUENCY, months: DEFAULT_MONTHS });
  const { submission, goalId, onConfirmed } = useCreateGoal(params);
  const hasRoom = useHasRoomForGoal(customer);
  const { name, backgroundPattern, avatar, recurringSweep } = params;

  // Merges in an updater, so two changes made before the next render both survive.
  const updateSubAccountParams = (change: Partial<SubAccountParams>) =>
    setParams((before) => ({ ...before, ...change }));
  // A changed sweep is combined with the months of the draft, so whatever `paramsOfPlan` derives
  // from the two is set again with it.
  const followPlan = (sweep: RecurringSweep) => updateSubAccountParams(paramsOfPlan(draft.months, sweep));

  function openGoal(openMoveMoneyIn: boolean) {
    if (!goalId) return;
    // Replaces the flow on the stack, so going back from the goal does not return to it. The
    // balance is given as 0 because the goal is new.
    NavigationService.replace(Routes.SavingSubAccount, {
      id: goalId,
      name,
      balance: 0,
      currencyCode: DEFAULT_CURRENCY_CODE,
      targetAmount: params.targetAmount,
      backgroundPattern: convertStringToBackgroundPatternType(backgroundPattern),
      openMoveMoneyIn,
    });
  }

  function renderStep(type: CreateSubAccountScreen, [first, second]: GoNextHandlerType[]) {
    // The wrapper keeps the press event away from the handler, and a press without a handler does
    // nothing.
    const step = { updateSubAccountParams, onNextPress: () => first?.() };
    switch (type) {
      case 'SUB_ACCOUNT_NAME':
        return <CreateAccountName {...step} name={name} pattern={backgroundPattern} avatar={avatar} />;
      case 'SUB_ACCOUNT_PATTERN_AND_AVATAR':
        return <GoalPatternAndAvatar {...step} name={name} pattern={backgroundPattern} avatar={avatar} />;
      case 'SUB_ACCOUNT_GOAL':
        return (
          <SubAccountGoal
            target={params}
            earliestDate={recurringSweep?.startDate}
            onChange={(change) => setParams((before) => withTarget(before, change))}
            onNextPress={step.onNextPress}
          />
        );
      case 'SUB_ACCOUNT_FROM_ACCOUNT_AND_START_DATE':
        // Without a sweep there is nothing to edit, and the step stays empty.
        return (
          recurringSweep && (
            <SubAccountFromAndStartDate
              sweep={recurringSweep}
              onChange={followPlan}
              updateSubAccountParams={updateSubAccountParams}
              onNextPress={step.onNextPress}
            />
          )
        );
      default:
        // The spread order matters: a start date or paying account chosen earlier is kept and
        // replaces tomorrow's default, while amount and frequency come from the new plan. Skipping
        // is offered only when there is a second handler, and it removes the plan from `params`.
        return (
          <SavingSimulator
            draft={draft}
            onChange={setDraft}
            onPlan={injectGoNextHandler(first, ({ amount, frequency }) =>
              followPlan({ startDate: tomorrow, ...recurringSweep, amount, frequency }),
            )}
            onSkip={second && injectGoNextHandler(second, () => setParams(withoutPlan))}
          />
        );
    }
  }

  function renderScreen({
    currentScreen,
    lastNonModalScreen,
    goNextHandlers,
    goBackHandler,
  }: RenderPropParams<CreateSubAccountScreen>) {
    const { type, isModalScreen } = currentScreen;
    // While a modal is current, the last ordinary step stays drawn beneath it but gets no
    // handlers, so its buttons cannot move the flow. The confirmation passes on the handlers of
    // the current screen, and it hides as soon as the submission has a page of its own.
    return (
      <>
        {renderStep(lastNonModalScreen.type, isModalScreen ? [] : goNextHandlers)}
        <SubAccountConfirmationModal
          isVisible={type === 'CONFIRMATION_MODAL' && !submission.page}
          isLoading={submission.isSubmitting}
          subAccountParams={params}
          fromAccount={customer?.subAccounts.find(({ id }) => id === recurringSweep?.fromAccountId)}
          onConfirmPress={() => onConfirmed(goNextHandlers)}
          onDismiss={goBackHandler}
        />
        <SubAccountSummary
          isVisible={type === 'SUB_ACCOUNT_SUMMARY'}
          name={name}
          hasSavingRule={recurringSweep !== undefined}
          onDepositMoney={() => openGoal(true)}
          onViewAccount={() => openGoal(false)}
        />
        <GoalPending isVisible={type === 'PENDING'} />
        <GoalCreationErrorModal isVisible={type === 'ERROR'} />
      </>
    );
  }

  // Stands after the hooks, since React needs the same hooks in the same order on each render.
  if (!hasRoom) return <GoalLimitReached />;

  // Opened without parameters, the flow takes the default first screen.
  const startsWithSimulator = route.params?.flowType === CreateSavingSubAccountFlowType.SAVING_SIMULATOR;
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <FlowController
        titleTS="accounts.create.title"
        initialScreen={startsWithSimulator ? SAVING_SIMULATOR_FLOW_FIRST_SCREEN : DEFAULT_FIRST_SCREEN}
      >
        {renderScreen}
      </FlowController>
    </SubmissionFrame>
  );
}
