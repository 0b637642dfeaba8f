/*
 * Checks the title that RejectionAlert shows for three payment error codes, including one with no
 * wording of its own, which must still give the customer a general message.
 */
import { screen } from '@testing-library/react-native';
import { loadFeatureErrors } from '#/core/errors/errorsMap';
import { PayeeErrors } from '#/screens/payments/payees/PayeeErrors';
import { renderWithApp } from '#testing/renderWithApp';
import { BALANCE_TRANSFER } from '../BalanceTransferApplication';
import { RejectionAlert } from './RejectionAlert';

test.each([
  ['ERR_PAY_604', 'New payees are locked'],
  ['ERR_PAY_502', 'The merchant didn’t accept this amount'],
  ['ERR_PAY_NEW', 'Something went wrong'],
])('%s is told as "%s"', async (errorCode, title) => {
  // Loaded before rendering, because the alert looks the definition up during render and doesn't
  // wait for it.
  await loadFeatureErrors([{ name: 'payees', errors: async () => PayeeErrors }]);
  const alert = { errorCode, isVisible: true, bill: undefined, onClose() {}, onCorrect() {} };
  await renderWithApp(<RejectionAlert {...alert} product={BALANCE_TRANSFER} />);
  expect(await screen.findByText(title)).toBeOnTheScreen();
});
