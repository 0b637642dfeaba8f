/*
 * Leads the customer through picking a file for each requested document, confirming it and
 * uploading the lot. The current step decides what is shown: a details page that opens the source
 * menu, or a confirmation page that lists files. Picked files live in `entries`, one per requested
 * type, and stay on the device until the button on the last page calls `upload`. Whether an upload
 * is running is kept in the app's store, and it blocks both going back and a second upload.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTransition } from '#/components/flowController/StepTransition';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { DocumentUploadErrorCodes } from '#/core/errors/codes/DocumentUploadErrors';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { FileSource, type PickedFile } from '#/core/files/PickedFile';
import { useFilePicker } from '#/core/files/useFilePicker';
import type { InvestmentDocumentType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { setSignupIsLoading } from '#/domain/investments/signupState';
import { useInvestmentsMenuItems } from '../../common/menus/investmentsMenus';
import { useTrackInvestmentView } from '../../common/useTrackInvestmentView';
import {
  type InvestmentDocumentUploadEntry,
  readAdditionalDocuments,
  uploadSelectedDocuments,
} from './uploadSelectedDocuments';
import { documentTypeOf, getStepBefore, getUploadSteps, Steps, useSteps } from './uploadSteps';
import { InvestmentsDocumentsUploadConfirmation, InvestmentsDocumentsUploadDetails } from './uploadViews';
import './texts';

/**
 * The limit is 10 × 1024 × 1024 = 10,485,760 bytes. `tooLargeCode` sets the error for larger
 * files, so they get a message of their own.
 */
const FILE_RULES = {
  types: ['application/pdf', 'image/jpeg', 'image/jpg', 'image/png', 'image/heic'],
  maxBytes: 10 * 1024 * 1024,
  tooLargeCode: DocumentUploadErrorCodes.investmentsTooLargeFileUpload,
};

type BarProps = { onBackButtonPress: () => void; progress: number; showMoreMenu: () => void };

/**
 * Keeps no state: the upload screen owns the progress and both handlers, so the bar can't get out
 * of step with the page below it.
 */
export function InvestmentsDocumentsUploadTopNavBar({ onBackButtonPress, progress, showMoreMenu }: BarProps) {
  const t = useTranslation();
  return (
    <TopNavBar
      centerComponent={t('investments.onboarding.documentsUpload.topNavBar')}
      leftComponent={{ icon: 'chevronBack', onPress: onBackButtonPress }}
      rightComponent={{ icon: 'moreHz', onPress: showMoreMenu }}
      progress={progress}
    />
  );
}

type Props = { accountId: string; documents: readonly InvestmentDocumentType[] };

export function InvestmentsDocumentsUploadScreen({ accountId, documents }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isUploading = useTypedSelector((state) => state.investments.signup.isLoading);
  // Starts with one entry per requested type, without a file. `documents` is read on the first
  // render only, so a later change of the prop doesn't alter the entries.
  const [entries, setEntries] = useState<InvestmentDocumentUploadEntry[]>(documents.map((type) => ({ type })));
  // Starts at the first step for the requested documents, and falls back to the address proof if
  // there are none.
  const [step, setStep] = useState<Steps>(getUploadSteps(documents)[0] ?? Steps.UPLOAD_DETAILS_ADDRESS_PROOF);
  // Kept in a ref, so every attempt gets the same set and what was put into it outlasts a failed
  // upload. A set compares objects by identity, so picking the same photo again counts as a new
  // file.
  const posted = useRef(new Set<PickedFile>());
  const { progress, nextStep, getDirection } = useSteps({ currentStep: step, documents });
  const { pick, errorAlert: pickAlert } = useFilePicker(FILE_RULES);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [sourceMenu, moreMenu, successModal] = [useIsVisible(), useIsVisible(), useIsVisible()];
  const standardItems = useInvestmentsMenuItems();

  useTrackInvestmentView('INVESTMENTS_DOCUMENTS_UPLOAD');

  const documentType = documentTypeOf(step);
  // The last page lists every document, and each can get another file there.
  const [chosenType, setChosenType] = useState(documentType);
  const isConfirming = step === Steps.CONFIRM_ADDRESS_PROOF || step === Steps.CONFIRM_EMPLOYER_CONSENT;
  // Puts a file in the entry of its type, or clears it when `file` is left out. It works from the
  // current state, so two changes in a row don't overwrite each other, and the order of the
  // entries stays as it was.
  const setFile = (type: InvestmentDocumentType, file?: PickedFile) =>
    setEntries((current) => current.map((entry) => (entry.type === type ? { type, file } : entry)));

  function goBack() {
    // Leaving mid-upload would hide the outcome, and once the success message is up, `finish` is
    // the way out.
    if (isUploading || successModal.isVisible) return;
    // The step before depends on which documents already have a file, so the lookup gets a
    // function that reads `entries`. It may also name a file to drop on the way. Without an
    // earlier step, the screen itself closes.
    const before = getStepBefore(step, documents, (type) =>
      entries.some((entry) => entry.type === type && entry.file !== undefined),
    );
    if (before.removes) setFile(before.removes);
    if (before.step) setStep(before.step);
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  // Remembers the type before the menu opens, because `choose` learns only the source and reads
  // the type from here.
  function openSourceMenu(type: InvestmentDocumentType) {
    setChosenType(type);
    sourceMenu.show();
  }

  async function choose(source: FileSource) {
    const file = await pick(source);
    // No file came back, so the entry and the step stay as they were.
    if (!file) return;
    setFile(chosenType, file);
    // A first file moves on to the next step. On a confirmation page the customer stays put, since
    // the file was added to the list already in view.
    if (!isConfirming && nextStep) setStep(nextStep);
  }

  // On the last page with two documents, removing the other one's file only clears its entry.
  // Removing the file of this page's own type also steps back, with the lookup told that no
  // document has a file.
  function removeFile(type: InvestmentDocumentType) {
    setFile(type);
    // The only file of this page is gone, so its page has nothing left to confirm.
    if (type === documentType) setStep(getStepBefore(step, documents, () => false).step ?? step);
  }

  async function upload() {
    // The flag comes from the store, so this also holds back an upload while other signup work has
    // set it.
    if (isUploading) return;
    dispatch(setSignupIsLoading(true));
    try {
      // Success is shown only after this resolves. On a rejection `entries` and `posted` are left
      // alone here, so the customer can press the button again without picking the files anew.
      await uploadSelectedDocuments(accountId, entries, posted.current);
      successModal.show();
    } catch (error) {
      const errorCode = ErrorService.getErrorCode(error);
      const hasOwnText = ErrorService.getErrorDefinitionByCode(errorCode) !== undefined;
      // An error with a definition of its own is explained by that. Any other gets the general
      // upload text, so the alert isn't left without a fitting description.
      openErrorAlert({
        errorCodeToTranslate: errorCode,
        description: hasOwnText ? undefined : t('investments.onboarding.documentsUpload.failed'),
      });
      Logger.error(error, {}, { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_APPLICATION });
    } finally {
      // Runs after success and failure alike. If the flag stayed set, both `goBack` and `upload`
      // would return at once.
      dispatch(setSignupIsLoading(false));
    }
    // The status page goes by what is still asked for. Files that have arrived stay uploaded whatever happens here.
    readAdditionalDocuments(accountId).catch(() => undefined);
  }

  // Serves both the button and the closing of the message, so either way the customer leaves the
  // screen.
  function finish() {
    successModal.hide();
    NavigationService.goBack();
  }

  const sources = [
    { name: t('investments.onboarding.documentsUpload.uploadMenu.takePhoto'), source: FileSource.Camera },
    { name: t('investments.onboarding.documentsUpload.uploadMenu.photoAlbum'), source: FileSource.Photos },
    { name: t('investments.onboarding.documentsUpload.uploadMenu.fromFiles'), source: FileSource.Documents },
  ];

  // `nextStep` separates a confirmation along the way from the last one. With a step to come, the
  // page lists just its own document and the button moves on. On the last page it lists all
  // entries and the button uploads. There it is disabled only while no entry has a file: with two
  // documents, one file is enough to enable it.
  return (
    <View style={styles.page}>
      <InvestmentsDocumentsUploadTopNavBar
        onBackButtonPress={goBack}
        progress={progress}
        showMoreMenu={moreMenu.show}
      />
      <StepTransition step={step} getDirection={getDirection}>
        {isConfirming ? (
          <InvestmentsDocumentsUploadConfirmation
            documentsSummary={nextStep ? entries.filter(({ type }) => type === documentType) : entries}
            ctaLabelTS={`investments.onboarding.documentsUpload.confirm.${nextStep ? 'next' : 'upload'}`}
            onCtaPress={nextStep ? () => setStep(nextStep) : upload}
            isCtaDisabled={!nextStep && entries.every(({ file }) => !file)}
            isLoading={isUploading}
            onAddPress={openSourceMenu}
            onRemovePress={removeFile}
          />
        ) : (
          <InvestmentsDocumentsUploadDetails
            documentType={documentType}
            onAddDocumentPress={() => openSourceMenu(documentType)}
          />
        )}
      </StepTransition>
      <MoreMenuModal
        isVisible={sourceMenu.isVisible}
        onClose={sourceMenu.hide}
        menuItems={sources.map(({ name, source }) => ({ name, onPress: () => void choose(source) }))}
      />
      <MoreMenuModal
        isVisible={moreMenu.isVisible}
        onClose={moreMenu.hide}
        menuItems={[
          ...standardItems,
          { name: t('investments.onboarding.documentsUpload.menu.quit'), onPress: NavigationService.goBack },
        ]}
      />
      <SuccessMenuModal
        isVisible={successModal.isVisible}
        menuTitle={t('investments.onboarding.documentsUpload.successModal.title')}
        menuDescription={t('investments.onboarding.documentsUpload.successModal.description')}
        primaryButton={{ label: t('common.cta.done'), onPress: finish }}
        onClose={finish}
      />
      {pickAlert}
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
