/*
 * Shows the investment activities in the shared activity card, with an empty state that leads to
 * the stock search.
 */
import '../texts';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  ActivityListCardComponent,
  type ActivityListCardComponentProps,
} from '#/domain/activities/list/ActivityListCard';

/**
 * The prop called useActivitiesData takes the result of the query, not a hook to call: HomeTab
 * passes activities.activitiesData.
 */
type Props = Pick<ActivityListCardComponentProps, 'useActivitiesData' | 'filter' | 'headerLabelTestID'>;

/**
 * The filter is taken out of the rest because it is needed twice: by the card, and by the full
 * activities screen, which then opens with the same selection.
 */
export function ActivitiesModule({ filter, ...list }: Props) {
  const t = useTranslation();
  return (
    <ActivityListCardComponent
      {...list}
      filter={filter}
      accountType={AccountType.Casa}
      onPressNavigation={() => NavigationService.push(Routes.ActivitiesTabScreen, filter)}
      emptyStateComponent={
        <EmptyCardBody
          animationType="NoActivity"
          description={t('investments.hub.home.activities.empty.description')}
          buttonProps={{
            label: t('investments.hub.home.activities.empty.cta'),
            onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsSearchStocks),
          }}
        />
      }
    />
  );
}
