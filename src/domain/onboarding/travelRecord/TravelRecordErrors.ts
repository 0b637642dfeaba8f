import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const TravelRecordErrorCodes = {
  travelRecordDocumentSizeTooLarge: 'ERR_APP_TRAVEL_RECORD_TOO_LARGE',
  travelRecordDocumentInvalidFile: 'ERR_APP_TRAVEL_RECORD_INVALID_FILE',
} as const;
export type TravelRecordErrorCodes = (typeof TravelRecordErrorCodes)[keyof typeof TravelRecordErrorCodes];

export const TravelRecordErrors: TErrorsMap<TravelRecordErrorCodes> = {
  [TravelRecordErrorCodes.travelRecordDocumentSizeTooLarge]: {
    titleTransKey: 'errors.travelRecord.tooLarge.title',
    descriptionTransKey: 'errors.travelRecord.tooLarge.description',
  },
  [TravelRecordErrorCodes.travelRecordDocumentInvalidFile]: {
    titleTransKey: 'errors.travelRecord.invalidFile.title',
    descriptionTransKey: 'errors.travelRecord.invalidFile.description',
  },
};
