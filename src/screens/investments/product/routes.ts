import { routesOf } from '#/core/navigation/routesOf';
import type { Horizon } from './signals/signalScores';

/** The slides of the introduction to trading signals. */
export type SignalSlide = 'INTRO' | 'WHAT' | 'TIPS';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** A stock or an exchange-traded fund. */
    InvestmentsStockDetail: { ric: string };
    StockTradingSignals: { ric: string; chartType: Horizon };
    StockTradingSignalInfo: undefined;
    StockTradingSignalSplash: {
      startingSlide: SignalSlide;
      /** Hides what led here. Not there any more after a restart. */
      onDismiss?: () => void;
    };
  }
}

export const productRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsStockDetail: {},
  StockTradingSignals: {},
  StockTradingSignalInfo: {},
  StockTradingSignalSplash: {},
});
