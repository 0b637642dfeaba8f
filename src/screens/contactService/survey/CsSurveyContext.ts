/*
 * Carries the shown question's answer down to the inputs and their changes back to the screen's
 * state.
 */
import { createContext } from 'react';
import type { ConversationSurveyAnswerInput } from '#/core/graphql/schema.generated';

export type SurveyAnswer = ConversationSurveyAnswerInput;

export const CsSurveyContext = createContext<{
  currentAnswered?: SurveyAnswer;
  updateCurrentAnswered: (answer: SurveyAnswer) => void;
}>({ updateCurrentAnswered() {} });
