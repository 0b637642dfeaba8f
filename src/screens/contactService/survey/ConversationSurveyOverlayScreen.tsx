/*
 * Shows a customer service survey one question to a page and goes back once the closing modal has
 * gone. The state lives in useRenderQuestions: questions, page, answers and the progress of
 * sending. The current answer and its updater go down through CsSurveyContext, so a tap or a typed
 * letter changes the hook's state, and that in turn enables the main button. Until the questions
 * arrive a loading wheel stands in for the page; if loading fails the wheel goes too and the
 * hook's error alert remains.
 */
import { StyleSheet, View } from 'react-native';
import { ConversationSurveyQuestionKind } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { CsSurveyContext } from './CsSurveyContext';
import { EmotionsRating } from './EmotionsRating';
import { FeedbackQuestion } from './FeedbackQuestion';
import { MultipleChoiceQuestion } from './MultipleChoiceQuestion';
import { SurveyCompletedModal } from './SurveyCompletedModal';
import type { SurveyQuestionFragment } from './survey.generated';
import { extractTitleDescriptionFromQuestionTranslation } from './translations';
import { useRenderQuestions } from './useRenderQuestions';
import './texts';

type PageProps = { question: SurveyQuestionFragment; survey: ReturnType<typeof useRenderQuestions> };

/**
 * Picks the input by the question's kind; a kind other than these three gets the title and the
 * button but no input. The button calls goOn under either label, and the hook decides whether that
 * turns the page or sends the answers.
 */
function ConversationSurveyQuestionPage({ question, survey }: PageProps) {
  const t = useTranslation();
  // The title doubles as the accessible label of the rating and choice groups, so a missing
  // translation leaves those groups unnamed as well.
  const { title, description } = extractTitleDescriptionFromQuestionTranslation(useLocale(), question.translations);
  const { Rating, Choice, Feedback } = ConversationSurveyQuestionKind;

  return (
    <UserInputTemplate
      backgroundColor={Colors.Supporting.background}
      isFooterBlurred={false}
      title={title}
      description={description}
      primaryBtn={{
        label: t(survey.isLast ? 'contactService.appSurvey.cta.submit' : 'common.cta.next'),
        isDisabled: !survey.canGoOn,
        isLoading: survey.isSubmitting,
        onPress: survey.goOn,
      }}
    >
      <View style={styles.question}>
        {question.kind === Rating && <EmotionsRating questionId={question.id} label={title} />}
        {question.kind === Choice && <MultipleChoiceQuestion question={question} label={title} />}
        {question.kind === Feedback && <FeedbackQuestion questionId={question.id} />}
      </View>
    </UserInputTemplate>
  );
}

/**
 * The question's id is the key of the page, so React mounts a fresh one for each question and no
 * local state of an input carries over to the next. Both ways out of the completed modal only hide
 * it; going back waits for afterClose, when the modal is no longer in front.
 */
export function ConversationSurveyOverlayScreen({ route }: ScreenProps<'ConversationSurveyOverlay'>) {
  const t = useTranslation();
  const runInFront = useRunInFront();
  const { method, conversationSid } = route.params;
  const survey = useRenderQuestions({ method, conversationSid });
  // Without a loaded question the progress is undefined. With four questions it runs from (0 + 1)
  // / 4 = 0.25 on the first page to 1 on the last.
  const { question, page, isSubmitting, completion, currentAnswered, updateCurrentAnswered } = survey;

  // On the first page goBack would just stay at page 0, and during sending a page turn would move
  // the user off the question being submitted, so the handler is disabled in both cases.
  useBackHandler({ backHandler: survey.goBack, isDisabled: page === 0 || isSubmitting });

  return (
    <View style={styles.page}>
      <TopNavBar
        headerBackgroundColor={Colors.Supporting.background}
        leftComponent={
          page > 0 ? { icon: 'chevronBack', onPress: survey.goBack, isDisabled: isSubmitting } : { isHidden: true }
        }
        centerComponent={t('contactService.appSurvey.title')}
        rightComponent={{ ...CloseButtonProps, isDisabled: isSubmitting }}
        progress={question && (page + 1) / survey.pageCount}
      />
      <CsSurveyContext value={{ currentAnswered, updateCurrentAnswered }}>
        {question ? (
          <ConversationSurveyQuestionPage key={question.id} question={question} survey={survey} />
        ) : (
          <View style={styles.waiting}>{!survey.hasLoadFailed && <LoadingWheel />}</View>
        )}
      </CsSurveyContext>
      <SurveyCompletedModal
        isVisible={completion.isVisible}
        onClickDone={completion.hide}
        onClose={completion.hide}
        afterClose={() => runInFront(NavigationService.goBack)}
      />
      {survey.errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  waiting: { flex: 1, justifyContent: 'center' },
  question: { paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
});
