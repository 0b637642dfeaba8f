/*
 * Draws the nickname field used for both adding and renaming a saved bill, so the two share one
 * wording and one length limit.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';

/**
 * Counts the text as typed, outer spaces included, since the trimming is done later by the
 * screens.
 */
const MAX_LENGTH = 40;

export function NicknameInput({ value, onChange }: { value: string; onChange: (nickname: string) => void }) {
  const t = useTranslation();
  return (
    <TextInput
      title={t('payment.billPayment.payee.nickname')}
      helperText={t('payment.billPayment.payee.nickname.helper')}
      value={value}
      onChangeText={onChange}
      maxLength={MAX_LENGTH}
      returnKeyType="done"
    />
  );
}
