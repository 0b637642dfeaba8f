import { useState } from 'react';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { InvestmentsStockTransferOutScreen } from '#/screens/investments/transferOut/InvestmentsStockTransferOutScreen';
import { KeyPicker } from '../KeyPicker';
import {
  CompanyLogoDemo,
  IPOSubscriptionDemo,
  NetworkStatusDemo,
  PieChartDemo,
  ProgressDemo,
  SignatureDemo,
} from './demos';
import { LineChartDemo } from './LineChartDemo';
import { StockInputDemo } from './StockInputDemo';

const DEMOS = {
  CompanyLogoDemo,
  IPOSubscriptionDemo,
  NetworkStatusDemo,
  PieChartDemo,
  ProgressDemo,
  SignatureDemo,
  StockInputDemo,
  StockTransferOutFlowDemo: InvestmentsStockTransferOutScreen,
  LineChartDemo,
};

export function InvestmentPlaygroundScreen() {
  const [name, setName] = useState<keyof typeof DEMOS>('CompanyLogoDemo');
  const Demo = DEMOS[name];
  // This one is a whole screen, with a bar of its own.
  if (Demo === InvestmentsStockTransferOutScreen) return <Demo />;

  return (
    <SettingsPage title="Investment Playground">
      <KeyPicker title="Investment Components" source={DEMOS} onPick={setName} />
      <Demo />
    </SettingsPage>
  );
}
