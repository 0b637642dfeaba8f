import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { NewPasscodeScreen } from './NewPasscodeScreen';

const type = (label: string, passcode: string) => fireEvent.changeText(screen.getByLabelText(label), passcode);

test.each(['123580', '805432', '917777', '000019'])('%s is too easy to guess', async (passcode) => {
  await renderWithApp(<NewPasscodeScreen onSubmit={jest.fn()} />);
  await type('New passcode', passcode);
  expect(await screen.findByText(/too easy to guess/)).toBeOnTheScreen();
  expect(screen.getAllByLabelText('Not met')).toHaveLength(1);
});

test('a passcode is sent only when it was typed the same twice', async () => {
  const onSubmit = jest.fn(async () => {});
  await renderWithApp(<NewPasscodeScreen onSubmit={onSubmit} />);

  await type('New passcode', '777093');
  await type('Confirm passcode', '777094');
  expect(await screen.findByText(/didn’t match/)).toBeOnTheScreen();

  await type('New passcode', '890135');
  await type('Confirm passcode', '890135');
  expect(onSubmit.mock.calls).toEqual([['890135']]);
});
