import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { getBankFromCode } from '../banks/bankLabels';
import type { NamedBank } from '../banks/paymentBanks';
import { convertIdentifierToString, getIdentifierLabel } from '../model/identifiers';
import type { PayeeIdentifier } from '../model/Payee';

/** Says where somebody is paid: "Kiv Bank · 001204818364". */
export function useAddressText() {
  const t = useTranslation();
  const locale = useLocale();
  return (identifier: PayeeIdentifier, banks: readonly NamedBank[] = []) => {
    const bank = identifier.account && getBankFromCode(identifier.account.bankCode, banks, locale, t);
    const address = convertIdentifierToString(identifier, { withoutBankCode: Boolean(bank) });
    const kind = identifier.fpsId ? getIdentifierLabel(t, identifier) : bank?.bankName;
    return kind ? `${kind} · ${address}` : address;
  };
}
