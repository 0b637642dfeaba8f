import { routesOf } from '#/core/navigation/routesOf';
import type { Horizon } from './signals/signalScores';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    StockTradingSignals: { ric: string; chartType: Horizon };
    StockTradingSignalInfo: undefined;
  }
}

export const productRoutes = routesOf(async () => (await import('./screens')).screens, {
  StockTradingSignals: {},
  StockTradingSignalInfo: {},
});
