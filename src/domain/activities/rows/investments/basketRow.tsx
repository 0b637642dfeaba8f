/*
 * Draws the row for a basket order, with its status as a coloured pill instead of RecordRow's
 * label. The title is the basket's display name, found from the template's name and source.
 */
import '../../statuses/activityStatusTexts';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { AssetBasketIcon } from '#/domain/investments/baskets/AssetBasketIcon';
import { useBasketName } from '#/domain/investments/baskets/useBasketDisplayName';
import type { RecordProps } from '../../records/ActivityRecord';
import { getActivityStatusText } from '../../statuses/activityStatuses';
import { RecordRow } from '../RecordRow';

/**
 * A status that isn't listed falls back to PROGRESS: CANCELLED gives FAILED, for example, while
 * Pending gives PROGRESS.
 */
const PILL_TYPES: Partial<Record<ActivityStatus, PillType>> = {
  PARTIALLY_EXECUTED: PillType.PARTIAL,
  CANCELLED: PillType.FAILED,
};

export function InvestmentBasketOrderListItem({ data }: RecordProps<'ActivityInvestmentBasketOrder'>) {
  const t = useTranslation();
  const { status, templateName, templateSource } = data;
  const { basketDisplayName } = useBasketName({ templateName, source: templateSource });
  // The explicit `status: undefined` below clears RecordRow's label, which would otherwise repeat
  // the pill. A completed order shows neither.
  const type = PILL_TYPES[status] ?? PillType.PROGRESS;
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
