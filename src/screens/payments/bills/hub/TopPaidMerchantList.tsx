import './texts';
import { StyleSheet } from 'react-native';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';

type Props = { merchants: readonly BillMerchant[] | undefined; onPress: (merchant: BillMerchant) => void };

/** A short cut only, so nothing stands in for it. */
export function TopPaidMerchantList({ merchants, onPress }: Props) {
  const t = useTranslation();
  const locale = useLocale();

  if (!merchants?.length) return null;
  return (
    <ListingCard title={t('payment.billPayment.hub.topPaid')}>
      <SidewaysScrollView contentContainerStyle={styles.row}>
        {merchants.map((merchant) => (
          <PressableOpacity key={merchant.merchantNo} viewStyle={styles.merchant} onPress={() => onPress(merchant)}>
            <MerchantIcon merchant={merchant} />
            <Text type="Label2MediumBlack" textAlign="center" numberOfLines={2}>
              {getEpscoTranslation(locale, merchant.merchantName)}
            </Text>
          </PressableOpacity>
        ))}
      </SidewaysScrollView>
    </ListingCard>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacings.S, paddingVertical: Spacings.M },
  merchant: { width: 80, alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.XS },
});
