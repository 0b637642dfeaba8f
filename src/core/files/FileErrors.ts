import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const FileErrorCodes = {
  wrongType: 'ERR_APP_FILE_WRONG_TYPE',
  unreadable: 'ERR_APP_FILE_UNREADABLE',
} as const;
export type FileErrorCodes = (typeof FileErrorCodes)[keyof typeof FileErrorCodes];

export const FileErrors: TErrorsMap<FileErrorCodes> = {
  [FileErrorCodes.wrongType]: {
    titleTransKey: 'common.errors.file.wrongType.title',
    descriptionTransKey: 'common.errors.file.wrongType.description',
  },
  [FileErrorCodes.unreadable]: {
    titleTransKey: 'common.errors.file.unreadable.title',
    descriptionTransKey: 'common.errors.file.unreadable.description',
  },
};
