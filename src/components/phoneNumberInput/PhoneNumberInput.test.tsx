import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithApp } from '#testing/renderWithApp';
import { PhoneNumberInput } from './PhoneNumberInput';

function Field({ number }: { number: string }) {
  const [phoneNumber, setPhoneNumber] = useState(number);
  const [code, setCode] = useState('+852');
  return (
    <PhoneNumberInput
      testID="number"
      phoneNumber={phoneNumber}
      onChangePhoneNumber={setPhoneNumber}
      selectedCode={code}
      onSelectCode={setCode}
    />
  );
}

test.each([
  ['a plus alone', ['+61234567'], '+852', '+61234567'],
  ['half a code', ['+61234567', '+861234567'], '+852', '+861234567'],
  ['a code', ['+61234567', '+861234567', '+8661234567'], '+86', '61234567'],
  ['a whole number in its place', ['+447911123456'], '+44', '7911123456'],
])('before a number, %s takes none of its digits', async (_, texts, code, shown) => {
  await renderWithApp(<Field number="61234567" />);
  for (const text of texts) await fireEvent.changeText(screen.getByTestId('number'), text);
  expect(screen.getByTestId('number')).toHaveDisplayValue(shown);
  expect(screen.getByText(code)).toBeOnTheScreen();
});
