import { useEffect, useRef } from 'react';
import { type KeyboardTypeOptions, type TextInputInstance, View } from 'react-native';
import { CodeInput } from '#/designKit/numericInput/CodeInput';
import { DEFAULT_CODE_LENGTH } from '#/designKit/numericInput/useCodeField';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { InputMessage, type InputMessageProps } from './InputMessage';

type CodeSetupTemplateProps = {
  title?: string;
  description?: string;
  submitButtonLabel: string;
  firstInputLabel: string;
  secondInputLabel: string;
  firstInputValue: string;
  secondInputValue: string;
  onFirstInputChange: (code: string) => void;
  onSecondInputChange: (code: string) => void;
  firstInputErrorMessage?: string;
  secondInputErrorMessage?: string;
  inputLength?: number;
  keyboardType?: KeyboardTypeOptions;
  autofocus?: boolean;
  rules?: readonly InputMessageProps[];
  /** The first entry keeps the rules; the second field waits for that. */
  isFirstInputValid: boolean;
  /** Both entries agree. */
  isCodeValid: boolean;
  isLoading?: boolean;
  isSubmitButtonDisabled?: boolean;
  onSubmit: () => void;
};

/** A page on which a new secret code is entered twice, above the rules that it must keep. */
export function CodeSetupTemplate({
  inputLength = DEFAULT_CODE_LENGTH,
  rules = [],
  isLoading,
  onSubmit,
  ...props
}: CodeSetupTemplateProps) {
  const styles = useStyles();
  const firstInput = useRef<TextInputInstance>(null);
  const isFirstDone = props.isFirstInputValid && props.firstInputValue.length === inputLength;
  const canSubmit = props.isCodeValid && !props.isSubmitButtonDisabled;

  // When the caller empties both fields, the second must not keep the focus.
  const wasFirstDone = useRef(isFirstDone);
  useEffect(() => {
    if (wasFirstDone.current && !isFirstDone) firstInput.current?.focus();
    wasFirstDone.current = isFirstDone;
  }, [isFirstDone]);

  const field = {
    length: inputLength,
    keyboardType: props.keyboardType,
    masked: true,
    onSubmit: canSubmit && !isLoading ? onSubmit : undefined,
  };

  return (
    <UserInputTemplate
      title={props.title}
      description={props.description}
      primaryBtn={{ label: props.submitButtonLabel, isLoading, isDisabled: !canSubmit, onPress: onSubmit }}
    >
      <View style={styles.fields}>
        <CodeInput
          {...field}
          ref={firstInput}
          label={props.firstInputLabel}
          value={props.firstInputValue}
          onChangeText={props.onFirstInputChange}
          errorMessage={props.firstInputErrorMessage}
          autoFocus={props.autofocus && !isFirstDone}
          isDisabled={isLoading}
        />
        <CodeInput
          {...field}
          label={props.secondInputLabel}
          value={props.secondInputValue}
          onChangeText={props.onSecondInputChange}
          errorMessage={props.secondInputErrorMessage}
          autoFocus
          isDisabled={isLoading || !isFirstDone}
        />
      </View>
      <View style={styles.rules}>
        {rules.map((rule) => (
          <InputMessage key={rule.message} {...rule} />
        ))}
      </View>
    </UserInputTemplate>
  );
}

const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => ({
  fields: { gap: Spacings.L, marginTop: selectOnScreenHeightSize({ LARGE: Spacings.M, MEDIUM: Spacings.S, SMALL: 0 }) },
  rules: {
    paddingHorizontal: Spacings.L,
    paddingTop: selectOnScreenHeightSize({ LARGE: Spacings.L, MEDIUM: Spacings.L, SMALL: Spacings.ML }),
  },
}));
