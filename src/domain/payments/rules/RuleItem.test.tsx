import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { RulesList } from './RulesList';

test('a planned top-up is told by its number from that of another wallet at the same company', async () => {
  const topUp = {
    __typename: 'PaymentRuleResponse' as const,
    ruleType: 'NORMAL_PAYMENT',
    amount: 500,
    currency: 'HKD',
    toCustomerName: 'My wallet',
    toAddress: { fpsId: '1000205' },
  };
  const rules = ['61234567', '69999999'].map((reference) => ({ ...topUp, id: reference, reference }));
  await renderWithApp(<RulesList rules={rules} noItemsDescriptionTS="accounts.noRules.title" />);
  for (const { reference } of rules) expect(screen.getByText(new RegExp(`1000205 · ${reference}`))).toBeOnTheScreen();
});

test('a planned bill is told by its number from somebody else’s at the same merchant', async () => {
  const bill = {
    _ruleType: 'BillPaymentRule' as const,
    amount: 500,
    currency: 'HKD',
    merchant: { merchantName: { en: 'Power', zh: '電力' } },
  };
  const rules = ['80550101', '80550199'].map((billAccount) => ({ ...bill, id: billAccount, billAccount }));
  await renderWithApp(<RulesList rules={rules} noItemsDescriptionTS="accounts.noRules.title" />);
  for (const { billAccount } of rules) expect(screen.getByText(new RegExp(billAccount))).toBeOnTheScreen();
});
