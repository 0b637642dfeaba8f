import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput, type TextInputProps } from '#/designKit/textInput/TextInput';

type Props = Pick<TextInputProps, 'value' | 'onChangeText' | 'onSubmit' | 'isDisabled'>;

/** One field that searches the contacts, and takes a phone number or an e-mail address that is not among them. */
export function AdHocInput(props: Props) {
  const t = useTranslation();
  return (
    <TextInput
      {...props}
      title={t('payment.adhoc.input')}
      keyboardType="email-address"
      returnKeyType="done"
      autoCapitalize="none"
      autoCorrect={false}
    />
  );
}
