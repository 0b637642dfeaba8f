import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import type { PayeeIdentifier } from '../model/Payee';
import { IdentifierInputFields } from './IdentifierInputFields';
import { FLOW_TYPE, useIdentifierInputState } from './useIdentifierInputState';

let identifier: PayeeIdentifier;

function PayeeByPhone() {
  const state = useIdentifierInputState({ phoneNumber: { countryCode: '+852', number: '5550' } }, FLOW_TYPE.PAYMENT);
  identifier = state.identifier;
  return <IdentifierInputFields state={state} banks={[]} flowType={FLOW_TYPE.PAYMENT} />;
}

test.each([
  [['+853 6612 3456'], '+853', '66123456'],
  [['+', '+8', '+85', '+853', '+8536', '66'], '+853', '66'],
  [['6612 3456'], '+852', '66123456'],
  // Too long for a number.
  [['+853 6612 3456 6612 3456'], '+852', '5550'],
])('after %j the payee is %s %s', async (edits, countryCode, number) => {
  await renderWithApp(<PayeeByPhone />);
  for (const text of edits) await fireEvent.changeText(screen.getByLabelText('Mobile number'), text);
  expect(identifier).toEqual({ phoneNumber: { countryCode, number } });
});
