/*
 * Gathers the screen components in one module that routes.ts imports on demand. The keys have to
 * match the route names registered there.
 */
import { StockDetailScreen } from './page/StockDetailScreen';
import { StockTradingSignalInfoScreen } from './signals/StockTradingSignalInfoScreen';
import { StockTradingSignalsScreen } from './signals/StockTradingSignalsScreen';
import { StockTradingSignalSplashScreen } from './signals/splash/StockTradingSignalSplashScreen';

export const screens = {
  InvestmentsStockDetail: StockDetailScreen,
  StockTradingSignals: StockTradingSignalsScreen,
  StockTradingSignalInfo: StockTradingSignalInfoScreen,
  StockTradingSignalSplash: StockTradingSignalSplashScreen,
};
