import { ApolloLink, Observable } from '@apollo/client';
import { fireEvent, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { SubmitOffboarding } from './SubmitOffboarding';

jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn: jest.fn() }));

test('the account closes only after the customer has ticked that this is final', async () => {
  const offboardingChecklist = { __typename: 'OffboardingChecklist', items: [], isClear: true, ineligibleCashback: 0 };
  apolloClient.setLink(
    new ApolloLink(
      () =>
        new Observable((observer) => {
          observer.next({ data: { offboardingChecklist } });
          observer.complete();
        }),
    ),
  );
  const close = jest.fn();
  const idle = { isSubmitting: false, page: undefined, retry() {}, showEarlier() {}, dismissEarlier() {} };
  await renderWithApp(
    <SubmitOffboarding closing={{ submission: { ...idle, submit() {} }, errorAlert: <></>, close }} />,
  );

  await fireEvent.press(await screen.findByText('Close my account'));
  expect(close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('I understand that this can’t be undone.'));
  await fireEvent.press(screen.getByText('Close my account'));
  expect(close).toHaveBeenCalledTimes(1);
});
