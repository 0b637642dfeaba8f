import { act } from '@testing-library/react-native';
import {
  InvestmentVoluntaryCorporateActionStatus as Status,
  InvestmentVoluntaryCorporateActionType as Type,
} from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useTranslation } from '#/core/texts/useTranslation';
import { renderHookWithApp } from '#testing/renderWithApp';
import type { CorporateAction } from './corporateActionStatuses';
import {
  getConfirmationModalKeyValues,
  getFooterKeyValues,
  getRightsIssueConfirmationBreakdownKeyValues,
} from './detail/detailTexts';
import { getSetAside, isWorthSending } from './detail/inputFields';
import { usePrimaryCtaLabel } from './detail/usePrimaryCtaLabel';
import { useVoluntaryCorporateActionDetailsInputs } from './detail/useVoluntaryCorporateActionDetailsInputs';

const choice = (id: string, amount: number) =>
  ({ __typename: 'CorporateActionChoice', id, amount, descriptionEn: `Choice ${id}`, descriptionZhHk: id }) as const;

const action: CorporateAction = {
  __typename: 'CorporateAction',
  id: 'one',
  ric: '00005.HK',
  type: Type.TenderIssue,
  status: Status.PendingChoiceSelection,
  expiryDate: '2099-01-01T08:00:00Z',
  stockNameEn: 'Marigold Harbour Bank',
  stockNameZhHk: null,
  descriptionEn: '',
  descriptionZhHk: '',
  entitledAmount: 800,
  choices: [choice('a', 300), choice('b', 100)],
  choiceDividendDetails: null,
  rightsIssueDetails: null,
};
const rights: CorporateAction = {
  ...action,
  type: Type.RightsIssue,
  rightsIssueDetails: { __typename: 'RightsIssueDetails', subscriptionPrice: 5.6, ratio: 1.5 },
};
const dividend: CorporateAction = {
  ...action,
  type: Type.ChoiceDividendIssue,
  choiceDividendDetails: { __typename: 'ChoiceDividendDetails', dividendPerShare: 0.0146 },
};

async function getTranslation() {
  const { result } = await renderHookWithApp(() => useTranslation());
  return result.current;
}
const pairs = (rows: readonly { keyTitle: string; value?: unknown }[]) =>
  rows.map(({ keyTitle, value }) => `${keyTitle}: ${value}`.replaceAll('\u00a0', ' '));

test('the footer tells what matters for each kind of action', async () => {
  const t = await getTranslation();
  const footerOf = (one: CorporateAction, buyingPower?: number) =>
    getFooterKeyValues(t, SupportedLanguages.ZhHant, one, 'HKD', buyingPower, 4510);
  const company = 'Company: Marigold Harbour Bank（00005.HK）';
  expect(pairs(footerOf(action))).toEqual([company]);
  expect(pairs(footerOf(dividend))).toEqual([company, 'Dividend per share: 0.0146 HKD']);
  expect(pairs(footerOf(rights))).toEqual(['Price per new share: 5.6 HKD', 'Estimated total: 4,510.00 HKD']);
  expect(footerOf(rights, 4509.99)[1]).toMatchObject({ keyTitle: 'Available cash', hasError: true });
  expect(footerOf(rights, 4510)[1]).toMatchObject({ hasError: false });
  // It is paid already, and what is left has nothing to pay for.
  expect(footerOf({ ...rights, status: Status.PendingSettlement }, 10)[1]).toMatchObject({ hasError: false });
});

test.each([
  [Status.Success, 870],
  [Status.Rejected, 0],
  [Status.PendingChoiceSelection, 0],
])('a subscription that is %s has set %d dollars aside for its change', (status, setAside) =>
  expect(getSetAside({ ...rights, status }, 30)).toBe(setAside),
);

test.each([
  [Status.Success, 400, false, false],
  [Status.Success, 0, true, true],
  [Status.Rejected, 400, false, true],
  [Status.PendingChoiceSelection, 0, true, false],
])('for an action that is %s, a choice of %d shares (changed: %j) can be sent: %j', (status, total, hasChanged, can) =>
  expect(isWorthSending(status, total, hasChanged)).toBe(can),
);

test('the confirmation lists a subscription by its cost, and other elections by their choices', async () => {
  const t = await getTranslation();
  const rowsOf = (one: CorporateAction, estimate?: Parameters<typeof getConfirmationModalKeyValues>[4]) =>
    pairs(getConfirmationModalKeyValues(t, SupportedLanguages.En, one, [choice('b', 101)], estimate)).slice(1);

  expect(rowsOf(rights, { fee: { amount: 30 }, totalAmount: { amount: 875.6 } })).toEqual([
    'New shares: 151 shares',
    'Price per new share: 5.60 HKD',
    'Estimated total: 875.60 HKD',
  ]);
  expect(rowsOf(rights)).toEqual(['Choice b (rights): 101 shares']);
  expect(rowsOf(dividend)).toEqual(['Dividend per share: 0.0146 HKD', 'Choice b (shares): 101 shares']);
  expect(pairs(getRightsIssueConfirmationBreakdownKeyValues(t, '00005.HK', 875.6, 30))).toEqual([
    'For the shares: 845.60 HKD',
    'Handling fee: 30.00 HKD',
  ]);
});

test.each([
  [Status.PendingSettlement, false, 'Settling'],
  [Status.Expired, false, 'Expired'],
  [Status.PendingCustodian, true, 'Processing'],
  [Status.Closed, true, 'Completed'],
  [Status.Success, true, 'Change my choice'],
  [Status.PendingChoiceSelection, true, 'Expired'],
  [Status.PendingChoiceSelection, false, 'Confirm'],
])('the button of an action that is %s, past its day: %j, reads %j', async (status, isPast, label) => {
  const expiryDate = isPast ? '2020-01-01T00:00:00Z' : action.expiryDate;
  const { result } = await renderHookWithApp(() => usePrimaryCtaLabel({ ...action, status, expiryDate }));
  expect(result.current).toBe(label);
});

test('entries start from the election, or from all where there is one choice, and an emptied one counts as 0', async () => {
  const inputsOf = (one: CorporateAction) =>
    renderHookWithApp(() => useVoluntaryCorporateActionDetailsInputs(one)).then(({ result }) => result);
  const amountsOf = (inputs: Awaited<ReturnType<typeof inputsOf>>) =>
    inputs.current.inputFields.map(({ id, amount }) => `${id}${amount}`);

  expect(amountsOf(await inputsOf(action))).toEqual(['a0', 'b0']);
  expect(amountsOf(await inputsOf(rights))).toEqual(['b800']);
  const subscription = await inputsOf({ ...rights, status: Status.Success });
  expect(amountsOf(subscription)).toEqual(['b100']);
  expect(subscription.current.inputComponentProps[0]?.helperText).toBe('New shares: 150');
  expect(subscription.current.hasDirtyInputField).toBe(false);

  await act(async () => subscription.current.inputComponentProps[0]?.onChangeValue(undefined));
  expect(amountsOf(subscription)).toEqual(['b0']);
  expect(subscription.current.inputComponentProps[0]?.helperText).toBe('New shares: -');
  expect(subscription.current.hasDirtyInputField).toBe(true);
});

test('an entry gives way to an election that is made or refused since', async () => {
  const { result, rerender } = await renderHookWithApp(
    ({ one }: { one: CorporateAction }) => useVoluntaryCorporateActionDetailsInputs(one),
    { initialProps: { one: { ...rights, status: Status.Success } as CorporateAction } },
  );
  const amounts = () => result.current.inputFields.map(({ amount }) => amount);
  await act(async () => result.current.inputComponentProps[0]?.onChangeValue(250));
  // The same answer again, as after any change of the cash.
  await rerender({ one: { ...rights, status: Status.Success, choices: [...rights.choices] } });
  expect(amounts()).toEqual([250]);

  const sent = { ...rights, choices: [choice('a', 300), choice('b', 250)] };
  await rerender({ one: { ...sent, status: Status.PendingCustodian } });
  expect(amounts()).toEqual([250]);
  await rerender({ one: { ...rights, status: Status.Success } });
  expect(amounts()).toEqual([100]);
  expect(result.current.hasDirtyInputField).toBe(false);
});
