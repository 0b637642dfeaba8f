/*
 * Shows one merchant as a contact row, with its icon, its name in the reader's language and a tick
 * when selected.
 */
import { useLocale } from '#/core/texts/useLocale';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import { CONTACT_LIST_ITEM_HEIGHT, ContactRow } from '#/domain/payments/payees/lists/ContactListItem';

/**
 * Taken from the contact row because that is what's drawn below. MerchantList computes its offsets
 * from this value, so a different row component needs its own height here.
 */
export const MERCHANT_LIST_ITEM_HEIGHT = CONTACT_LIST_ITEM_HEIGHT;

type Props = {
  merchant: BillMerchant;
  /**
   * Receives the merchant, which lets a list pass the same handler to each row; the row binds its
   * own merchant.
   */
  onPress: (merchant: BillMerchant) => void;
  matchedSubstring?: string;
  isSelected?: boolean;
};

export function MerchantListItem({ merchant, onPress, matchedSubstring, isSelected }: Props) {
  const locale = useLocale();
  return (
    <ContactRow
      noBackground
      icon={<MerchantIcon merchant={merchant} />}
      title={getEpscoTranslation(locale, merchant.merchantName)}
      matchedSubstring={matchedSubstring}
      trailing={isSelected && <Icon name="tickBold" size={Spacings.ML} color={Colors.Primary.brand} />}
      onPress={() => onPress(merchant)}
    />
  );
}
