import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Button } from 'react-native';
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

function Shares() {
  const [shares, setShares] = useState(900);
  return (
    <>
      <PlusMinusNumericInput placeholder="Shares" value={shares} interval={100} onChangeValue={setShares} />
      <Button title="Max" onPress={() => setShares(7000)} />
    </>
  );
}

test('a screen reader says what a button puts into the field, and leaves typing to the field', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  await renderWithApp(<Shares />);
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  await press('Increase Shares');
  await fireEvent.changeText(screen.getByLabelText('Shares'), '800');
  await press('Increase Shares');
  await press('Decrease Shares');
  await press('Max');
  expect(said).toEqual(['1,000', '900', '800', '7,000']);
});
