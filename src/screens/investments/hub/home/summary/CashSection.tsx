import '../texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { AmountField } from './AmountField';
import { SubSectionTitle } from './SubSectionTitle';
import { useCashValueBreakdownItems } from './useCashValueBreakdownItems';
import type { usePortfolioAndCashValueData } from './usePortfolioAndCashValueData';

type Props = Pick<
  ReturnType<typeof usePortfolioAndCashValueData>,
  'cashValueDataProps' | 'hasCashValueDataError' | 'refetchCashValueData'
>;

export function CashSection({ cashValueDataProps, hasCashValueDataError, refetchCashValueData }: Props) {
  const t = useTranslation();
  const rows = useCashValueBreakdownItems({
    tmAccountId: cashValueDataProps?.tmAccountId,
    totalCashValueHkd: cashValueDataProps?.totalCashValueHkd ?? 0,
    totalCashValueUsd: cashValueDataProps?.totalCashValueUsd ?? 0,
  });
  if (hasCashValueDataError) {
    return <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={refetchCashValueData} />;
  }
  return (
    <View>
      <SubSectionTitle title={t('investments.hub.home.cash.title')} bold />
      {cashValueDataProps ? (
        rows.map(({ label, amount, currency, dynamicFlex, onPress }) => (
          <KeyValueField
            key={currency}
            keyTitle={label}
            dynamicFlex={dynamicFlex}
            my="S"
            value={<AmountField value={amount} currency={currency} label={label} onPress={onPress} />}
          />
        ))
      ) : (
        <RectangleLoadingSkeleton width="100%" height={72} borderRadius="m" />
      )}
    </View>
  );
}
