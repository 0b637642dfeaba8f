/*
 * Opens the listing screen for stocks or ETFs of a market. Callers name just the filter fields
 * they care about; the initial state fills in the rest, because the route expects a complete
 * filter.
 */
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import {
  type EtfFilterState,
  initialEtfFilterState,
  initialStockFilterState,
  type StockFilterState,
} from './filters/filterStates';

/** All stocks of a market that match, page after page. */
export const openStockListing = (
  exchangeCountryCode: InvestmentExchangeCountryCode,
  filter: Partial<StockFilterState>,
) =>
  NavigationService.navigateWithParams(Routes.InvestmentsExploreStockTypeScreen, {
    stockType: 'Stock',
    exchangeCountryCode,
    filter: { ...initialStockFilterState, ...filter },
  });

/**
 * The given fields are spread last and win over the initial ones. A field passed explicitly as
 * undefined wins as well, so leave it out to keep its default.
 */
export const openEtfListing = (exchangeCountryCode: InvestmentExchangeCountryCode, filter: Partial<EtfFilterState>) =>
  NavigationService.navigateWithParams(Routes.InvestmentsExploreStockTypeScreen, {
    stockType: 'Etf',
    exchangeCountryCode,
    filter: { ...initialEtfFilterState, ...filter },
  });
