/*
 * Leads a customer through linking an existing Lumen account or creating a new one.
 * useViewTransition holds the current step, the membership found and the two submissions, and this
 * screen maps each step to its view. Before the first step it checks the membership, and sends
 * someone who already has an account on to the hub. Both submissions have a frame around the flow,
 * and leaving either one ends at the hub.
 */
import '../texts';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { StepTransition } from '#/components/flowController/StepTransition';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { usePersonalLumenPoint } from '../membership/usePersonalLumenPoint';
import type { LumenAccountLinkageStep } from './LumenAccountLinkageStep';
import {
  LumenAccountLinkageFail,
  LumenAccountLinkageSuccess,
  LumenCreateAccountFail,
  LumenCreateAccountSuccess,
} from './resultScreens';
import {
  LumenAccountLinkageAuthorization,
  LumenAccountLinkageConfirmation,
  LumenAccountLinkageEntry,
  LumenAccountLinkageTerms,
  LumenCreateAccountAuthorization,
  LumenCreateAccountKivTerms,
  LumenCreateAccountTerms,
  LumenMembershipNotFound,
} from './stepScreens';
import { useMoreMenu } from './useMoreMenu';
import { navigateToLumenRewardHub, useViewTransition } from './useViewTransition';

/**
 * These steps hide the header, and with it the back button, since their outcome is already
 * settled.
 */
const RESULTS: readonly LumenAccountLinkageStep[] = [
  'ACCOUNT_LINKAGE_SUCCESS',
  'ACCOUNT_LINKAGE_FAIL',
  'CREATE_ACCOUNT_SUCCESS',
  'CREATE_ACCOUNT_FAIL',
];

export function LumenAccountLinkageScreen() {
  const t = useTranslation();
  const flow = useViewTransition();
  const { moreMenuComponent, onMoreMenuPress } = useMoreMenu();
  const isFocused = useIsFocused();
  const { accountExists, isLoading, hasMembershipError, lumenMembershipRefetch } = usePersonalLumenPoint(true);
  const { currentStep, goToStep, linking, creation, isBusy } = flow;

  // A link can bring a member here, who has nothing to link.
  const isAtStart = currentStep === 'ACCOUNT_LINKAGE_ENTRY';
  // Holds at the first step only. An account that appears later, once linking has succeeded, must
  // not pull the customer away from the result.
  const isMember = accountExists && isAtStart;
  // Navigation is a side effect and cannot happen during render. The focus test keeps a screen
  // lying beneath another from navigating on its own.
  useEffect(() => {
    if (isMember && isFocused) navigateToLumenRewardHub();
  }, [isMember, isFocused]);
  // A member sees the wheel until the hub opens, not a glimpse of the entry step. Loading counts
  // only at the start, because a refetch further on would otherwise unmount the step in hand.
  if (isMember || (isLoading && isAtStart)) return <FullscreenLoadingWheel withNavbar />;
  // A known member has been dealt with above, so an error matters only when it is unclear whether
  // there is an account.
  if (hasMembershipError && isAtStart) return <FullscreenError withNavbar refetch={lumenMembershipRefetch} />;

  // Returns a handler and moves nothing by itself, so it can be called while rendering.
  const goTo = (step: LumenAccountLinkageStep) => () => goToStep(step);
  const result = { onNextPress: navigateToLumenRewardHub };
  // After a failure the main button leads to contacting the bank, and cancelling leads to the hub.
  const failure = { onNextPress: flow.contactUs, onCancel: navigateToLumenRewardHub };
  // The Record type demands an entry for each step, so a new step without a view does not compile.
  // The elements are all created on each render, but only the current one is mounted. The
  // confirmation stays blank unless flow.found is set, so that must be in place before the step is
  // entered.
  const steps: Record<LumenAccountLinkageStep, ReactNode> = {
    ACCOUNT_LINKAGE_ENTRY: <LumenAccountLinkageEntry onNextPress={goTo('ACCOUNT_LINKAGE_AUTHORIZATION')} />,
    ACCOUNT_LINKAGE_AUTHORIZATION: <LumenAccountLinkageAuthorization onNextPress={goTo('ACCOUNT_LINKAGE_TNC')} />,
    ACCOUNT_LINKAGE_TNC: <LumenAccountLinkageTerms isProgressButtonLoading={isBusy} onNextPress={flow.lookUp} />,
    MEMBERSHIP_CONFIRMATION: flow.found && (
      <LumenAccountLinkageConfirmation
        membership={flow.found}
        isLoading={isBusy}
        onNextPress={() => linking.submit({})}
      />
    ),
    ACCOUNT_LINKAGE_SUCCESS: <LumenAccountLinkageSuccess {...result} />,
    ACCOUNT_LINKAGE_FAIL: <LumenAccountLinkageFail {...failure} />,
    MEMBERSHIP_NOT_FOUND: <LumenMembershipNotFound onNextPress={goTo('CREATE_ACCOUNT_AUTHORIZATION')} />,
    CREATE_ACCOUNT_AUTHORIZATION: <LumenCreateAccountAuthorization onNextPress={goTo('CREATE_ACCOUNT_LUMEN_TNC')} />,
    CREATE_ACCOUNT_LUMEN_TNC: <LumenCreateAccountTerms onNextPress={goTo('CREATE_ACCOUNT_KIV_TNC')} />,
    CREATE_ACCOUNT_KIV_TNC: (
      <LumenCreateAccountKivTerms isProgressButtonLoading={isBusy} onNextPress={() => creation.submit({})} />
    ),
    CREATE_ACCOUNT_SUCCESS: <LumenCreateAccountSuccess {...result} membershipId={flow.membershipId} />,
    CREATE_ACCOUNT_FAIL: <LumenCreateAccountFail {...failure} />,
  };

  // The frames are nested because linking and creation are separate submissions, each with a state
  // of its own. While either the lookup or a submission makes the flow busy, the menu button is
  // taken away.
  return (
    <SubmissionFrame submission={linking} onLeave={navigateToLumenRewardHub}>
      <SubmissionFrame submission={creation} onLeave={navigateToLumenRewardHub}>
        <FlowWrapper
          hasHeader={!RESULTS.includes(currentStep)}
          centerComponent={t('cards.lumen.accountLinkage.title')}
          leftComponent={{ icon: 'chevronBack', onPress: flow.onBack }}
          rightComponent={isBusy ? undefined : { icon: 'moreHz', onPress: onMoreMenuPress }}
        >
          <StepTransition step={currentStep} getDirection={flow.getTransitionDirection}>
            {steps[currentStep]}
          </StepTransition>
        </FlowWrapper>
        {moreMenuComponent}
        {flow.errorAlert}
      </SubmissionFrame>
    </SubmissionFrame>
  );
}
