/*
 * Puts two profile questions as a field that opens a drawer of options. Each exported view
 * resolves its question with a hook, from the value, the version and the options to be disabled,
 * and OptionField does the rest. The chosen option goes to the caller through onChange and comes
 * back as value on the next render.
 */
import '../questions/texts';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import {
  type QuestionWithOptions,
  useInvestmentEducationBackgroundVersionedTranslation,
  useInvestmentExperienceInSecuritiesVersionedTranslation,
} from '../questions/useQuestionOptions';
import { useQuestionTitle } from '../questions/useQuestionTitle';
import { FullScreenWrapper } from './FullScreenWrapper';
import type { OptionViewProps } from './QuestionViewProps';

type FieldProps = OptionViewProps & { question: QuestionWithOptions };

/** A field that opens the question's options. */
function OptionField({
  question: { versionedTranslation, options, selectedOption, fallbackString },
  isFullScreen,
  shouldUseUpdateTitle,
  fullScreenTemplateProps,
  onChange,
  isDisabled,
}: FieldProps) {
  const t = useTranslation();
  const { title } = useQuestionTitle(versionedTranslation, shouldUseUpdateTitle);
  // Gives disabled options a reason the customer can read. They are copied and not changed in
  // place, as the objects belong to the hook's result; the others pass through as they are.
  const explained = options.map((option) =>
    option.disabled ? { ...option, description: t('investments.profile.question.outgrown') } : option,
  );

  // isDisabled closes the whole field, whereas a disabled option closes just that answer. The
  // placeholder falls back to fallbackString when the version has none.
  return (
    <FullScreenWrapper isFullScreen={isFullScreen} title={title} {...fullScreenTemplateProps}>
      <FieldGroup isInset>
        <DrawerOptionsInput
          title={title}
          options={explained}
          selectedOption={selectedOption}
          tickSelectedOption
          placeholder={t(versionedTranslation?.placeholder ?? fallbackString)}
          isDisabled={isDisabled}
          onChange={onChange}
        />
      </FieldGroup>
    </FullScreenWrapper>
  );
}

export function EducationBackgroundInputView(props: OptionViewProps) {
  // disabledOptions has to go in here: OptionField never reads it and looks at the disabled mark
  // on each option instead.
  const question = useInvestmentEducationBackgroundVersionedTranslation(
    props.value,
    props.version,
    props.disabledOptions,
  );
  return <OptionField {...props} question={question} />;
}

export function ExperienceInSecuritiesInputView(props: OptionViewProps) {
  return (
    <OptionField
      {...props}
      question={useInvestmentExperienceInSecuritiesVersionedTranslation(
        props.value,
        props.version,
        props.disabledOptions,
      )}
    />
  );
}
