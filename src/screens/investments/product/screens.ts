import { StockTradingSignalInfoScreen } from './signals/StockTradingSignalInfoScreen';
import { StockTradingSignalsScreen } from './signals/StockTradingSignalsScreen';

export const screens = {
  StockTradingSignals: StockTradingSignalsScreen,
  StockTradingSignalInfo: StockTradingSignalInfoScreen,
};
