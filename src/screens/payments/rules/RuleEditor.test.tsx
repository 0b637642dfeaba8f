import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { RuleEditor } from './RuleEditor';

const terms = { amount: 100, dateToTransfer: '2099-01-05' };
const editor = (shown: typeof terms) => (
  <RuleEditor
    title="Payment"
    icon={null}
    name="Bob"
    rows={[]}
    currency="HKD"
    isFrozen={false}
    terms={shown}
    onSave={jest.fn()}
    onDelete={jest.fn()}
  />
);

test('what the customer has left alone follows the rule', async () => {
  const { rerender } = await renderWithApp(editor(terms));
  await rerender(editor({ amount: 250, dateToTransfer: '2099-02-06' }));
  expect(screen.getByLabelText('Amount HKD')).toHaveDisplayValue('250');
  expect(screen.getByText('6 Feb 2099')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeDisabled();

  await fireEvent.changeText(screen.getByLabelText('Amount HKD'), '300');
  await rerender(editor({ amount: 400, dateToTransfer: '2099-03-07' }));
  expect(screen.getByLabelText('Amount HKD')).toHaveDisplayValue('300');
  expect(screen.getByText('7 Mar 2099')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled();
});
