import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useSubActions } from './useSubActions';

jest.mock('#/core/navigation/useIsShown');

test('the way into a time deposit is tracked before it opens', async () => {
  const steps: unknown[] = [];
  jest.spyOn(Tagger, 'track').mockImplementation(({ eventName }) => void steps.push(eventName));
  jest.spyOn(NavigationService, 'replace').mockImplementation((...[route]) => void steps.push(route));
  const { result } = await renderHookWithApp(useSubActions);

  result.current.find(({ icon }) => icon === 'timeDeposit')?.onPress();

  expect(steps).toEqual(['time_deposit_hub_screen', 'TimeDepositOpening']);
});
