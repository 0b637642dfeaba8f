import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput, type TextInputProps } from '#/designKit/textInput/TextInput';
import type { MembershipForm, useMembershipForm } from './useMembershipForm';

type Props = { form: ReturnType<typeof useMembershipForm>; isDisabled?: boolean; onChange: () => void };

export function MembershipInfoInput({ form: { entries, wrong, change }, isDisabled, onChange }: Props) {
  const t = useTranslation();
  const fieldProps = (field: keyof MembershipForm): TextInputProps => ({
    title: t(`cards.zephyr.input.${field}`),
    value: entries[field],
    errorMessage: wrong.includes(field) ? t(`cards.zephyr.input.${field}.error`) : undefined,
    isDisabled,
    onChangeText(value) {
      change(field, value);
      onChange();
    },
  });
  const nameProps = { autoCapitalize: 'words', autoCorrect: false, maxLength: 60 } as const;
  return (
    <FieldGroup>
      <TextInput {...fieldProps('membershipNumber')} inputMode="numeric" maxLength={14} />
      <TextInput {...fieldProps('familyName')} {...nameProps} />
      <TextInput {...fieldProps('givenName')} {...nameProps} />
    </FieldGroup>
  );
}
