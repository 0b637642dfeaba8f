import { fireEvent, screen } from '@testing-library/react-native';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { facadeRewardRate } from './rewardRates';
import { CVPSwitchingFee } from './selection/CVPSwitchingFee';
import { SelectionSuccessModal } from './selection/SelectionSuccessModal';

test.each([
  [0.25, CvpProgramType.Zephyr, 4],
  [0.3, CvpProgramType.Zephyr, 3],
  [0, CvpProgramType.Zephyr, 0],
  [0.02, CvpProgramType.Cashback, 2],
  [undefined, CvpProgramType.Cashback, 0],
])('a rate of %s is spoken of as %s %s', (rate, programme, expected) => {
  expect(facadeRewardRate(rate, programme)).toBe(expected);
});

test.each([
  [100, 100, ['100.00 HKD'], false],
  [100, 50, ['100.00 HKD', '50.00 HKD'], true],
  [100, 0, ['100.00 HKD', 'Free'], true],
  [0, 0, ['0.00 HKD', 'Free'], false],
])('a fee of %s of which %s is charged', async (originalFee, chargingFee, texts, isStruck) => {
  await renderWithApp(<CVPSwitchingFee originalFee={originalFee} chargingFee={chargingFee} />);
  const shown = screen.getAllByText(/./);
  expect(shown.map(({ children }) => children.join('').replaceAll('\u00a0', ' '))).toEqual(texts);
  expect(shown[0]).toHaveStyle({ textDecorationLine: isStruck ? 'line-through' : undefined });
});

test('a finished choice closes first and then ends the flow, once', async () => {
  const calls: string[] = [];
  await renderWithApp(
    <SelectionSuccessModal
      isVisible
      cvpType={CvpProgramType.Zephyr}
      onClose={() => calls.push('close')}
      onDismiss={() => calls.push('dismiss')}
    />,
  );
  const done = screen.getByRole('button', { name: 'Done' });
  await fireEvent.press(done);
  await fireEvent.press(done);
  expect(calls).toEqual(['close', 'dismiss']);
});
