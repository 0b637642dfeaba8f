import type { ButtonRecord } from '#/designKit/button/types';
import type { QuestionOption } from '../questions/useQuestionOptions';
import type { FullScreenTemplateProps } from './FullScreenWrapper';

type QuestionViewProps<Value> = {
  /** Whose texts to show. Null or nothing: those of the question as it is put today. */
  version?: number | null;
  isFullScreen?: boolean;
  value?: Value | null;
  /** The customer changes an earlier answer. */
  shouldUseUpdateTitle?: boolean;
};

export type OptionViewProps = QuestionViewProps<string> & {
  fullScreenTemplateProps?: FullScreenTemplateProps;
  onChange: (option: QuestionOption) => void;
  isDisabled?: boolean;
  /** Answers that the customer has outgrown. */
  disabledOptions?: readonly string[];
};

export type ChoiceViewProps = QuestionViewProps<string> & {
  ctaButtonProps?: ButtonRecord;
  onChange: (answer: string) => void;
};

export type NumberViewProps = QuestionViewProps<number> & {
  ctaButtonProps?: ButtonRecord;
  onValueChange: (value: number) => void;
};
