/*
 * Fetches a conversation's survey and submits its answers through Apollo. An empty result becomes
 * an AppError with the survey's own code, while errors that the client throws pass through as they
 * are.
 */
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ConversationSurveyInput, SubmitConversationSurveyInput } from '#/core/graphql/schema.generated';
import { ConversationSurveyErrorCodes } from './ConversationSurveyErrors';
import { GetConversationCustomerSurveyDocument, SubmitConversationCustomerSurveyDocument } from './survey.generated';

/**
 * Skips the Apollo cache both ways, so each opening asks the server again and nothing of the
 * survey is stored.
 */
export async function getConversationSurveyFromGql(input: ConversationSurveyInput) {
  const { data } = await apolloClient.query({
    query: GetConversationCustomerSurveyDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  const survey = data?.getConversationCustomerSurvey;
  // A survey without questions counts as a failure, so a caller that gets one can rely on a first
  // question.
  if (!survey?.questions.length) throw new AppError(ConversationSurveyErrorCodes.unableToGetConversationSurvey);
  return survey;
}

export async function submitConversationSurvey(input: SubmitConversationSurveyInput): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: SubmitConversationCustomerSurveyDocument,
    variables: { input },
  });
  // A falsy result means the submission was not accepted, even when the request itself went
  // through.
  if (!data?.submitConversationCustomerSurvey) {
    throw new AppError(ConversationSurveyErrorCodes.unableToSubmitConversationSurvey);
  }
}
