/*
 * Takes a free-text answer through a controlled multiline field: each change goes to
 * CsSurveyContext and returns as the field's value, which also feeds the character counter.
 */
import { use } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import { useFont } from '#/designKit/typography/useFont';
import { CsSurveyContext } from './CsSurveyContext';
import './texts';

const MAX_LENGTH = 500;
/**
 * Caps the field's height at this many lines of the H3BoldBlack font; with a line height of 24
 * that makes 144.
 */
const MAX_LINES = 6;

export function FeedbackQuestion({ questionId }: { questionId: string }) {
  const t = useTranslation();
  const { lineHeight } = useFont('H3BoldBlack');
  const { currentAnswered, updateCurrentAnswered } = use(CsSurveyContext);
  // Text held for a different question counts as none, and the field always gets a string.
  const text = (currentAnswered?.id === questionId && currentAnswered.answeredText) || '';

  return (
    <FieldGroup>
      <TextInput
        title={t('contactService.appSurvey.feedback.textInput.title')}
        multiline
        maxLength={MAX_LENGTH}
        value={text}
        helperText={`${text.length}/${MAX_LENGTH}`}
        onChangeText={(answeredText) => updateCurrentAnswered({ id: questionId, answeredText })}
        textInputStyle={{ maxHeight: MAX_LINES * lineHeight }}
      />
    </FieldGroup>
  );
}
