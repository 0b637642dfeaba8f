/*
 * Runs the upload of the documents asked of a customer, from choosing a paper to handing in the
 * files. Route params name the documents, the upload process says whether files are still awaited,
 * and the data hook turns the two into requirements that hold the customer's choices. The menus
 * and the detail page all act on one current requirement, picked by index, so the index has to be
 * set before a menu opens. Steps and modals are kept by the UI hook; the slides count as a step of
 * their own, so showing and hiding them goes along with a step forward or back.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { PickedFile } from '#/core/files/PickedFile';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { LendingPage } from '#/domain/credit/LendingPage';
import { useInert } from '#/platform/overlay/useInert';
import { StepSlide } from '../../account/StepSlide';
import { applicationTaggings } from '../../apply/applicationTaggings';
import { DocumentRequirementDetail } from '../requirements/DocumentRequirementDetail';
import { DocumentRequirementSlidesModal } from '../requirements/DocumentRequirementSlidesModal';
import { DocumentRequiredSelectionV2 } from './DocumentRequiredSelectionV2';
import { ConfirmSubmitDocumentModal, DocumentSelect, DocumentSubTypeSelectV2 } from './menus';
import { useCreditDocumentsUpload } from './useCreditDocumentsUpload';
import { useCreditDocumentUploadData } from './useCreditDocumentUploadData';
import { Steps, useCreditDocumentUploadUI } from './useCreditDocumentUploadUI';
import { useCreditRiskDocumentUploadProcessRepository } from './useCreditRiskDocumentUploadProcessRepository';

type Props = { route: { params: ParamsOf<'CreditDocumentsUploadV2'> } };

export function CreditDocumentsUploadScreenV2({ route }: Props) {
  const { customerDocumentsUploadId, requiredDocuments, journey } = route.params;
  const t = useTranslation();
  const ui = useCreditDocumentUploadUI();
  const runInFront = useRunInFront();
  // Goes with aria-hidden on the same view: while the slides cover the page, what lies beneath
  // should be out of reach.
  const beneathSlides = useInert(ui.slidesModal.isVisible);
  const sourceMenu = useIsVisible();
  const success = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Asks for one id, so the first process is the one wanted. It is undefined until the data is
  // there.
  const process = useCreditRiskDocumentUploadProcessRepository({
    type: journey,
    customerDocumentsUploadIds: [customerDocumentsUploadId],
  }).data.documentsUploadProcesses?.[0];
  // An unknown process counts as waiting, so the requirements show during loading instead of the
  // closing message.
  const isWaiting = process?.isWaitingForFiles ?? true;
  // Once no files are awaited the list is empty. Then there is no current requirement, and the
  // page falls back to the selection.
  const { requirements, selections, isComplete } = useCreditDocumentUploadData(isWaiting ? requiredDocuments : []);
  const [currentIndex, setCurrentIndex] = useState(0);
  const current = requirements[currentIndex];

  // The confirmation is hidden first, whatever the outcome, so the success menu or alert doesn't
  // open on top of it. For tracking, 'ended' counts as a failure like the rest, though the
  // customer gets a message of its own.
  const { submit, isUploading } = useCreditDocumentsUpload({ customerDocumentsUploadId, journey }, (outcome) => {
    ui.confirmSubmitModal.hide();
    Tagger.track(applicationTaggings.documentsSubmitted, {
      journey,
      result: outcome === 'handedIn' ? 'success' : 'failure',
    });
    if (outcome === 'handedIn') return success.show();
    if (outcome === 'ended') return openErrorAlert({ errorCodeToTranslate: GqlErrorCodes.Forbidden });
    openErrorAlert({
      title: t('lending.documentUpload.failure.title'),
      description: t('lending.documentUpload.failure.description'),
    });
  });

  function goBack() {
    // Leaving is held off during an upload, for the page's back button as well as for the slides'
    // onClose.
    if (isUploading) return;
    // Undoes showSlides: the modal goes and the step goes back by one, which leaves the customer
    // on the detail page.
    ui.slidesModal.hide();
    ui.handleBack();
  }
  // At the selection this handler stands aside, except during an upload. It then stays active so
  // that goBack can take the press and do nothing.
  useBackHandler({ backHandler: goBack, isDisabled: ui.processStep === Steps.SELECTION && !isUploading });

  // Builds the handler for a menu. The index is set along with opening it, so the menu acts on the
  // card that was pressed.
  const openFor = (menu: { show(): void }) => (index: number) => {
    setCurrentIndex(index);
    menu.show();
  };

  function addFile(file: PickedFile) {
    // A file picked twice replaces its earlier entry and moves to the end: [a, b] with a picked
    // again gives [b, a]. The list stays free of repeated uris, which the cards use as keys.
    current?.update({ files: [...current.files.filter(({ uri }) => uri !== file.uri), file] });
    // From the detail page, adding a file leads back to the selection. From a card the customer is
    // there already, and a step back would leave the page.
    if (ui.processStep !== Steps.SELECTION) ui.handleBack();
  }

  function showSlides() {
    ui.slidesModal.show();
    ui.handleNext();
  }

  // Undefined until a sub type is chosen, since both the detail page and the slides need one.
  const paper = current?.subType && { documentType: current.document.documentType, subType: current.subType };
  // The second test guards against a step past the selection with no paper to show, such as when
  // the requirements have just emptied.
  const isSelecting = ui.processStep === Steps.SELECTION || !paper;

  // The key of StepSlide changes only between selection and detail, so opening the slides leaves
  // the detail page mounted beneath them. The slides sit outside the hidden view, or they would be
  // hidden along with it. Both ways out of the success menu call hide, and going back waits for
  // afterClose.
  return (
    <View style={styles.screen}>
      <View ref={beneathSlides} style={styles.screen} aria-hidden={ui.slidesModal.isVisible}>
        <LendingPage title={t('lending.documentUpload.navTitle')} onBack={goBack}>
          <StepSlide key={String(isSelecting)} direction={ui.direction}>
            {isSelecting ? (
              <DocumentRequiredSelectionV2
                process={process}
                requirements={requirements}
                uploaded={requiredDocuments.filter(({ active }) => !active || !isWaiting)}
                isComplete={isComplete}
                onChoose={openFor(ui.documentSubTypeSelectionModal)}
                onAddFile={openFor(sourceMenu)}
                onSubmit={ui.confirmSubmitModal.show}
              />
            ) : (
              <DocumentRequirementDetail {...paper} onShowSlides={showSlides} onAdd={sourceMenu.show} />
            )}
          </StepSlide>
        </LendingPage>
      </View>
      {paper && <DocumentRequirementSlidesModal {...paper} isVisible={ui.slidesModal.isVisible} onClose={goBack} />}
      {current && (
        <DocumentSubTypeSelectV2
          isMenuUploadVisible={ui.documentSubTypeSelectionModal.isVisible}
          currentDocument={current.document}
          onCloseUploadMenu={ui.documentSubTypeSelectionModal.hide}
          onChooseDocumentSubType={(_id, _type, [subType]) => current.update({ subType })}
          handleNext={ui.handleNext}
        />
      )}
      <DocumentSelect isVisible={sourceMenu.isVisible} onClose={sourceMenu.hide} onPicked={addFile} />
      <ConfirmSubmitDocumentModal
        isVisible={ui.confirmSubmitModal.isVisible}
        isLoading={isUploading}
        onClose={ui.confirmSubmitModal.hide}
        onPressConfirm={() => void submit(selections)}
      />
      <SuccessMenuModal
        isVisible={success.isVisible}
        menuTitle={t('lending.documentUpload.success.title')}
        menuDescription={t('lending.documentUpload.success.description')}
        primaryButton={{ label: t('common.cta.gotIt'), onPress: success.hide }}
        onClose={success.hide}
        afterClose={() => runInFront(NavigationService.goBack)}
      />
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
