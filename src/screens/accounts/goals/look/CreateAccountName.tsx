/*
 * Asks for the account name beneath a live preview of the goal. Typed text goes straight to the
 * caller's parameters and returns through `name`, so the field and the preview show the same
 * value.
 */
import './texts';
import { Keyboard } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import { AccountNameInput, isValidAccountName } from './AccountNameInput';
import { CreateAccountNamePatternAndAvatar } from './CreateAccountNamePatternAndAvatar';

type Props = {
  title?: string;
  name: string | undefined;
  pattern?: string;
  avatar?: PickedImage;
  maxLength?: number;
  updateSubAccountParams: (params: { name: string }) => void;
  onNextPress: () => void;
};

export function CreateAccountName({ title, maxLength, updateSubAccountParams, onNextPress, ...look }: Props) {
  const t = useTranslation();
  const isValid = isValidAccountName(look.name, maxLength);

  function goOn() {
    // Submitting from the keyboard also lands here, and the disabled button does not hold that
    // back.
    if (!isValid) return;
    Keyboard.dismiss();
    // Until now the raw text was passed on; trimming waits for this step, so that spaces can be
    // typed between words.
    updateSubAccountParams({ name: look.name?.trim() ?? '' });
    onNextPress();
  }

  return (
    <CreateAccountNamePatternAndAvatar
      {...look}
      pattern={look.pattern}
      title={title ?? t('accounts.create.name.title')}
      onNextPress={goOn}
      isNextDisabled={!isValid}
    >
      <FieldGroup isInset>
        <AccountNameInput
          name={look.name}
          maxLength={maxLength}
          onChange={(name) => updateSubAccountParams({ name })}
          onSubmit={goOn}
        />
      </FieldGroup>
    </CreateAccountNamePatternAndAvatar>
  );
}
