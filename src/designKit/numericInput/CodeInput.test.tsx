import { screen } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { CodeInput } from './CodeInput';
import { readCode } from './readCode';

test.each([
  ['12', '12x3', '123'],
  ['123456', '1234567', '123456'],
  ['12', '123456', '123456'],
  ['12', '12987654', '987654'],
  ['', 'Call 2888 8888 unless you asked for 481516', '481516'],
  ['9', '9４８１-５１６', '481516'],
  ['4', '4٨۱५১৬', '481516'],
])('after %p the text %p is the code %p', (previous, edited, code) => {
  expect(readCode(previous, edited, 6)).toBe(code);
});

test('each masked cell hides half a second after its own digit', async () => {
  jest.useFakeTimers();
  const field = (value: string) => <CodeInput label="PIN" masked value={value} onChangeText={() => {}} />;
  const shown = () => screen.queryAllByText(/^\d$/, { includeHiddenElements: true }).map(({ props }) => props.children);

  await renderWithApp(field('1'));
  await passTime(300);
  await screen.rerender(field('12'));
  expect(shown()).toEqual(['1', '2']);
  await passTime(200);
  expect(shown()).toEqual(['2']);
  await passTime(300);
  expect(shown()).toEqual([]);

  await screen.rerender(field('1'));
  await screen.rerender(field('17'));
  expect(shown()).toEqual(['7']);
  jest.useRealTimers();
});
