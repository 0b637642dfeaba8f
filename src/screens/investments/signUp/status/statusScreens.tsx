/*
 * Shows where an application stands: a prompt to resume an unfinished form, the progress of a
 * submitted one, or a welcome once the account is open. The status screen reads the signup state
 * from the store, runs the documents query and passes its result down, so that pulling the page
 * can refetch what the progress list shows. The list then combines the account status, the
 * documents and, after a rejection, its reason into steps and buttons. Presses go back out as
 * thunks or navigation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import {
  InvestmentAdditionalDocumentStatus as DocumentStatus,
  InvestmentAccountStatus,
  type InvestmentDocumentType,
  InvestmentRejectionReason,
} from '#/core/graphql/schema.generated';
import { type QueryState, useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { acknowledgeApplicationRejection } from '../../account/acknowledgeApplicationRejection';
import { documentTypeToLabel } from '../../common/labels/documentTypes';
import {
  type GetInvestmentAccountAdditionalDocumentsQuery,
  useGetInvestmentAccountAdditionalDocumentsQuery,
} from '../../documents/documents.generated';
import { refreshInvestmentAccount } from '../../state/accountState';
import { describeRefusal } from '../describeRefusal';
import { useGetInvestmentRejectionQuery } from '../flow/signup.generated';
import { finishSignupFlow } from '../flow/signupActions';
import { useSignupSplashMoreMenu } from '../signupMenus';
import { checkDocumentStatus, navigateToUploadFlow } from './applicationProgress';
import { InvestmentApplicationProgress, type ProgressItem } from './InvestmentApplicationProgress';
import { startApplication } from './startApplication';
import { useCancelApplication } from './useCancelApplication';
import './texts';
import '../texts';

/** An unfinished form comes before an account. */
export function InvestmentsSignupStatusScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { accountId, accountStatus, signup } = useTypedSelector((state) => state.investments);
  const { hasDocuments, showMoreMenu, moreMenuModalComponent } = useSignupSplashMoreMenu(accountStatus);
  const title = t('investments.applicationProgress.title');
  // Without documents the bar has no menu button, though the modal stays mounted.
  const menuButton = hasDocuments ? ({ icon: 'moreHz', onPress: showMoreMenu } as const) : undefined;
  // The query runs here rather than in SignupStatus because the pull on the surrounding page needs
  // its refetch. It is skipped while there is no account id or while the form is unfinished.
  // Cached documents can appear at once while the network answer is on its way.
  const documents = useQueryState(
    useGetInvestmentAccountAdditionalDocumentsQuery({
      variables: { input: { accountId: accountId ?? '' } },
      fetchPolicy: 'cache-and-network',
      skip: !accountId || signup.isContinueOnboardingForm,
    }),
    ({ investmentAccountAdditionalDocuments }) => investmentAccountAdditionalDocuments,
  );

  // Checked before the account id, so a customer who has both still sees the prompt to continue.
  // The hooks all run above this return, which keeps their order the same when the flag changes.
  if (signup.isContinueOnboardingForm) {
    return (
      <View style={styles.fill}>
        <TopNavBar leftComponent={BackButtonProps} centerComponent={title} rightComponent={menuButton} />
        <ContinueSignup />
        {moreMenuModalComponent}
      </View>
    );
  }
  // The account status lives in the store and the documents in the query, so a pull has to refresh
  // both. Refreshing one alone could show a new outcome beside old documents. Without an account
  // id the page stays empty, but can still be pulled.
  return (
    <>
      <CardsPage
        title={title}
        rightComponent={menuButton}
        onPullToRefresh={[() => dispatch(refreshInvestmentAccount()), documents.refetch]}
      >
        {accountId && <SignupStatus query={documents} />}
      </CardsPage>
      {moreMenuModalComponent}
    </>
  );
}

/**
 * Uses the same thunk as the intro page, which also resumes a form. The loading flag comes from
 * the store, so it reflects a start made from either place.
 */
function ContinueSignup() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.investments.signup.isLoading);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  return (
    <View style={styles.fill}>
      <UserInputTemplate
        centerVertically
        imageComponent={
          <Illustration imageType="investmentsUploadDocuments" imageSize="FULL_PAGE" style={styles.centred} />
        }
        subtitle={t('investments.applicationProgress.continue.title')}
        description={t('investments.applicationProgress.continue.description')}
        primaryBtn={{
          label: t('investments.applicationProgress.continue.cta'),
          isLoading,
          // A refused or failed start leaves the customer on this page with an alert, and the
          // button can be pressed again.
          onPress: () => void dispatch(startApplication()).catch((error) => openErrorAlert(describeRefusal(t, error))),
        }}
      />
      {errorAlert}
    </View>
  );
}

/**
 * Received and accepted look alike because neither asks anything more of the customer; their
 * titles tell them apart. The lookup has no fallback, so a new document status needs an entry here
 * and a title text.
 */
const DOCUMENT_STATES = {
  [DocumentStatus.Requested]: 'warning',
  [DocumentStatus.Received]: 'done',
  [DocumentStatus.Accepted]: 'done',
} as const;

/**
 * The first two reasons reuse the texts of the e-signature step, so a change of wording there
 * shows here too.
 */
const REJECTIONS = {
  [InvestmentRejectionReason.TooOld]: 'investments.onboarding.eSignature.refused.TOO_OLD',
  [InvestmentRejectionReason.UsTaxpayer]: 'investments.onboarding.eSignature.refused.US_TAXPAYER',
  [InvestmentRejectionReason.DetailsUnconfirmed]: 'investments.applicationProgress.rejected.DETAILS_UNCONFIRMED',
} as const;

/**
 * Taken from the generated query, so the type follows the fields that the query selects.
 */
type Documents = GetInvestmentAccountAdditionalDocumentsQuery['investmentAccountAdditionalDocuments'];

/**
 * Turns the account status and the documents into the list of steps. The query is handed in by the
 * screen, while the rejection reason is fetched here because it matters to this list alone.
 */
function SignupStatus({ query }: { query: QueryState<Documents> }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const status = useTypedSelector((state) => state.investments.accountStatus);
  const { data: documents, isLoading, refetch } = query;
  const isRejected = status === InvestmentAccountStatus.Rejected;
  // Sent only for a rejected application. The list doesn't wait for it: the rejected step appears
  // first without a description, and gains one when the reason arrives.
  const rejection = useGetInvestmentRejectionQuery({ skip: !isRejected, fetchPolicy: 'cache-and-network' });
  const reason = rejection.data?.customer.investmentAccount?.rejectionReason;
  // The button goes into the list below, while the question is mounted after the card.
  const { cancelButton, cancelQuestion } = useCancelApplication();
  // Missing documents mean a wheel while loading and a retry block otherwise. An empty array
  // passes this check and gives a list without document steps. Documents that are already loaded
  // pass it too, so a failed refresh doesn't replace the list with an error.
  if (!documents) return isLoading ? <CenteredLoadingWheel /> : <ErrorBlock onRetryPress={refetch} />;

  // A type without a label is shown under its raw name rather than left blank.
  const nameOf = (type: InvestmentDocumentType) => {
    const label = documentTypeToLabel(type);
    return label ? t(label) : type;
  };
  // Each document is checked against its own type, so this is true as soon as one of them is still
  // requested.
  const needsUpload = documents.some(({ type }) => checkDocumentStatus(documents, type, DocumentStatus.Requested));
  // The last step, where a rejection outweighs open documents. Otherwise one requested document
  // gives "Then we review it", and none gives "We’re reviewing it".
  const outcome: ProgressItem = isRejected
    ? {
        state: 'failed',
        title: t('investments.applicationProgress.rejected'),
        description: reason ? t(REJECTIONS[reason]) : undefined,
      }
    : {
        state: 'warning',
        title: t(
          needsUpload ? 'investments.applicationProgress.review.waiting' : 'investments.applicationProgress.review',
        ),
        description: t('investments.applicationProgress.review.description'),
      };

  // The submitted step comes first, then the documents in the order of the query, then the
  // outcome. For a pending account with one requested document the states are done, warning,
  // warning, with buttons to cancel and to upload. Once that document is received they are done,
  // done, warning, and the buttons and their divider disappear. A rejected account has a single
  // button to acknowledge it, even if a document is still marked as requested.
  return (
    <>
      <InvestmentApplicationProgress
        items={[
          { state: 'done', title: t('investments.applicationProgress.submitted') },
          ...documents.map(({ type, status: documentStatus, updatedAt }) => ({
            state: DOCUMENT_STATES[documentStatus],
            title: t(`investments.applicationProgress.documents.${documentStatus}`, { document: nameOf(type) }),
            date: updatedAt,
          })),
          outcome,
        ]}
        buttons={[
          ...(needsUpload && !isRejected
            ? [cancelButton, { label: t('investments.applicationProgress.cta.upload'), onPress: navigateToUploadFlow }]
            : []),
          ...(isRejected
            ? [
                {
                  label: t('investments.applicationProgress.cta.gotIt'),
                  onPress: () => void dispatch(acknowledgeApplicationRejection()),
                },
              ]
            : []),
        ]}
      />
      {cancelQuestion}
    </>
  );
}

/**
 * Confirms that the account is open and has one way on, the button that finishes the signup flow.
 */
export function InvestmentsApplicationApprovedScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Kept locally and not reset here, so the button goes on showing its loading state until the
  // screen goes away.
  const [isLeaving, setIsLeaving] = useState(false);
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('investments.applicationApproved.title'),
        description: t('investments.applicationApproved.description'),
      }}
      primaryBtn={{
        label: t('investments.applicationApproved.cta'),
        isLoading: isLeaving,
        // The flag is set before the flow is finished, so the press shows at once.
        onPress() {
          setIsLeaving(true);
          dispatch(finishSignupFlow());
        },
      }}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, centred: { alignSelf: 'center' } });
