/*
 * Describes the investments part of the app as one object: its state, routes, errors, push
 * messages, links and events. The route tables and the two reducers are imported at once, as they
 * are needed to build the object. The rest sits behind functions that import their module when
 * called, which keeps that code out of the start of the app.
 */
import type { Feature } from '#/core/features/feature';
import type { StackParams } from '#/core/navigation/routes';
import { accountRoutes } from './account/routes';
import { basketRoutes } from './baskets/routes';
import { documentRoutes } from './common/documents/routes';
import { corporateActionRoutes } from './corporateActions/routes';
import { accountDocumentRoutes } from './documents/routes';
import { enablementRoutes } from './enablement/routes';
import { exploreRoutes } from './explore/routes';
import { feeTierRoutes } from './feeTiers/routes';
import { hubRoutes } from './hub/routes';
import { ipoRoutes } from './ipos/routes';
import { recentStocksReducer } from './lists/recent/recentStocksSlice';
import { listRoutes } from './lists/routes';
import { planRoutes } from './plans/routes';
import { productRoutes } from './product/routes';
import { profileRoutes } from './profile/routes';
import { signUpRoutes } from './signUp/routes';
import { statusRoutes } from './signUp/status/routes';
import { investmentsReducer } from './state/investmentsSlice';
import { stockOrderRoutes } from './stockOrders/routes';
import { transferOutRoutes } from './transferOut/routes';
import { virtualAssetRoutes } from './virtualAssets/routes';

/**
 * Adds to the RouteParams interface by declaration merging. It exists for the type checker alone;
 * the route itself is registered below under the same name.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** Opens on the hub, or on whatever a customer without an open investment account has to see first. */
    InvestmentsStack: StackParams<'InvestmentsHub'>;
  }
}

/**
 * Shared by the push entries below. The module is evaluated once, and later calls get the same
 * one.
 */
const pushes = () => import('./pushHandlers');

/**
 * In the spreads of routes a later folder replaces an earlier one's route of the same name without
 * a word, so names have to differ across all folders.
 */
export const investmentsFeature: Feature = {
  name: 'investments',
  reducers: { investments: investmentsReducer, recentStocks: recentStocksReducer },
  routes: {
    InvestmentsStack: {
      // Resolves to the stack component itself, not to the module around it.
      load: async () => (await import('./InvestmentsStack')).InvestmentsStack,
      // Unlike load, this calls what it has imported, so the work starts here and the promise
      // follows its outcome.
      prefetch: async () => (await import('./hub/prefetchInvestmentsHub')).prefetchInvestmentsHub(),
      takesNewParams: true,
    },
    ...basketRoutes,
    ...virtualAssetRoutes,
    ...ipoRoutes,
    ...planRoutes,
    ...corporateActionRoutes,
    ...transferOutRoutes,
    // One line for each folder's routes.
    ...documentRoutes,
    ...signUpRoutes,
    ...hubRoutes,
    ...productRoutes,
    ...stockOrderRoutes,
    ...exploreRoutes,
    ...listRoutes,
    ...feeTierRoutes,
    ...accountRoutes,
    ...accountDocumentRoutes,
    ...profileRoutes,
    ...enablementRoutes,
    ...statusRoutes,
  },
  // The modules are awaited one after another and merged. On a shared key the last one wins, and
  // one failed import rejects the whole.
  errors: async () => ({
    ...(await import('./InvestmentErrors')).InvestmentGqlErrors,
    ...(await import('./ipos/IpoErrors')).IpoErrors,
    ...(await import('./corporateActions/CorporateActionErrors')).CorporateActionErrors,
    ...(await import('./transferOut/TransferOutErrors')).TransferOutErrors,
  }),
  push: {
    // Each entry resolves to a handler without calling it. Several kinds share one: a corporate
    // action announced or decided opens the corporate actions, while a settled one opens the
    // activity, as a paid dividend does.
    INVEST_CORPORATE_ACTION_ANNOUNCED: async () => (await pushes()).openCorporateActions,
    INVEST_CORPORATE_ACTION_DECIDED: async () => (await pushes()).openCorporateActions,
    INVEST_CORPORATE_ACTION_SETTLED: async () => (await pushes()).openActivityOfPush,
    INVEST_DIVIDEND_PAID: async () => (await pushes()).openActivityOfPush,
    INVEST_FEE_TIER_CHANGED: async () => (await pushes()).openFeeTiers,
    INVEST_IPO_ALLOTTED: async () => (await pushes()).openIpoOfPush,
    INVEST_ACCOUNT_UPDATED: async () => (await pushes()).openInvestments,
    INVEST_ORDER_ENDED: async () => (await pushes()).openActivityOfPush,
    INVEST_TAX_FORM_ENDED: async () => (await pushes()).openInvestments,
    INVEST_TRANSFER_OUT_ENDED: async () => (await pushes()).openActivityOfPush,
    INVESTMENT_PLAN_MISSED: async () => (await pushes()).openPlanOfPush,
  },
  links: { investments: async () => (await import('./hub/openInvestmentLink')).openInvestmentLink },
  // Hands over the events themselves, whereas catchUp below runs its function from the same
  // module.
  events: async () => (await import('./account/investmentEvents')).investmentEvents,
  catchUp: async () => (await import('./account/investmentEvents')).catchUpOnInvestments(),
};
