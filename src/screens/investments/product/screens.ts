import { StockDetailScreen } from './page/StockDetailScreen';
import { StockTradingSignalInfoScreen } from './signals/StockTradingSignalInfoScreen';
import { StockTradingSignalsScreen } from './signals/StockTradingSignalsScreen';

export const screens = {
  InvestmentsStockDetail: StockDetailScreen,
  StockTradingSignals: StockTradingSignalsScreen,
  StockTradingSignalInfo: StockTradingSignalInfoScreen,
};
