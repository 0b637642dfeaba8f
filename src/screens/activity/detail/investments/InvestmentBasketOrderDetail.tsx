import '#/domain/activities/statuses/tradingStatusTexts';
import '#/domain/investments/orders/orderTexts';
import '#/domain/activities/detail/texts';
import { InvestmentOrderDirection } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getInvestmentBasketOrderStatusDescription } from '#/domain/activities/statuses/tradingStatuses';
import { AssetBasketIcon } from '#/domain/investments/baskets/AssetBasketIcon';
import { useBasketName } from '#/domain/investments/baskets/useBasketDisplayName';
import { SimpleDetail } from '../bank/SimpleDetail';
import { getInstructionLabel, useOrderSideHeaderPillProps } from './orderTexts';

/** Baskets are only bought. Each of their assets has an order of its own. */
export function InvestmentBasketOrderDetail({ data }: RecordProps<'ActivityInvestmentBasketOrder'>) {
  const t = useTranslation();
  const { basketDisplayName } = useBasketName({ templateName: data.templateName, source: data.templateSource });
  return (
    <SimpleDetail
      data={data}
      icon={{ iconComponent: <AssetBasketIcon size="LG" /> }}
      headerTitle={basketDisplayName}
      pill={useOrderSideHeaderPillProps(InvestmentOrderDirection.Buy)}
      statusDescription={t(getInvestmentBasketOrderStatusDescription(data.status))}
      rows={[
        {
          label: t('investments.order.confirmation.fields.instruction'),
          value: getInstructionLabel(data.frequency, InvestmentOrderDirection.Buy, t),
        },
      ]}
      listItemTitle={t('transactions.activityDetail.fields.breakdown')}
      listItems={data.orders}
    />
  );
}
