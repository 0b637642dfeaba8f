import './texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isKorvelBankCode } from '../banks/bankCodes';
import type { Payee } from './Payee';

const MAX_CONTACT_NAME_LENGTH = 35;

interface ContactName {
  name: string;
  payeeList: readonly Pick<Payee, 'name'>[];
  isRequired?: boolean;
  /** The name before it was edited. */
  originalName?: string;
}

/** An empty name passes even when it is required: the form holds its button back instead. */
export function validateContactName(
  { name, payeeList, isRequired = true, originalName }: ContactName,
  t: TranslationFunction,
): string | undefined {
  if (!isRequired && !name) return undefined;
  if (name !== originalName && payeeList.some((payee) => payee.name === name))
    return t('payment.payee.validation.contactName.alreadyExists');
  if (name.length > MAX_CONTACT_NAME_LENGTH)
    return t('common.textInput.maxCharacters', { max: String(MAX_CONTACT_NAME_LENGTH) });
  return /[{}]/.test(name) ? t('payment.payee.validation.contactName.curlyBrace') : undefined;
}

interface PayeeNames {
  payee?: Partial<Pick<Payee, 'name' | 'account'>> | null;
  chosenBankCode?: string | null;
  kivCustomerName?: string | null;
  fpsCustomerName?: string | null;
}

/** The name that the receiving bank knows, with the customer's own name for the payee in brackets. */
export function getPayeeName({ payee, chosenBankCode, kivCustomerName, fpsCustomerName }: PayeeNames): string {
  const nickname = payee?.name;
  const holderName = payee?.account?.accountHolderName;
  const withNickname = (name: string) => (nickname && nickname !== name ? `${name} (${nickname})` : name);

  if (isKorvelBankCode(chosenBankCode)) {
    const name = kivCustomerName || holderName;
    if (name) return withNickname(name);
  } else if (fpsCustomerName) {
    return nickname?.includes(fpsCustomerName) ? nickname : withNickname(fpsCustomerName);
  }
  return nickname || holderName || fpsCustomerName || kivCustomerName || '';
}
