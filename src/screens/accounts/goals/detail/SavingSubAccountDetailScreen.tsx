/*
 * Shows one goal with its balance, progress, rules and actions, by feeding the shared account
 * detail screen. Route params fill in the name, balance and look until the goal is loaded, and the
 * goal's own values then take over. The goal's status decides what can be done: unless it is open,
 * the actions are disabled and the edit and close menu items are left out. Closing goes through a
 * warning first when the bank is in its nightly hours.
 */
import './texts';
import '../../rules/texts';
import { useEffect, useRef } from 'react';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { AccountStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useAccountRules } from '#/domain/payments/rules/useAccountRules';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { AccountDetailScreen } from '../../detail/shell/AccountDetailScreen';
import { useEffectiveInterestRate } from '../../interest/useEffectiveInterestRate';
import { isWithinHours, useWarningFromToHours } from './closingHours';
import { GoalProgress } from './GoalProgress';
import { moveMoneyIn, moveMoneyOut } from './moveMoney';
import { useGoal } from './useGoal';

export function SavingSubAccountDetailScreen({ route: { params } }: ScreenProps<'SavingSubAccount'>) {
  const { id } = params;
  const t = useTranslation();
  const { data: goal, isLoading, hasError, refetch } = useGoal(id);
  // Reads what is already cached and sends no request of its own.
  const { customer } = useDepositAccounts({ fetchPolicy: 'cache-only' });
  // The home screen mostly knows it already, and a late progress would push the buttons down.
  const knownGoal = goal ?? customer?.subAccounts.find((account) => account.id === id);
  // Loaded apart from the goal, so rules that fail get their own retry and do not turn the whole
  // screen into an error.
  const rulesQuery = useAccountRules(id);
  const interestRate = useEffectiveInterestRate(CurrencyCode.HKD);
  const standardMenuItems = useStandardMenuItems();
  const closingHours = useWarningFromToHours();
  const warning = useIsVisible();
  // Undefined until the goal is there, which is why the balance falls back to the route's.
  const hkd = getCurrencyBalance(CurrencyCode.HKD, goal?.currencyBalances);
  // Also false while the goal is loading, so no action can be started on a goal whose status is
  // unknown.
  const isOpen = goal?.status === AccountStatus.AccountStatusOpen;

  // The flow that asks for this hands over once; coming back to the goal does not ask again.
  const wantsMoneyIn = useRef(params.openMoveMoneyIn);
  // Waits for the goal, because the first render may come before it is loaded, and runs again
  // whenever the goal object changes.
  useEffect(() => {
    if (!wantsMoneyIn.current || !goal) return;
    // Cleared before moving on. A refetch after the transfer brings a new goal object, and without
    // this it would open the transfer a second time.
    wantsMoneyIn.current = false;
    moveMoneyIn(goal);
  }, [goal]);

  const edit = () => NavigationService.navigateWithParams(Routes.EditSubAccount, { id });
  const addRule = () => NavigationService.navigateWithParams(Routes.RecurringSweep, { toAccountId: id });
  // Reached directly or from the warning's continue button. Hiding first matters for the second
  // way, as this screen stays mounted below and the popup would still be open on return.
  function openClosing() {
    warning.hide();
    NavigationService.navigateWithParams(Routes.DeleteGoalAccount, { id });
  }
  // The hour is read at the press, not at render, so a screen left open overnight still decides
  // correctly. With hours 3 to 4, a press at 3:59 Hong Kong time warns and one at 4:00 goes
  // straight on.
  const close = () => (isWithinHours(closingHours, getHKTNow().hour()) ? warning.show() : openClosing());
  const ownMenuItems = [
    { name: t('accounts.edit.title'), onPress: edit },
    { name: t('accounts.close.title'), onPress: close },
  ];

  // Once loading has ended, having no goal counts as an error too, even if the query reported
  // none. The progress takes the goal from the cached list when it must, while the status pill
  // waits for the loaded goal and appears just when it is not open. The standard menu items remain
  // whatever the status.
  return (
    <>
      <AccountDetailScreen
        isLoading={isLoading}
        hasError={hasError || (!isLoading && !goal)}
        refetchQueries={async () => refetch()}
        id={id}
        name={goal?.name ?? params.name ?? ''}
        balance={hkd?.balance ?? params.balance}
        currencyCode={CurrencyCode.HKD}
        backgroundPattern={convertStringToBackgroundPatternType(goal?.backgroundPattern ?? params.backgroundPattern)}
        avatar={goal?.avatar ?? params.avatar}
        pillComponent={
          goal && !isOpen && <Pill type={PillType.WHITE} text={t(`accounts.goal.status.${goal.status}`)} />
        }
        informationComponent={knownGoal && <GoalProgress goal={knownGoal} />}
        interestRate={interestRate}
        interestEarnedCurrentMonth={hkd?.interestEarnedCurrentMonth}
        rules={rulesQuery.rules}
        onRetryRules={rulesQuery.hasError ? rulesQuery.refetch : undefined}
        onAddRulePress={isOpen ? addRule : undefined}
        actionsModuleProps={[
          {
            label: t('accounts.actions.moneyIn'),
            icon: 'add',
            isDisabled: !isOpen,
            // The button is disabled without a goal, but the type does not know that, so the check
            // is still needed.
            onPress: () => goal && moveMoneyIn(goal),
          },
          {
            label: t('accounts.goal.moveOut'),
            icon: 'arrowUp',
            isDisabled: !isOpen || !hkd?.balance,
            // Disabled for a balance of 0 and for one not yet loaded, even if the route brought a
            // balance to show.
            onPress: () => goal && moveMoneyOut(goal),
          },
          { label: t('accounts.goal.addRule'), icon: 'recurring', isDisabled: !isOpen, onPress: addRule },
          { label: t('common.cta.edit'), icon: 'edit', isDisabled: !isOpen, onPress: edit },
        ]}
        menuItems={[...(isOpen ? ownMenuItems : []), ...standardMenuItems]}
      />
      <PopupAlert
        isVisible={warning.isVisible}
        title={t('accounts.close.warningPopup.title')}
        description={t('accounts.close.warningPopup.description', closingHours)}
        primaryButton={{ label: t('common.cta.continue'), onPress: openClosing }}
        secondaryButton={{ label: t('common.notNow'), onPress: warning.hide }}
        onCancel={warning.hide}
      />
    </>
  );
}
