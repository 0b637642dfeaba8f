import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Module } from '#/designKit/moduleContainer/Module';

/** Nothing can be watched yet: the star of a stock does nothing. */
export function Watchlist() {
  const t = useTranslation();
  return (
    <Module>
      <NoItemsAnimatedView
        animationType="NoResult"
        imageSize="MODULE"
        title={t('investments.hub.home.watchlist.title')}
        description={t('investments.hub.home.watchlist.description')}
        buttonProps={{
          label: t('investments.hub.home.watchlist.cta'),
          onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsSearchStocks),
        }}
      />
    </Module>
  );
}
