import { ApolloLink } from '@apollo/client/link';
import { Observable } from 'rxjs';
import { apolloClient } from '#/core/graphql/apolloClient';
import { readMainCardAgain, refetchCardInfo } from './cardQueries';

const mainCard = {
  __typename: 'Card',
  id: 'card',
  cardToken: 'token',
  productRef: 'KIV',
  last4: '1234',
  canUnblock: true,
  createdAt: '2026-03-06T10:00:00+08:00',
  createdByAction: 'ONBOARDING',
  activatedAt: null,
  preparationDays: 1,
  minDeliveryDays: 1,
  maxDeliveryDays: 3,
  isRenewManually: false,
  estimatedRenewalCardDeliveryEndDate: null,
  digitalActivationStatus: null,
  encryptionVersion: null,
  cardLink: null,
  pendingApprovalDeviceItem: null,
};

test('a reading that began before the card was locked does not answer for the one after', async () => {
  let isBlocked = false;
  apolloClient.setLink(
    new ApolloLink(() => {
      const data = { customer: { __typename: 'Customer', id: 'ada', mainCard: { ...mainCard, isBlocked } } };
      return new Observable((subscriber) => {
        setTimeout(() => {
          subscriber.next({ data });
          subscriber.complete();
        }, 10);
      });
    }),
  );

  const opening = refetchCardInfo();
  isBlocked = true;
  expect(await readMainCardAgain()).toMatchObject({ isBlocked: true });
  await opening;
});
