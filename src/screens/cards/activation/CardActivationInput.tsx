import { useState } from 'react';
import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
import { config } from '#/core/config/config';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { toPlainText } from '#/platform/keyboard/plainText';
import './texts';

export const ACTIVATION_CODE_LENGTH = 13;

type Props = { onChange: (code: string) => void; errorMessage?: string };

export const CardActivationInput = (props: Props) =>
  config.enableCardActivationLongInput ? <Input4PlusAny {...props} /> : <Input4Plus3Groups {...props} />;

function useFieldProps(errorMessage: string | undefined) {
  const t = useTranslation();
  return {
    title: t('cards.activation.manual.label'),
    errorMessage,
    autoFocus: true,
    autoCorrect: false,
    autoComplete: 'off',
  } as const;
}

/** The date code, then a token of any length. */
function Input4PlusAny({ onChange, errorMessage }: Props) {
  const [code, setCode] = useState('');

  function change(text: string) {
    const entered = removeNonAplhaNumericCharacters(text).toUpperCase();
    setCode(entered);
    onChange(entered);
  }

  return (
    <TextInput {...useFieldProps(errorMessage)} value={code.replace(/^(.{4})(?=.)/, '$1 ')} onChangeText={change} />
  );
}

/** The date code, then the token in three groups. A code that is not complete counts as none. */
function Input4Plus3Groups({ onChange, errorMessage }: Props) {
  const [code, setCode] = useState('');
  const groups = [code.slice(0, 4), ...(code.slice(4).match(/\d{1,3}/g) ?? [])];

  function change(text: string) {
    const entered = toPlainText(text).replace(/\D/g, '').slice(0, ACTIVATION_CODE_LENGTH);
    setCode(entered);
    onChange(entered.length === ACTIVATION_CODE_LENGTH ? entered : '');
  }

  return (
    <TextInput
      {...useFieldProps(errorMessage)}
      keyboardType="number-pad"
      placeholder="0000 000 000 000"
      value={groups.join(' ')}
      onChangeText={change}
    />
  );
}
