/*
 * Renders the enablement flow with the experience question as its one requirement, answers it, and
 * checks which error appears when the purchase does not open.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { renderWithApp } from '#testing/renderWithApp';
import { InvestmentsCryptoDerivativesEnablementFlowScreen } from './InvestmentsCryptoDerivativesEnablementFlowScreen';

test('what is enabled already is not called a failure when the purchase does not open', async () => {
  // With both permission flags false and the experience question required, getSteps returns just
  // TradingExperience, so its radio buttons are on the first page.
  const params = {
    requireCryptoEtfPermission: false,
    requireDerivativesEtfPermission: false,
    requireSufficientLiquidityQuestion: false,
    requireTradingExperienceQuestion: true,
    ric: 'AETH.NB',
    tradeDirection: 'BUY',
    exchangeCountryCode: 'US',
  };
  const props = { route: { params } } as ScreenProps<'InvestmentsCryptoDerivativesEnablementFlow'>;
  await renderWithApp(<InvestmentsCryptoDerivativesEnablementFlowScreen {...props} />);

  await fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));

  await screen.findByText('Something went wrong');
  // Runs after findByText has waited for the alert; asked earlier, it would pass simply because no
  // alert was there yet.
  expect(screen.queryByText(/couldn’t enable this product/)).toBeNull();
});
