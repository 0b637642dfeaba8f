import '../questions/texts';
import { StyleSheet } from 'react-native';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  type QuestionWithOptions,
  useInvestmentEducationBackgroundVersionedTranslation,
  useInvestmentExperienceInSecuritiesVersionedTranslation,
} from '../questions/useQuestionOptions';
import { useQuestionTitle } from '../questions/useQuestionTitle';
import { FullScreenWrapper } from './FullScreenWrapper';
import type { OptionViewProps } from './QuestionViewProps';

type FieldProps = OptionViewProps & {
  question: QuestionWithOptions;
  hasQuestionAsPlaceholder?: boolean;
};

/** A field that opens the question's options. */
function OptionField({
  question: { versionedTranslation, options, selectedOption, fallbackString },
  hasQuestionAsPlaceholder,
  isFullScreen,
  shouldUseUpdateTitle,
  fullScreenTemplateProps,
  onChange,
  isDisabled,
}: FieldProps) {
  const t = useTranslation();
  const { title } = useQuestionTitle(versionedTranslation, shouldUseUpdateTitle);
  const explained = options.map((option) =>
    option.disabled ? { ...option, description: t('investments.profile.question.outgrown') } : option,
  );
  const placeholder =
    selectedOption || hasQuestionAsPlaceholder ? title : t(versionedTranslation?.placeholder ?? fallbackString);

  return (
    <FullScreenWrapper isFullScreen={isFullScreen} {...fullScreenTemplateProps}>
      <DrawerOptionsInput
        title={title}
        options={explained}
        selectedOption={selectedOption}
        tickSelectedOption
        placeholder={placeholder}
        placeholderTextAlign={hasQuestionAsPlaceholder ? undefined : 'center'}
        isDisabled={isDisabled}
        onChange={onChange}
        inputContainerStyle={isFullScreen && styles.underBar}
      />
    </FullScreenWrapper>
  );
}

// A long question takes a second line, above the field.
const styles = StyleSheet.create({ underBar: { marginTop: Spacings.XXL } });

export function EducationBackgroundInputView(props: OptionViewProps) {
  const question = useInvestmentEducationBackgroundVersionedTranslation(
    props.value,
    props.version,
    props.disabledOptions,
  );
  return <OptionField {...props} question={question} hasQuestionAsPlaceholder />;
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
