/*
 * Lets the customer close a goal, from the consequences through a confirmation to the success
 * message. The primary button merely shows the confirmation; confirming there runs close, which
 * either leaves at once or hands the order to the submission. The submission then reports back
 * through onDone or onRefused, and both hide the confirmation before anything else is shown. A
 * finished closing is kept in state, so the outcome can still be drawn once the goal itself has
 * changed or gone.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { AccountStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { CloseAccountSuccessModal } from './CloseAccountSuccessModal';
import { ClosingConsequences } from './ClosingConsequences';
import type { Closing } from './closeGoal';
import { closeGoal } from './closeGoal';
import { SubAccountCloseModal } from './SubAccountCloseModal';
import { useGoal } from './useGoal';

export function DeleteGoalAccountScreen({ route }: ScreenProps<'DeleteGoalAccount'>) {
  const t = useTranslation();
  const { data: goal, isLoading, refetch } = useGoal(route.params.id);
  const confirmation = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Unset until the closing is done. From then on it shows the success modal, supplies its name
  // and balance, and takes over the back button.
  const [closed, setClosed] = useState<Closing>();

  // The goal's own screen lies beneath this one.
  const leave = () => NavigationService.pop(2);

  const submission = useSubmission(closeGoal, {
    // The second argument is the order as it was submitted, so the success modal shows the balance
    // the customer confirmed.
    onDone(_, closing) {
      confirmation.hide();
      setClosed(closing);
    },
    onRefused() {
      confirmation.hide();
      openErrorAlert({ title: t('accounts.close.error.title'), description: t('accounts.close.error.description') });
    },
  });
  // Until the goal is closed, back works as usual and returns to it. Afterwards it has to skip the
  // goal's screen as well, just as the modal's done button does.
  useBackHandler({ isDisabled: !closed, backHandler: leave });

  function close(order: Closing) {
    // Another phone may have closed it meanwhile, and nothing is left to tell of.
    if (goal && goal.status !== AccountStatus.AccountStatusOpen) return leave();
    submission.submit(order);
  }

  // The kept order comes first. If 500 was confirmed and the goal is then reloaded with 0, the
  // success modal still says 500. With neither an order nor a goal this is undefined, and the
  // waiting view takes the place of the form.
  const closing = closed ?? (goal && { id: goal.id, name: goal.name, balance: goal.totalBalanceInHKD });
  // Used just while there is nothing to close, so a reload in the background does not replace a
  // form that already has its goal.
  const waiting = isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  return (
    <SubmissionFrame submission={submission} onLeave={leave}>
      {closing ? (
        <View style={styles.screen}>
          <TopNavBar leftComponent={BackButtonProps} centerComponent={t('accounts.close.title')} />
          <UserInputTemplate
            title={t('accounts.close.heading', { name: closing.name })}
            primaryBtn={{ label: t('accounts.close.title'), onPress: confirmation.show }}
            tertiaryBtn={{ label: t('accounts.close.keep'), onPress: NavigationService.goBack }}
          >
            <ClosingConsequences goalId={closing.id} />
          </UserInputTemplate>
          <SubAccountCloseModal
            closing={closing}
            isVisible={confirmation.isVisible && !submission.page}
            isLoading={submission.isSubmitting}
            onClose={confirmation.hide}
            onConfirm={() => close(closing)}
          />
          <CloseAccountSuccessModal
            isVisible={closed !== undefined}
            accountName={closing.name}
            accountBalance={closing.balance}
            accountCurrency={CurrencyCode.HKD}
            onPressDone={leave}
          />
          {errorAlert}
        </View>
      ) : (
        waiting
      )}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
