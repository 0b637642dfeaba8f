/*
 * Checks that the registration drawer keeps an unticked checkbox unticked after it is closed and
 * opened again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { FpsRegistrationDrawer } from './FpsRegistrationDrawer';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name starts with `mock`.
 */
const mockProxies = { data: { customer: { phoneNumber: { countryCode: '+852', number: '55500101' } } } };
jest.mock('#/domain/payments/fps/useGetCustomerFpsProxies', () => ({ useGetCustomerFpsProxies: () => mockProxies }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an offer that is opened again shows the tick that will be sent', async () => {
  const drawer = (isVisible: boolean) => (
    <FpsRegistrationDrawer isVisible={isVisible} onDismiss={() => {}} onRegistered={() => {}} />
  );
  const { rerender } = await renderWithApp(drawer(true));
  await passTime(1000);
  await fireEvent.press(screen.getByRole('checkbox'));
  // Hides the drawer, then shows it again, with time to settle after each change. A checkbox that
  // fell back to its initial tick would fail the check below.
  for (const isVisible of [false, true]) {
    await rerender(drawer(isVisible));
    await passTime(2000);
  }
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});
