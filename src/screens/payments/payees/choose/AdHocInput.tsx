import '#/domain/payments/payees/identifier/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { SearchRow } from '#/designKit/drawer/SearchRow';

type Props = { value: string; isDisabled?: boolean; onChangeText: (text: string) => void; onSubmit?: () => void };

/** One field that searches the contacts, and takes a phone number or an e-mail address that is not among them. */
export function AdHocInput({ isDisabled, onSubmit, ...field }: Props) {
  const t = useTranslation();

  return (
    <SearchRow
      {...field}
      isBoxed
      placeholder={t('payment.adhoc.input')}
      keyboardType="email-address"
      enterKeyHint="done"
      readOnly={isDisabled}
      onSubmitEditing={onSubmit}
    />
  );
}
