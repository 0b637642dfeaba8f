import { useState } from 'react';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { FileSource, type PickedFile } from '#/core/files/PickedFile';
import { resizeImage } from '#/core/files/resizeImage';
import { useFilePicker } from '#/core/files/useFilePicker';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { type ChatMedia, MediaType } from '../state/ChatMessage';
import { ACCEPTED_FILE_TYPES, getMediaTypeFromFileType } from './getMediaTypeFromFileType';
import { ImagePreviewModal } from './ImagePreviewModal';
import { PdfPreviewModal } from './PdfPreviewModal';
import '../texts';

export const FileTransferOption = {
  TakePicture: 'TakePicture',
  ChoosePicture: 'ChoosePicture',
  ChooseDocument: 'ChooseDocument',
} as const;
export type FileTransferOption = (typeof FileTransferOption)[keyof typeof FileTransferOption];

const MAX_FILE_BYTES = 5 * 1024 * 1024;
const MAX_PICTURE_KILOBYTES = 1024;
const PICTURE_TYPES = [...ACCEPTED_FILE_TYPES.filter((type) => type.startsWith('image/')), 'image/heic'];

/** A large picture, or one in a format that the bank refuses, goes as a JPEG. */
async function fitPicture(picture: PickedFile | undefined) {
  if (!picture) return undefined;
  const isFit = getMediaTypeFromFileType(picture.type) && picture.fileSize <= MAX_PICTURE_KILOBYTES * 1024;
  return isFit ? picture : resizeImage(picture, MAX_PICTURE_KILOBYTES);
}

type Props = { isVisible: boolean; onClose: () => void; onSend: (media: ChatMedia) => void };

/** The attachment menu, and the preview of what was chosen. */
export function ConversationFileTransfer({ isVisible, onClose, onSend }: Props) {
  const t = useTranslation();
  const pictures = useFilePicker({ types: PICTURE_TYPES });
  const documents = useFilePicker({ types: ACCEPTED_FILE_TYPES, maxBytes: MAX_FILE_BYTES });
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [chosen, setChosen] = useState<ChatMedia & { file: PickedFile }>();
  const preview = useIsVisible();

  async function pick(option: FileTransferOption) {
    if (option === FileTransferOption.ChooseDocument) return documents.pick(FileSource.Documents);
    const source = option === FileTransferOption.TakePicture ? FileSource.Camera : FileSource.Photos;
    return fitPicture(await pictures.pick(source));
  }

  async function choose(option: FileTransferOption) {
    const file = await pick(option).catch((error) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }));
    const mediaType = file && getMediaTypeFromFileType(file.type);
    if (!file || !mediaType) return;
    setChosen({ mediaType, fileName: file.fileName, fileType: file.type, file });
    preview.show();
  }

  function send() {
    preview.hide();
    if (chosen) onSend(chosen);
  }

  const modal = { isVisible: preview.isVisible, onClose: preview.hide, onSend: send, title: chosen?.fileName ?? '' };

  return (
    <>
      <MoreMenuModal
        isVisible={isVisible}
        onClose={onClose}
        title={t('contactService.chat.file.rules')}
        menuItems={Object.values(FileTransferOption).map((option) => ({
          name: t(`contactService.chat.file.${option}`),
          onPress: () => void choose(option),
        }))}
      />
      {chosen?.mediaType === MediaType.IMAGE && <ImagePreviewModal {...modal} imageUri={chosen.file.uri} />}
      {chosen?.mediaType === MediaType.PDF && <PdfPreviewModal {...modal} pdfUri={chosen.file.uri} />}
      {pictures.errorAlert}
      {documents.errorAlert}
      {errorAlert}
    </>
  );
}
