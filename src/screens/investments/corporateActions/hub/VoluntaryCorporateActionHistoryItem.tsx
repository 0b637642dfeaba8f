/*
 * Draws one row of the history list and links it to the detail screen. Unlike the row for an open
 * action, its title is a single line, its status shows as a pill on the right, and its date stands
 * without a call to choose.
 */
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { getCategoryTransactionIcon } from '#/domain/activities/rows/ActivityIcon';
import { ActivityListItemView } from '#/domain/activities/rows/ActivityListItemView';
import {
  getVoluntaryCorporateActionListItemPill,
  getVoluntaryCorporateActionListItemTitle,
} from '../../common/labels/corporateActions';
import type { CorporateAction } from '../corporateActionStatuses';

type Props = Pick<CorporateAction, 'id' | 'ric' | 'expiryDate' | 'status' | 'type'>;

export function VoluntaryCorporateActionHistoryItem({ id, ric, expiryDate, status, type }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();

  // The amount slot gets a fixed text, a dash in both languages, since none of the fields picked
  // above is an amount. The navigation params carry just `id`, `ric` and `type`, as the detail
  // route declares.
  return (
    <ActivityListItemView
      id={id}
      icon={getCategoryTransactionIcon('InvestCorporateAction')}
      title={getVoluntaryCorporateActionListItemTitle(ric, type, t)}
      timeInfo={dates.getLocalisedFormat('dayMonthYear', expiryDate)}
      rightProps={{
        customAmountComponent: (
          <Text type="Label1BoldBlack">{t('investments.voluntaryCorporateActions.history.listItem.emptyAmount')}</Text>
        ),
        pill: getVoluntaryCorporateActionListItemPill(status, t),
      }}
      customNavigationParams={[Routes.InvestmentsVoluntaryCorporateActionsDetail, { id, ric, type }]}
    />
  );
}
