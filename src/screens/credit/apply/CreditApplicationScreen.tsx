/*
 * Takes a customer from the application form to the decision on it. The form's order goes through
 * a submission wrapped with risk profiling, and a refusal opens an alert over the form. Once the
 * application has an id, the form gives way to Decision, which polls the server until the status
 * is no longer Submitted. It then refreshes the shared credit queries and shows the outcome, or
 * leaves for the application state when verification is asked for.
 */
import './texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { TOP_NAV_BAR_Z_INDEX } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import { setSubmittedAt } from '#/domain/credit/creditSlice';
import { LendingPage } from '#/domain/credit/LendingPage';
import { describeObstacle, reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { useCreditApplicationDecisionQuery } from './apply.generated';
import { applyForCredit, refreshCreditApplications } from './applyForCredit';
import { CreditApplicationForm } from './CreditApplicationForm';
import { backToDashboard, DecisionApproved, DecisionDeclined, DecisionPending } from './decisions';
import { returnToApplicationState } from './useCreditPostSubmittingWaitingTime';

const POLL_INTERVAL = 2000;

/**
 * An empty layer over the whole screen that claims touches in the capture phase, so nothing
 * underneath can be pressed or edited while the application is being sent.
 */
function RestrictUiComponent() {
  return <View style={[StyleSheet.absoluteFill, styles.cover]} onStartShouldSetResponderCapture={() => true} />;
}

/**
 * Follows one application by its id, so older applications in the same list can't be mistaken for
 * this one.
 */
function Decision({ applicationId }: { applicationId: string }) {
  // Answers bypass the cache, so other screens don't learn of the decision from this query. That
  // is why the effect below refreshes the shared ones.
  const { data, refetch } = useCreditApplicationDecisionQuery({ fetchPolicy: 'no-cache' });
  const application = data?.customer.creditAccountApplications.find(({ id }) => id === applicationId);
  const account = data?.customer.creditAccount;
  // Until the first answer arrives, or while the new application isn't in the list yet, it counts
  // as Submitted. This keeps the polling going and the pending screen up.
  const status = application?.status ?? AccountApplicationStatus.Submitted;

  // Any status other than Submitted ends the polling.
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: status !== AccountApplicationStatus.Submitted });
  useBackHandler({ backHandler: backToDashboard });
  // Depends on the status alone, so repeated answers with the same status do nothing. Going from
  // Submitted to Rejected refreshes once; going to Verify refreshes and then leaves this screen.
  useEffect(() => {
    if (status !== AccountApplicationStatus.Submitted) refreshCreditApplications();
    if (status === AccountApplicationStatus.Verify) returnToApplicationState();
  }, [status]);

  if (status === AccountApplicationStatus.Rejected) {
    return <DecisionDeclined {...application} />;
  }
  if (status !== AccountApplicationStatus.Accepted || !account) return <DecisionPending />;
  // Without an approved maximum the account's own limit stands in for it: a limit of 50000 and a
  // null maximum give a fullLimit of 50000.
  return (
    <DecisionApproved
      accountId={account.id}
      creditIsLimited={Boolean(application?.showApprovedMaxCreditLimit)}
      creditLimit={account.creditLimit}
      fullLimit={application?.approvedMaxCreditLimit ?? account.creditLimit}
    />
  );
}

export function CreditApplicationScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [applicationId, setApplicationId] = useState<string>();

  // The submission lives in the screen rather than the form, as the frame, the cover and the
  // button all depend on its state.
  const submission = useSubmission(useRiskProfiled(applyForCredit), {
    // Setting the id is what replaces the form with the decision. The submission time goes into
    // the store, where it outlives this screen.
    onDone({ id }) {
      dispatch(setSubmittedAt(new Date().toISOString()));
      setApplicationId(id);
    },
    // Specific reasons in the additional data make a better message than the bare code, so the
    // code is translated only when the list of reasons is empty.
    onRefused({ errorCode, additionalData }) {
      const reasons = reasonsOf(additionalData);
      openErrorAlert(reasons.length > 0 ? describeObstacle(t, reasons) : { errorCodeToTranslate: errorCode });
    },
  });

  if (applicationId) return <Decision applicationId={applicationId} />;
  return (
    <SubmissionFrame submission={submission} onLeave={backToDashboard}>
      <LendingPage title={t('lending.creditAccount.applyForCredit.title')}>
        <CreditApplicationForm isSubmitting={submission.isSubmitting} onSubmit={submission.submit} />
      </LendingPage>
      {submission.isSubmitting && <RestrictUiComponent />}
      {errorAlert}
    </SubmissionFrame>
  );
}

/**
 * One above the bar's own index, so the cover lies over the navigation bar as well and its back
 * button can't be pressed during sending.
 */
const styles = StyleSheet.create({ cover: { zIndex: TOP_NAV_BAR_Z_INDEX + 1 } });
