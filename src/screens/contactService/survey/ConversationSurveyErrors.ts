/*
 * Gives the two ways a survey can fail, loading and submitting, a code each and maps both codes to
 * one shared definition, so the error dialog reads the same for either.
 */
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';
import '#/core/errors/texts';

export const ConversationSurveyErrorCodes = {
  unableToGetConversationSurvey: 'ERR_UNABLE_TO_GET_CONVERSATION_SURVEY',
  unableToSubmitConversationSurvey: 'ERR_UNABLE_TO_SUBMIT_CONVERSATION_SURVEY',
} as const;

const generic: ErrorDefinition = {
  titleTransKey: 'common.general.errorDialog.genericTitle',
  descriptionTransKey: 'common.general.errorDialog.genericDescription',
};

export const ConversationSurveyErrors: TErrorsMap = {
  [ConversationSurveyErrorCodes.unableToGetConversationSurvey]: generic,
  [ConversationSurveyErrorCodes.unableToSubmitConversationSurvey]: generic,
};
