/*
 * Shows the KivPicks terms and enrols the customer when they agree. The document screen hands over
 * the version of the terms on the press, and that version goes into the submission.
 */
import '../texts';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { popToRewardsHubKivPicksTab } from './popToRewardsHubKivPicksTab';
import { useEnrolInKivPicks } from './useEnrolInKivPicks';

export function KivPicksEnrolmentTnCScreen() {
  const t = useTranslation();
  // The hook also takes the customer to the hub after success, so this screen handles only the
  // button's loading state and the alert.
  const { submission, errorAlert } = useEnrolInKivPicks();
  return (
    <SubmissionFrame submission={submission} onLeave={popToRewardsHubKivPicksTab}>
      <VersionedDocumentScreen
        hasCloseButton
        versionedDocumentType={VersionedDocumentTypes.TermsAndConditions}
        documentId="kivPicksTnC"
        hasProgressButton
        progressButtonLabel={t('cards.kivPicks.enrolment.agree')}
        isProgressButtonLoading={submission.isSubmitting}
        onNextPress={(termsVersion) => submission.submit({ termsVersion })}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
