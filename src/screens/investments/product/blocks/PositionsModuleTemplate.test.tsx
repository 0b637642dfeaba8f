import { screen } from '@testing-library/react-native';
import { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { PositionsModuleTemplate } from './PositionsModuleTemplate';

test('a position that was read stays when it cannot be read again', async () => {
  const data = {
    ...{ totalMarketValue: 7992.4, tradingCurrency: InvestmentCurrency.Usd },
    ...{ averageBuyCostPerShare: 60_000, sharesQuantity: 0.13 },
  };
  await renderWithApp(<PositionsModuleTemplate hasError data={data} averageCostDecimalPlace={2} unitsLabel="Units" />);
  expect(screen.getByText('0.13')).toBeOnTheScreen();
});
