/*
 * Renders RuleEditor alone, with fixed terms in place of a loaded rule, to check two promises:
 * fields left untouched follow a rule that changes under them, and a frozen rule offers a call to
 * the bank instead of cancelling.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setAppStrings } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { RuleEditor } from './RuleEditor';

const terms = { amount: 100, dateToTransfer: '2099-01-05' };
/**
 * Rerendering with other terms plays the part of a rule changed elsewhere, while the editor keeps
 * its state.
 */
const editor = (shown: typeof terms, isFrozen = false) => (
  <RuleEditor
    title="Payment"
    icon={null}
    name="Bob"
    rows={[]}
    currency="HKD"
    isFrozen={isFrozen}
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
  // The fields moved along with the rule, so the draft still equals it and there is nothing to
  // save.
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeDisabled();

  await fireEvent.changeText(screen.getByLabelText('Amount HKD'), '300');
  // The typed 300 must survive the rule's 400, while the untouched date moves on to March. Since
  // 300 differs from 400, saving stays possible.
  await rerender(editor({ amount: 400, dateToTransfer: '2099-03-07' }));
  expect(screen.getByLabelText('Amount HKD')).toHaveDisplayValue('300');
  expect(screen.getByText('7 Mar 2099')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled();
});

test('whoever finds a payment that they didn’t plan, too late to stop it here, can call the bank', async () => {
  const store = createTestStore();
  const number = '+852 5550 0100';
  // Stored before rendering, as the number on the call button comes from these app strings.
  store.dispatch(setAppStrings({ 'faqs.hotline.number': { 'en-US': number, 'zh-Hant': number } }));
  await renderWithApp(editor(terms, true), { store });
  expect(screen.getByRole('button', { name: `Call ${number}` })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel this payment' })).toBeNull();
});
