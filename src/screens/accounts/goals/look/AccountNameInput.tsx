/*
 * A controlled name field, together with the rule for a usable name that `CreateAccountName` also
 * uses to enable its button.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { SUB_ACCOUNT_NAME_MAX_LENGTH } from '#/domain/accounts/accountRules';

/**
 * Length is counted in code points after trimming, so an emoji made of one surrogate pair counts
 * as 1, not 2.
 */
export const isValidAccountName = (name = '', maxLength = SUB_ACCOUNT_NAME_MAX_LENGTH) =>
  name.trim() !== '' && [...name.trim()].length <= maxLength;

type Props = { name: string | undefined; maxLength?: number; onChange: (name: string) => void; onSubmit?: () => void };

export function AccountNameInput({ name, maxLength = SUB_ACCOUNT_NAME_MAX_LENGTH, onChange, onSubmit }: Props) {
  const t = useTranslation();
  const limit = t('accounts.create.name.limit', { maxLength });
  // `undefined` means untouched and shows no error, while an emptied field does.
  const isWrong = name !== undefined && !isValidAccountName(name, maxLength);
  const errorMessage = name?.trim() ? limit : t('accounts.create.name.required');
  return (
    <TextInput
      title={t('accounts.create.name.label')}
      value={name ?? ''}
      onChangeText={onChange}
      onSubmit={onSubmit}
      returnKeyType="done"
      helperText={limit}
      errorMessage={isWrong ? errorMessage : undefined}
    />
  );
}
