/*
 * Runs the linking flow as a set of steps held in state within one screen. A search decides
 * between confirming a found membership and offering a new one, and two submissions then lead to
 * their success or failure step. The values that later steps show, the found membership and the
 * new number, are kept here. While any of the three requests runs, isBusy is true and going back
 * does nothing.
 */
import '../texts';
import { useState } from 'react';
import { useHorizontalTransition } from '#/components/hooks/useHorizontalTransition';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { useSubmission } from '#/core/submission/useSubmission';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { FindLumenMembershipDocument, type FindLumenMembershipQuery } from '../membership/lumenMembership.generated';
import { createLumenMembership, linkLumenMembership } from '../membership/lumenSubmissions';
import { LumenAccountLinkageStepSequence, PREVIOUS_STEPS } from './LumenAccountLinkageStep';

export type FoundMembership = NonNullable<FindLumenMembershipQuery['findLumenMembership']>;

export const navigateToLumenRewardHub = () => NavigationService.popTo(Routes.LumenEntry);

export const logError = (error: unknown, debugMessage: string) =>
  Logger.error(error, { debugMessage }, { squad: Squad.CARDS, journey: Journey.LUMEN_ACCOUNT_LINKAGE });

/** The flow's controller: which step shows, what leads on from it, and what is asked of the bank between them. */
export function useViewTransition() {
  const { currentStep, goToStep, getTransitionDirection } = useHorizontalTransition(LumenAccountLinkageStepSequence);
  // Undefined both before a search and after one that found nobody; the current step tells the two
  // apart.
  const [found, setFound] = useState<FoundMembership>();
  const [membershipId, setMembershipId] = useState('');
  const [isLookingUp, setIsLookingUp] = useState(false);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const contactUs = useChatNavigation();
  useHoldWayBack(isLookingUp);

  const linking = useSubmission(linkLumenMembership, {
    onDone: () => goToStep('ACCOUNT_LINKAGE_SUCCESS'),
    onRefused(error) {
      logError(error, 'The membership could not be linked');
      goToStep('ACCOUNT_LINKAGE_FAIL');
    },
  });
  // Unlike linking, creation has to keep the number it gets back, because the success step
  // displays it and no search has supplied one.
  const creation = useSubmission(createLumenMembership, {
    onDone(membership) {
      setMembershipId(membership.membershipId);
      goToStep('CREATE_ACCOUNT_SUCCESS');
    },
    onRefused(error) {
      logError(error, 'No membership could be created');
      goToStep('CREATE_ACCOUNT_FAIL');
    },
  });
  // Combines all three requests, so one flag is enough for onBack and for the screen.
  const isBusy = isLookingUp || linking.isSubmitting || creation.isSubmitting;

  /** A search that fails has found nothing out, so the customer stays and can try again. */
  async function lookUp() {
    if (isLookingUp) return;
    setIsLookingUp(true);
    try {
      // With 'no-cache' each attempt asks the server, and the answer is not written to the Apollo
      // cache.
      const { data } = await apolloClient.query({ query: FindLumenMembershipDocument, fetchPolicy: 'no-cache' });
      // Missing data is treated as a failure and goes to the catch below. A null
      // findLumenMembership inside the data is a real answer and leads to MEMBERSHIP_NOT_FOUND.
      if (!data) throw new Error('The search for a membership gave no answer');
      setFound(data.findLumenMembership ?? undefined);
      goToStep(data.findLumenMembership ? 'MEMBERSHIP_CONFIRMATION' : 'MEMBERSHIP_NOT_FOUND');
    } catch (error) {
      logError(error, 'The search for a membership failed');
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    } finally {
      // Runs after success and failure alike; without it a failed search would leave isBusy true
      // and block both a retry and the way back.
      setIsLookingUp(false);
    }
  }

  const isOver = currentStep === 'ACCOUNT_LINKAGE_SUCCESS' || currentStep === 'CREATE_ACCOUNT_SUCCESS';
  function onBack() {
    // The order matters: a running request blocks everything, then a step with a predecessor goes
    // there. Otherwise a finished flow returns to the Lumen entry, and any other step leaves the
    // screen by one ordinary step back.
    if (isBusy) return;
    const previous = PREVIOUS_STEPS[currentStep];
    if (previous) goToStep(previous);
    else if (isOver) navigateToLumenRewardHub();
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: onBack });

  return {
    currentStep,
    getTransitionDirection,
    goToStep,
    onBack,
    found,
    membershipId,
    isBusy,
    lookUp,
    linking,
    creation,
    contactUs,
    errorAlert,
  };
}
