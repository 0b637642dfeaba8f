import { fireEvent, screen } from '@testing-library/react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { captureView } from '#/platform/snapshot/captureView';
import { renderWithApp } from '#testing/renderWithApp';
import { InsuranceEmergencyCardScreen } from './InsuranceEmergencyCardScreen';

jest.mock('#/platform/snapshot/captureView', () => ({ captureView: jest.fn() }));

beforeEach(() => jest.useFakeTimers());

test('a card that cannot be saved says so, and names a way that needs no connection', async () => {
  jest.mocked(captureView).mockRejectedValue(new Error('offline'));
  const params = { policyId: 'TR-1', productId: 'TRAVEL' };
  const props = { route: { params } } as unknown as ScreenProps<'InsuranceEmergencyCardScreen'>;
  await renderWithApp(<InsuranceEmergencyCardScreen {...props} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Save as a picture' }));
  expect(await screen.findByText(/write down the number/)).toBeOnTheScreen();
});
