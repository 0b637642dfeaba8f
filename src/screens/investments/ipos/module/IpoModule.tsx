/*
 * Shows a short list of offerings under a title that opens the hub. Items win over the other
 * states: an error or skeleton rows appear only while there are none, so a failed reload leaves
 * the earlier rows in place.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import type { IpoStatusGroup } from '../ipoStatuses';
import { useFollowIpos } from '../useFollowIpos';
import { IpoListItem } from './IpoListItem';
import { IpoListItemLoadingSkeleton } from './IpoListItemLoadingSkeleton';
import { useIpoModuleData } from './useIpoModuleData';

/**
 * The strings serve only as React keys; their number sets how many skeleton rows appear.
 */
const LOADING_ROWS = ['first', 'second', 'third'];

/** A few offerings on the investment hub. Without any it leaves no gap. */
export function IpoModule({ statusGroup = 'available' }: { statusGroup?: IpoStatusGroup }) {
  const t = useTranslation();
  const { items, isLoading, hasError, refetch } = useIpoModuleData(statusGroup);
  // Has to stand above the early return, since React needs the same hooks in the same order on
  // each render.
  useFollowIpos(items, refetch);
  // Loading and errors must be ruled out first, or the module would vanish before the first answer
  // and hide its retry button.
  if (!isLoading && !hasError && items.length === 0) return null;

  return (
    <Module
      headerTitle={t(`investments.ipo.module.title.${statusGroup}`)}
      onHeaderButtonPress={() => NavigationService.navigateWithParams(Routes.InvestmentsIpoHub)}
    >
      {hasError && items.length === 0 ? (
        <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
      ) : isLoading && items.length === 0 ? (
        LOADING_ROWS.map((row) => <IpoListItemLoadingSkeleton key={row} />)
      ) : (
        <NonScrollableList
          data={items}
          keyExtractor={({ item }) => item.ipo.id}
          renderItem={({ item }) => <IpoListItem item={item} />}
          rowSeparator={<Divider />}
        />
      )}
    </Module>
  );
}
