/*
 * Shows a basket order as a RecordRow with the basket's icon and display name. The order's status
 * goes into a pill and the plain status is passed as undefined; a completed order gets no pill.
 */
import '#/screens/activity/statuses/activityStatusTexts';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import type { RecordProps } from '#/screens/activity/records/ActivityRecord';
import { getActivityStatusText } from '#/screens/activity/statuses/activityStatuses';
import { AssetBasketIcon } from '#/screens/investments/baskets/common/AssetBasketIcon';
import { useBasketName } from '#/screens/investments/baskets/common/useBasketDisplayName';
import { RecordRow } from '../RecordRow';

export function InvestmentBasketOrderListItem({ data }: RecordProps<'ActivityInvestmentBasketOrder'>) {
  const t = useTranslation();
  const { status, templateName, templateSource } = data;
  const { basketDisplayName } = useBasketName({ templateName, source: templateSource });
  // A partly executed order has its own pill type and the remaining statuses share PROGRESS. For a
  // completed order the value goes unused, since no pill is built.
  const type = status === ActivityStatus.PartiallyExecuted ? PillType.PARTIAL : PillType.PROGRESS;
  return (
    <RecordRow
      data={data}
      icon={<AssetBasketIcon size="SM" />}
      title={basketDisplayName}
      rightProps={{
        status: undefined,
        pill: status === ActivityStatus.Completed ? undefined : { text: t(getActivityStatusText(status)), type },
      }}
    />
  );
}
