/*
 * Shows a text field for a bill number, titled with the bill type's own wording where it has one.
 * The field is controlled: each edit is tidied first and then handed to the caller, who passes it
 * back as value.
 */
import './texts';
import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { type EPSCOMerchantBill, getBillDescriptionLabel } from './merchantTerms';

/**
 * Applied after the separators are removed, so a number pasted in groups does not lose its last
 * characters to spaces or dashes.
 */
const MAX_LENGTH = 25;

type Props = { bill: EPSCOMerchantBill | undefined; value: string; onChange: (billNumber: string) => void };

/** Bills print their numbers in groups; the spaces and dashes are no part of them. */
export function BillNumberInput({ bill, value, onChange }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  return (
    <TextInput
      title={getBillDescriptionLabel(locale, bill, t)}
      helperText={t('payment.billPayment.billNumber.helper')}
      value={value}
      onChangeText={(text) => onChange(removeNonAplhaNumericCharacters(text).toUpperCase().slice(0, MAX_LENGTH))}
      autoCapitalize="characters"
      autoCorrect={false}
      returnKeyType="done"
    />
  );
}
