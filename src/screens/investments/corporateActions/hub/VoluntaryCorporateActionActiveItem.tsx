/*
 * Draws one row of the list of actions still open to a choice and links it to the detail screen.
 * The title slot holds two lines, the action's name above a description of its status, and the
 * time slot holds the date to choose by.
 */
import '../texts';
import { View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { getCategoryTransactionIcon } from '#/domain/activities/rows/ActivityIcon';
import { ActivityListItemView } from '#/domain/activities/rows/ActivityListItemView';
import {
  getVoluntaryCorporateActionListItemDescription,
  getVoluntaryCorporateActionListItemTitle,
} from '../../common/labels/corporateActions';
import type { CorporateAction } from '../corporateActionStatuses';

/**
 * The list spreads a whole action into the row. Picking the fields here keeps the row's needs
 * explicit and tied to the action's own types.
 */
type Props = Pick<CorporateAction, 'id' | 'ric' | 'type' | 'status' | 'expiryDate'>;

export function VoluntaryCorporateActionActiveItem({ id, ric, type, status, expiryDate }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const date = dates.getLocalisedFormat('dayMonthYear', expiryDate);

  // `date` fills the `{date}` placeholder of the `chooseBy` text, so the two names must match. The
  // navigation params are exactly the three fields that the detail route declares.
  return (
    <ActivityListItemView
      id={id}
      icon={getCategoryTransactionIcon('InvestCorporateAction')}
      title={
        <View>
          <Text type="Label1MediumBlack">{getVoluntaryCorporateActionListItemTitle(ric, type, t)}</Text>
          <Text type="Label2LightBlack">{getVoluntaryCorporateActionListItemDescription(status, t)}</Text>
        </View>
      }
      timeInfo={t('investments.voluntaryCorporateActions.election.chooseBy', { date })}
      customNavigationParams={[Routes.InvestmentsVoluntaryCorporateActionsDetail, { id, ric, type }]}
    />
  );
}
