import { apolloClient } from '#/core/graphql/apolloClient';
import { CnpNotificationScope as Scope } from '#/core/graphql/schema.generated';
import {
  CnpNotificationPreferenceDocument,
  CnpTransactionAmountThresholdDocument,
  UpdateCnpNotificationPreferenceDocument,
} from '#/domain/notifications/settings.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { saveCnpChoice } from './cnpChoice';

const bank = withLocalBank();

test('a change of one kind of alerts leaves the other as another phone has set it, and replaces no amount unseen', async () => {
  await bindAs(bank, 'ada');
  const read = async () => {
    const [scopes, threshold] = await Promise.all([
      apolloClient.query({ query: CnpNotificationPreferenceDocument, fetchPolicy: 'no-cache' }),
      apolloClient.query({ query: CnpTransactionAmountThresholdDocument, fetchPolicy: 'no-cache' }),
    ]);
    return { ...scopes.data?.cnpNotificationPreference, ...threshold.data?.cnpTransactionAmountThreshold };
  };
  await saveCnpChoice({ authenticated: Scope.AboveThreshold, notAuthenticated: Scope.AboveThreshold });
  expect(await read()).toMatchObject({ authenticated: Scope.AboveThreshold, amount: 100 });

  const elsewhere = { authenticated: Scope.All, notAuthenticated: Scope.AboveThreshold, thresholdAmount: 500 };
  await apolloClient.mutate({ mutation: UpdateCnpNotificationPreferenceDocument, variables: { input: elsewhere } });
  await expect(saveCnpChoice({ thresholdAmount: 1000 }, 100)).rejects.toThrow('ANSWERS_CHANGED');
  expect(await read()).toMatchObject({ amount: 500 });
  await saveCnpChoice({ thresholdAmount: 1000 }, 500);
  expect(await read()).toMatchObject({
    authenticated: Scope.All,
    notAuthenticated: Scope.AboveThreshold,
    amount: 1000,
  });
});
