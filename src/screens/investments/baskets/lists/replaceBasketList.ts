import { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** In place of the list that is open, so that two lists never pile up. */
export function replaceBasketList(source: InvestmentBasketTemplateSource): void {
  if (source === InvestmentBasketTemplateSource.Themes)
    NavigationService.replace(Routes.InvestmentsAssetBasketThemesList);
  else NavigationService.replace(Routes.InvestmentsAssetBasketTopInvestorsList);
}
