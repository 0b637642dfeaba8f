import '#/domain/activities/detail/texts';
import '#/domain/activities/statuses/fundStatusTexts';
import '#/domain/investments/orders/orderTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import {
  CHILD_ORDER_EXECUTED_STATUSES,
  getMutualFundCorePortfolioAmountComponentProps,
  getMutualFundCorePortfolioTransactionTitle,
} from '#/domain/activities/records/investments/fundLabels';
import { CorePortfolioIcon } from '#/domain/activities/rows/investments/icons';
import { getMutualFundTradeOrderStatusDescription } from '#/domain/activities/statuses/fundStatuses';
import { SimpleDetail } from '../bank/SimpleDetail';
import { getCorePortfolioActivityInstruction, getFundInstructionText } from './fundOrder';

/** One instruction to the managed portfolio. Each of its funds has an order of its own. */
export function CorePortfolioTransactionDetail({ data }: RecordProps<'ActivityMutualFundCorePortfolio'>) {
  const t = useTranslation();
  const { order, fundOrders } = data.corePortfolioTransaction;
  const { amountComponentProps } = useCommonActivityData(data);
  const amount = getMutualFundCorePortfolioAmountComponentProps(data)?.amount;
  const executed = fundOrders.filter(({ status }) => CHILD_ORDER_EXECUTED_STATUSES.includes(status));

  return (
    <SimpleDetail
      data={data}
      icon={{ iconComponent: <CorePortfolioIcon size="LG" />, backgroundColor: Colors.Primary.white }}
      headerTitle={getMutualFundCorePortfolioTransactionTitle(order.instructionType, t)}
      amountComponentProps={typeof amount === 'number' ? { ...amountComponentProps, amount } : undefined}
      statusDescription={t(getMutualFundTradeOrderStatusDescription(data.status))}
      rows={[
        {
          label: t('transactions.activityDetail.mutualFundTradeOrder.fields.instruction'),
          value: t(
            getFundInstructionText(getCorePortfolioActivityInstruction(order.instructionType, order.triggeredType)),
          ),
        },
        {
          label: t('transactions.activityDetail.corePortfolio.fields.executed'),
          value: t('transactions.activityDetail.corePortfolio.fields.executed.value', {
            count: executed.length,
            total: fundOrders.length,
          }),
        },
      ]}
      listItemTitle={t('transactions.activityDetail.fields.breakdown')}
      listItems={fundOrders}
    />
  );
}
