import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { PlusMinusNumericInput } from './PlusMinusNumericInput';

test.each([
  ['Increase', { value: 0.1, interval: 0.2 }, 0.3],
  ['Decrease', { value: 4, interval: 10 }, 0],
  ['Increase', { value: 95, interval: 10, maxValue: 99.5 }, 99.5],
  ['Increase', { value: 0, interval: 10, minValue: 10, maxValue: 5 }, 5],
])('%s from %j gives %d', async (name, props, expected) => {
  const onChangeValue = jest.fn();
  await renderWithApp(<PlusMinusNumericInput {...props} onChangeValue={onChangeValue} />);

  await fireEvent.press(screen.getByRole('button', { name }));
  expect(onChangeValue.mock.calls).toEqual([[expected]]);
});
