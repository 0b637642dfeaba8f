import './texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { SplitPurchaseInsightBoxBase } from '#/domain/activities/rows/SplitPurchaseInsightBox';
import { useGetLocIsWhitelistedCustomerQuery } from '#/domain/credit/account/borrowing.generated';

/** Under the credit account, for a customer who may split. It has no button, which would lead out of the payment. */
export function CreditSplitInsight() {
  const t = useTranslation();
  const maySplit = useGetLocIsWhitelistedCustomerQuery().data?.locWhitelistedCustomer.splitPurchase;
  if (!maySplit) return null;
  return (
    <View style={{ marginTop: Spacings.SM }}>
      <SplitPurchaseInsightBoxBase insightText={t('payment.account.splitInsight')} />
    </View>
  );
}
