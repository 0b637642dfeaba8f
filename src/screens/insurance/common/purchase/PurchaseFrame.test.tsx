import { screen } from '@testing-library/react-native';
import type { SubmissionPage } from '#/core/submission/useSubmission';
import { renderWithApp } from '#testing/renderWithApp';
import { PurchaseFrame } from './PurchaseFrame';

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
