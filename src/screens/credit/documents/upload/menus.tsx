import './texts';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { DocumentUploadErrorCodes } from '#/core/errors/codes/DocumentUploadErrors';
import { FileSource, type PickedFile } from '#/core/files/PickedFile';
import { useFilePicker } from '#/core/files/useFilePicker';
import type { DocumentSubType, DocumentType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';
import { documentSubTypeToLabelV3, documentTypeToLabel } from '#/domain/credit/documents/documentLabels';
import type { RequiredDocument } from '#/domain/credit/documents/requiredDocuments';

const FILE_SIZE_LIMIT = 20 * 1024 * 1024;

const FILE_RULES = {
  types: ['application/pdf', 'image/jpeg', 'image/png', 'image/heic'],
  maxBytes: FILE_SIZE_LIMIT,
  tooLargeCode: DocumentUploadErrorCodes.lendingTooLargeFileUpload,
};

type SubTypeProps = {
  isMenuUploadVisible: boolean;
  currentDocument: RequiredDocument;
  onCloseUploadMenu: () => void;
  onChooseDocumentSubType: (requiredDocumentId: string, type: DocumentType, subTypes: [DocumentSubType]) => void;
  handleNext: () => void;
};

export function DocumentSubTypeSelectV2({ currentDocument, onChooseDocumentSubType, ...menu }: SubTypeProps) {
  const t = useTranslation();
  const { requiredDocumentId, documentType, documentSubTypes } = currentDocument;
  return (
    <MoreMenuModal
      isVisible={menu.isMenuUploadVisible}
      onClose={menu.onCloseUploadMenu}
      title={t(documentTypeToLabel(documentType))}
      menuItems={documentSubTypes.map((subType) => ({
        name: t(documentSubTypeToLabelV3(subType)),
        onPress() {
          onChooseDocumentSubType(requiredDocumentId, documentType, [subType]);
          menu.handleNext();
        },
      }))}
    />
  );
}

type SelectProps = { isVisible: boolean; onClose: () => void; onPicked: (file: PickedFile) => void };

export function DocumentSelect({ onPicked, ...menu }: SelectProps) {
  const t = useTranslation();
  const { pick, errorAlert } = useFilePicker(FILE_RULES);
  const menuItems = [FileSource.Documents, FileSource.Photos, FileSource.Camera].map((source) => ({
    name: t(`lending.documentUpload.source.${source}`),
    onPress: () => void pick(source).then((file) => file && onPicked(file)),
  }));
  return (
    <>
      <MoreMenuModal {...menu} menuItems={menuItems} />
      {errorAlert}
    </>
  );
}

type ConfirmProps = { isVisible: boolean; onClose: () => void; onPressConfirm: () => void; isLoading: boolean };

export function ConfirmSubmitDocumentModal({ onPressConfirm, ...modal }: ConfirmProps) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...modal}
      title={t('lending.documentUpload.submitConfirmationModal.title')}
      primaryBtn={{ label: t('lending.documentUpload.submitConfirmationModal.confirm.cta'), onPress: onPressConfirm }}
    >
      <Text type="Label1LightGrey700" textAlign="center" mx="L" mb="M">
        {t('lending.documentUpload.submitConfirmationModal.description')}
      </Text>
    </CustomMenuModal>
  );
}
