/*
 * Shows one investment component at a time under a picker, starting from the route parameter or
 * the line chart. The type of the names is derived from DEMOS, so a new entry there also becomes a
 * permitted route parameter.
 */
import { useState } from 'react';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import type { ScreenProps } from '#/core/navigation/routes';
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
  LineChartDemo,
  CompanyLogoDemo,
  IPOSubscriptionDemo,
  NetworkStatusDemo,
  PieChartDemo,
  ProgressDemo,
  SignatureDemo,
  StockInputDemo,
  StockTransferOutFlowDemo: InvestmentsStockTransferOutScreen,
};

export type InvestmentDemo = keyof typeof DEMOS;

export function InvestmentPlaygroundScreen({ route }: ScreenProps<'InvestmentPlaygroundScreen'>) {
  // Keeps the name and not the component, because a React setter would call a function it is
  // given. The hook must stay above the early return below, which also leaves out the picker.
  const [name, setName] = useState(route.params?.demo ?? 'LineChartDemo');
  const Demo = DEMOS[name];
  // This one is a whole screen, with a bar of its own.
  if (Demo === InvestmentsStockTransferOutScreen) return <Demo />;

  return (
    <SettingsPage title="Investment Playground">
      <KeyPicker title="Component" source={DEMOS} onPick={setName} />
      <Demo />
    </SettingsPage>
  );
}
