import '../texts';
import './texts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIpoQuantityAndLotsFormatter } from '#/domain/investments/ipos/useIpoQuantityAndLotsFormatter';
import type { IpoItem } from '../ipoStatuses';
import { SectionHeader } from './SectionHeader';

type Props = { item: IpoItem; editButton?: ReactNode };

/** What the customer applied for. Nothing without an application. */
export function SubscriptionDetailsSection({ item: { ipo, application }, editButton }: Props) {
  const t = useTranslation();
  const formatQuantity = useIpoQuantityAndLotsFormatter();
  if (!application) return null;

  return (
    <View>
      <SectionHeader title={t('investments.ipo.detail.subscription')} rightElement={editButton} />
      <KeyValueItems
        keyValues={[
          {
            keyTitle: t('investments.ipo.field.label.subscribedQuantity'),
            value: formatQuantity({
              numberOfShares: application.numberOfSharesApplied,
              numberOfLots: application.numberOfLotsApplied,
            }),
          },
          {
            keyTitle: t('investments.ipo.field.label.subscribedAmount'),
            value: amountWithCurrency(application.applicationAmount, ipo.currency),
          },
          { keyTitle: t('investments.ipo.field.label.referenceNumber'), value: application.kivReferenceNo },
        ]}
      />
    </View>
  );
}
