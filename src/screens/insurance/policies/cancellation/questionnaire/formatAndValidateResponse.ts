import { PolicyCancellationQuestionEnum } from '#/core/graphql/schema.generated';

export const PLAIN = 'PolicyCancellationRadioBoxQuestionType';
export const WITH_TEXT = 'PolicyCancellationRadioBoxWithDescriptionQuestionType';

export type Choice = {
  value: PolicyCancellationQuestionEnum;
  description: string;
  isSelected: boolean;
  onPress: () => void;
};

export type ChoiceWithText = Choice & {
  freeText: string;
  onFreeTextChange: (text: string) => void;
  freeTextPlaceholder: string;
};

export type Question =
  (Choice & { discriminator: typeof PLAIN }) | (ChoiceWithText & { discriminator: typeof WITH_TEXT });

export type CancellationAnswer = {
  questionnaireAnswerId: PolicyCancellationQuestionEnum;
  questionnaireAnswerText: string;
  questionnaireAnswerFreeText?: string;
};

const cancellationSurveySchema = (answer: CancellationAnswer, discriminator: Question['discriminator']) =>
  answer.questionnaireAnswerText !== '' &&
  Object.values(PolicyCancellationQuestionEnum).includes(answer.questionnaireAnswerId) &&
  (discriminator === PLAIN || Boolean(answer.questionnaireAnswerFreeText?.trim()));

export function formatAndValidateResponse(questions: readonly Question[]) {
  const chosen = questions.find(({ isSelected }) => isSelected);
  if (!chosen) return { isValid: false, answer: undefined };

  const answer: CancellationAnswer = {
    questionnaireAnswerId: chosen.value,
    questionnaireAnswerText: chosen.description,
    ...(chosen.discriminator === WITH_TEXT && { questionnaireAnswerFreeText: chosen.freeText }),
  };
  return { isValid: cancellationSurveySchema(answer, chosen.discriminator), answer };
}
