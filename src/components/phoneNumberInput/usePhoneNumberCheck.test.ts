import { act } from '@testing-library/react-native';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePhoneNumberCheck } from './usePhoneNumberCheck';

test.each([
  ['+86', 'a mobile', '13800138000', true, true],
  ['+86', 'a mobile with a 0 before it', '013800138000', true, true],
  ['+86', 'a Hong Kong number with its code', '85261234503', true, false],
  ['+86', 'a landline', '1065529988', true, false],
  ['+86', 'half a mobile', '1380013', false, false],
  ['+852', 'a mobile', '61234503', true, true],
  ['+852', 'a landline', '28881234', true, false],
])('under %s, %s (%s) is a phone number: %s, and a mobile: %s', async (code, _, number, isPhone, isMobile) => {
  const { result } = await renderHookWithApp(() => [
    usePhoneNumberCheck(code, number).isValid,
    usePhoneNumberCheck(code, number, 'mobile').isValid,
  ]);
  await act(async () => undefined);
  expect(result.current).toEqual([isPhone, isMobile]);
});
