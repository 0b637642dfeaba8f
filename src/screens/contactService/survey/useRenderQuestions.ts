/*
 * Drives the survey from loading to completion. The questions are fetched once,
 * updateCurrentAnswered files each answer under its question's id, and goOn turns the page until
 * the last one, where it submits. Success clears the offer of this survey in Redux and shows the
 * completed modal; failure opens an alert and leaves the answers in place.
 */
import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { ConversationSurveyInput } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { CHAT_LOGGER_TAG } from '../chat/state/chatConstants';
import { ConversationSurveyErrorCodes } from './ConversationSurveyErrors';
import type { SurveyAnswer } from './CsSurveyContext';
import { setEnableChatSurveyEntry, setSurveyCallSid } from './conversationSurveySlice';
import type { SurveyQuestionFragment } from './survey.generated';
import { getConversationSurveyFromGql, submitConversationSurvey } from './surveyApi';

/**
 * A comment of spaces alone does not count as an answer, nor does a rating of 0.
 */
const isGiven = (answer?: SurveyAnswer) => Boolean(answer?.rating || answer?.choiceId || answer?.answeredText?.trim());

/** Loads the survey, keeps the answers and walks through the questions, one to a page. */
export function useRenderQuestions(conversation: ConversationSurveyInput) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { submit, isSubmitting } = useSubmitOnce(submitConversationSurvey);
  const completion = useIsVisible();
  const [questions, setQuestions] = useState<readonly SurveyQuestionFragment[]>([]);
  const [hasLoadFailed, setHasLoadFailed] = useState(false);
  // Keyed by question id, so going back shows the earlier answer and a changed one replaces it.
  const [answers, setAnswers] = useState<Record<string, SurveyAnswer>>({});
  const [page, setPage] = useState(0);

  // With nothing to show, the alert's button leaves the screen.
  function failToLoad(error: unknown) {
    Logger.error(error, {}, CHAT_LOGGER_TAG);
    setHasLoadFailed(true);
    openErrorAlert({
      errorCodeToTranslate: ConversationSurveyErrorCodes.unableToGetConversationSurvey,
      primaryButton: { label: t('common.cta.ok'), onPress: NavigationService.goBack },
    });
  }

  // Page and answers stay as they were, so the user can press submit again.
  function failToSubmit(error: unknown) {
    Logger.error(error, {}, CHAT_LOGGER_TAG);
    openErrorAlert({ errorCodeToTranslate: ConversationSurveyErrorCodes.unableToSubmitConversationSurvey });
  }

  function complete() {
    // The survey was offered through a different part of the state for chat than for other
    // methods, so the matching one is cleared.
    dispatch(conversation.method === 'Chat' ? setEnableChatSurveyEntry(false) : setSurveyCallSid(null));
    completion.show();
  }

  useEffectOnce(() =>
    getConversationSurveyFromGql(conversation).then((survey) => setQuestions(survey.questions), failToLoad),
  );

  const question = questions[page];
  const currentAnswered = question && answers[question.id];
  // Before loading this compares 0 with -1, so it is false.
  const isLast = page === questions.length - 1;

  function goOn() {
    // With three questions, pages 0 and 1 move on and page 2 submits.
    if (!isLast) return setPage(page + 1);
    // Optional questions left blank, or emptied again, are dropped from what is sent.
    submit({ ...conversation, answers: Object.values(answers).filter(isGiven) }).then(complete, failToSubmit);
  }

  return {
    question,
    page,
    pageCount: questions.length,
    isLast,
    hasLoadFailed,
    isSubmitting,
    canGoOn: !question?.isRequired || isGiven(currentAnswered),
    goOn,
    // Stops at the first page.
    goBack: () => setPage(Math.max(0, page - 1)),
    currentAnswered,
    // Builds on the latest held answers, so two updates in one render do not overwrite each other.
    updateCurrentAnswered: (answer: SurveyAnswer) => setAnswers((held) => ({ ...held, [answer.id]: answer })),
    completion,
    errorAlert,
  };
}
