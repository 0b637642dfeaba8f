import { waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useIsHubComplete } from './useIsHubComplete';

const bank = withLocalBank();

test('an answer that does not come keeps nobody from paying', async () => {
  const store = await bindAs(bank, 'ada');
  const { result } = await renderHookWithApp(() => useIsHubComplete(false), { store });
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
});
