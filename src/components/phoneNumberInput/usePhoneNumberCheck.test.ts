import { act } from '@testing-library/react-native';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePhoneNumberCheck } from './usePhoneNumberCheck';

test.each([
  ['a mobile', '13800138000', true, true],
  ['a mobile with a 0 before it', '013800138000', true, true],
  ['a Hong Kong number with its code', '85261234503', true, false],
  ['a landline', '1065529988', true, false],
  ['half a mobile', '1380013', false, false],
])('on the Mainland, %s (%s) is a phone number: %s, and a mobile: %s', async (_, number, isPhone, isMobile) => {
  const { result } = await renderHookWithApp(() => [
    usePhoneNumberCheck('+86', number).isValid,
    usePhoneNumberCheck('+86', number, 'mobile').isValid,
  ]);
  await act(async () => undefined);
  expect(result.current).toEqual([isPhone, isMobile]);
});
