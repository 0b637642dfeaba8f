import '../texts';
import './texts';
import type { TErrorsMap } from '../ErrorDefinition';

const GENERIC = 'ERR_APP_FILE_UPLOAD_GENERIC';
const ENTITY_TOO_SMALL = 'ERR_APP_FILE_UPLOAD_ENTITY_TOO_SMALL';

export const FileUploadErrors: TErrorsMap<typeof GENERIC | typeof ENTITY_TOO_SMALL> = {
  [GENERIC]: {
    titleTransKey: 'common.general.errorDialog.genericTitle',
    descriptionTransKey: 'common.general.errorDialog.genericDescription',
  },
  [ENTITY_TOO_SMALL]: {
    titleTransKey: 'common.errors.fileUpload.entityTooSmall.title',
    descriptionTransKey: 'common.errors.fileUpload.entityTooSmall.description',
  },
};

/** The app's code for the `Code` with which the storage service refused an upload. */
export const mapDocumentUploadErrorCode = (storageCode: string) =>
  storageCode === 'EntityTooSmall' ? ENTITY_TOO_SMALL : GENERIC;
