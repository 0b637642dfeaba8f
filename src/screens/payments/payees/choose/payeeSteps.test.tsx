import { act } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { GetPayeesDocument } from '#/domain/payments/payees/payees.generated';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import {
  jumpToStep,
  paymentDataSelector,
  setActiveFlow,
  setData,
  setDataBatch,
} from '#/domain/payments/transfers/paymentsSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { useBankPayeeStep } from './useBankPayeeStep';
import { useProxyPayeeStep } from './useProxyPayeeStep';

jest.mock('#/core/navigation/useIsShown');

const bank = withLocalBank();
const phone = (number: string) => ({ phoneNumber: { countryCode: '+852', number } });

async function openStep(step: PaymentSteps, fpsStatusColor: PaymentRailStatusColorCodeEnum = 'GREEN') {
  const store = await bindAs(bank, 'ada');
  const payees = (await apolloClient.query({ query: GetPayeesDocument })).data?.payees ?? [];
  store.dispatch(setActiveFlow('payment'));
  const { result } = await renderHookWithApp(
    () => ({ ...useBankPayeeStep({ banks: [], payees }), ...useProxyPayeeStep({ payees, fpsStatusColor }) }),
    { store },
  );

  /** Comes back to the step, makes a choice, and gives the flow's data, or nothing when the step stayed. */
  async function choose(choice: (hooks: typeof result.current) => unknown) {
    await act(async () => {
      store.dispatch(jumpToStep(step));
      await choice(result.current);
    });
    return store.getState().payments.payment.currentStep === step ? undefined : paymentDataSelector(store.getState());
  }
  return { store, choose, saved: (name: string) => payees.filter((payee) => payee.name === name) };
}

test('a typed account takes nothing over from the payee chosen before', async () => {
  const { store, choose, saved } = await openStep(PaymentSteps.CHOOSE_PAYEE_BANK);
  const account = { bankCode: '803', accountNumber: '338120666', accountHolderName: 'Bob' };

  expect(await choose(({ nextForPayee }) => Promise.all(saved('Uncle Peter').map(nextForPayee)))).toMatchObject({
    currency: 'USD',
    supportRtgs: true,
    isRegisteredPayee: true,
    isSavedPayee: true,
  });
  await act(async () => void store.dispatch(setData('frequency', 'MONTHLY')));
  expect(await choose(({ nextForAdHoc }) => nextForAdHoc(account))).toMatchObject({
    frequency: undefined,
    payee: { id: null, name: '', account },
    currency: 'HKD',
    supportRtgs: false,
    isRegisteredPayee: false,
    isSavedPayee: false,
    isSuspicious: true,
  });
  expect(await choose(({ nextForAdHoc }) => nextForAdHoc({ ...account, accountNumber: '335204871' }))).toMatchObject({
    payee: { name: 'Landlord' },
    isSuspicious: false,
    isKivMyself: false,
  });

  const own = { bankCode: '999', accountNumber: '204815307', accountHolderName: null };
  expect(await choose(({ nextForAdHoc }) => nextForAdHoc(own))).toMatchObject({ isKivMyself: true });

  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'CheckSuspiciousBank' });
  expect(await choose(({ nextForAdHoc }) => nextForAdHoc(account))).toBeUndefined();
});

test('a look-up replaces all that was known of the payee before', async () => {
  const { store, choose, saved } = await openStep(PaymentSteps.CHOOSE_PAYEE_PHONE_EMAIL);

  expect(await choose(({ payAdHoc }) => payAdHoc(phone('55500204')))).toMatchObject({
    selectedEvent: 'CUSTOMER_INITIATED_MERCHANT_PAYMENT',
    isRealTime: true,
  });
  const laisee = { coverId: 'cny202603', message: 'Get well, Mum', isPair: true };
  await act(async () => void store.dispatch(setDataBatch({ amount: 50, laisee })));
  expect(await choose(({ payAdHoc }) => payAdHoc(phone('55500202')))).toMatchObject({
    selectedEvent: 'OK',
    isRealTime: undefined,
    fpsMerchantName: undefined,
    amount: undefined,
    laisee: { coverId: 'cny202603', message: '', isPair: false },
  });
  expect(await choose(({ payAdHoc }) => payAdHoc({ email: 'HoiYan@example.com' }))).toMatchObject({
    payee: { name: 'Hoi Yan' },
    isSavedPayee: true,
  });
  expect(await choose(({ payAdHoc }) => payAdHoc(phone('55509999')))).toBeUndefined();

  const account = { bankCode: '803', accountNumber: '338120666', accountHolderName: null };
  const withBoth = saved('Hoi Yan').map((payee) => ({
    ...payee,
    account: { __typename: 'BankAccount' as const, ...account },
  }));
  expect(
    await choose(({ navigateToInputPaymentDetails }) => Promise.all(withBoth.map(navigateToInputPaymentDetails))),
  ).toMatchObject({ payee: { name: 'Hoi Yan', account: undefined } });
});

test('while FPS is down, only customers of this bank get through', async () => {
  const { choose } = await openStep(PaymentSteps.CHOOSE_PAYEE_PHONE_EMAIL, 'RED');

  expect(await choose(({ payAdHoc }) => payAdHoc(phone('55500201')))).toBeUndefined();
  expect(await choose(({ payAdHoc }) => payAdHoc(phone('55500103')))).toMatchObject({ kivCustomerName: 'LEE C*****' });
});
