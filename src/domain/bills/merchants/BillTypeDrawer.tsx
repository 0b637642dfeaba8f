/*
 * Offers a merchant's bill types in a drawer and reports the chosen one. The selection is held by
 * the caller, and both the list and the current choice go through the same toOption, so their keys
 * and titles agree.
 */
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { type BillMerchant, type EPSCOMerchantBill, getBillTypeDescription } from './merchantTerms';

type Props = {
  merchant: BillMerchant;
  billType: EPSCOMerchantBill | undefined;
  onSelect: (bill: EPSCOMerchantBill) => void;
};

/** Nothing for a merchant that leaves no choice. */
export function BillTypeDrawer({ merchant, billType, onSelect }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  // The option carries the bill itself, so onChange can hand it back without looking it up by key.
  const toOption = (bill: EPSCOMerchantBill) => ({
    key: bill.typeCode ?? '',
    title: getBillTypeDescription(locale, bill),
    bill,
  });

  // This has to come after the hooks, which must run in the same order on each render.
  if (merchant.bills.length < 2) return null;
  return (
    <DrawerOptionsInput
      title={t(ConfirmationKeyTitles.BILL_TYPE)}
      placeholder={t(ConfirmationKeyTitles.BILL_TYPE)}
      options={merchant.bills.map(toOption)}
      selectedOption={billType && toOption(billType)}
      onChange={({ bill }) => onSelect(bill)}
    />
  );
}
