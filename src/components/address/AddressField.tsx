import { useState } from 'react';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput, type TextInputProps } from '#/designKit/textInput/TextInput';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getMultilineMaxInputHeight } from './getMultilineMaxInputHeight';

type Props = TextInputProps & {
  error: TextKey | undefined;
  /** The text is wrong only because it is not finished: say so when the field is left. */
  isUnfinished?: boolean;
};

export function AddressField({ error, value, isUnfinished = !value, ...input }: Props) {
  const t = useTranslation();
  const { getResponsiveFontValue } = useDimensions();
  const [wasLeft, setWasLeft] = useState(false);

  return (
    <TextInput
      autoCorrect={false}
      {...input}
      value={value}
      errorMessage={error && (wasLeft || !isUnfinished) ? t(error) : undefined}
      onEndOfEditing={() => setWasLeft(true)}
      textInputStyle={input.multiline && { maxHeight: getMultilineMaxInputHeight(getResponsiveFontValue) }}
    />
  );
}
