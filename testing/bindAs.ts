import { initializeAuth } from '#/app/startUp/initializeAuth';
import { finishedRebinding } from '#/auth/rebinding/actions/completion';
import { chooseDeviceRebindingWithPasscode, submitIdNumber } from '#/auth/rebinding/actions/firstFactor';
import { requestSmsOtp, submitSmsOtp } from '#/auth/rebinding/actions/secondFactor';
import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { clearAsyncStorage } from '#/core/storage/storage';
import { CAST, CAST_PASSCODE, type CastName } from '../bank/customer/cast.ts';
import { createPracticeClient } from '../bank/practice/client.ts';
import { createTestStore } from './createTestStore';

let lastStore: ReturnType<typeof createTestStore> | undefined;

/** Starts the app on a new phone, binds it to a customer of the cast and logs them in. Needs `withLocalBank`. */
export async function bindAs(bank: { url: string }, name: CastName) {
  // An earlier test's app would log out when the bank forgets it, and take this one's cookies along.
  await lastStore?.dispatch(logoutCustomer());
  const store = createTestStore();
  lastStore = store;
  initApolloGraphqlService(store);
  await Promise.all([clearAsyncStorage(), apolloClient.clearStore()]);
  await store.dispatch(initializeAuth());

  await store.dispatch(submitIdNumber(CAST[name].idCardNumber));
  await store.dispatch(chooseDeviceRebindingWithPasscode(CAST_PASSCODE));
  await store.dispatch(requestSmsOtp());
  await store.dispatch(submitSmsOtp(await createPracticeClient(bank.url).latestCode()));
  await store.dispatch(finishedRebinding());
  return store;
}
