import { act, screen, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import type { Submission } from '#/core/submission/Submission';
import type { SubmissionPage } from '#/core/submission/useSubmission';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import type { PurchasedPolicy } from './definePolicySubmission';
import { PurchaseFrame } from './PurchaseFrame';
import { REFUSAL_CODE } from './refusalTexts';
import { usePolicyPurchase } from './usePolicyPurchase';

test.each<[SubmissionPage, boolean]>([
  ['unanswered', true],
  ['processing', true],
  ['earlierDone', false],
])('the page "%s" names the premium that was just confirmed: %s', async (page, isNamed) => {
  const submission = { isSubmitting: false, page, retry() {}, showEarlier() {}, dismissEarlier() {} };
  const purchase = { submission, premium: 48, policy: undefined, refusal: undefined, dismissRefusal() {} };
  await renderWithApp(
    <PurchaseFrame purchase={purchase} isMonthly onLeave={() => {}}>
      {null}
    </PurchaseFrame>,
  );
  expect(screen.queryAllByText(/48\.00/).length > 0).toBe(isNamed);
  expect(screen.queryAllByText('a month').length > 0).toBe(isNamed);
});

test.each([
  ['PRICE_CHANGED', 1],
  ['INSUFFICIENT_FUNDS', 0],
])('after the refusal %s the quote is asked for again %d times, and the confirmation stays', async (reason, times) => {
  const [onPriceChanged, hideConfirmation] = [jest.fn(), jest.fn()];
  const error = new GQLError(REFUSAL_CODE, { additionalData: { reason } });
  const buy: Submission<string, PurchasedPolicy> = {
    name: 'BuyPolicy',
    title: 'order.policy',
    tellsApart: true,
    send: async () => ({ kind: 'refused', error }) as const,
    find: async () => undefined,
  };
  const { result } = await renderHookWithApp(() => usePolicyPurchase(buy, { hideConfirmation, onPriceChanged }));
  await act(async () => result.current.submit('plan', 48));
  await waitFor(() => expect(result.current.refusal).toEqual({ reason, isMendable: true }));
  expect(onPriceChanged).toHaveBeenCalledTimes(times);
  expect(hideConfirmation).not.toHaveBeenCalled();
});
