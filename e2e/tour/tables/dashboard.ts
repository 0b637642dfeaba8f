import { requestProvisioning } from '../../../bank/cards/walletDevices.ts';
import { artwork } from '../../../bank/content/artwork/artwork.ts';
import type { Tour } from '../Tour.ts';

const watch = { deviceName: 'Grace’s watch', hasMoreDevices: false };

const splash = {
  id: 'long-weekend',
  title: 'Away for the long weekend?',
  description: 'Take out travel cover in two minutes, before you board.',
  picture: artwork('japan', 'coral'),
  cta: { label: 'Get travel cover', link: 'insurance-travel-product-detail' },
  maxDisplayTimes: 3,
  timesBeforeRotate: 2,
};

export const tour: Tour = [
  { route: 'Dashboard', isFlagged: true },
  { route: 'Dashboard', name: 'KivPlus', customer: 'carmen', isFlagged: true },
  { route: 'Dashboard', name: 'a new customer', customer: 'ben' },
  { route: 'Dashboard', name: 'without KivPicks', customer: 'henry' },
  {
    route: 'Dashboard',
    name: 'several things to do',
    async prepare({ practice, customer }) {
      await practice.scenario(customer, 'premium-failed');
      await practice.scenario(customer, 'transfer-restricted');
    },
  },
  {
    route: 'DashboardNoticeTray',
    async prepare({ practice, customer }) {
      await practice.scenario(customer, 'in-japan');
      await practice.scenario(customer, 'card-renewal');
    },
  },
  { route: 'MyWalletScreen', isFlagged: true },
  { route: 'MyWalletScreen', name: 'KivPlus', customer: 'carmen', isFlagged: true },
  { route: 'ForceEmailVerification', params: { isDismissible: true } },
  { route: 'ForceUpdateEmail' },
  { route: 'ForceUpdatePhoneNumber' },
  { route: 'ForcePhoneNumberVerification' },
  { route: 'ForceDelinquentCustomerRepay', params: { dpdDueDays: 1 } },
  { route: 'ForceDelinquentCustomerRepay', name: 'blocked', params: { dpdDueDays: 2 } },
  {
    route: 'ForceWalletVerification',
    customer: 'grace',
    prepare: ({ bank, customerId }) => requestProvisioning(bank, customerId, watch.deviceName),
  },
  { route: 'ForceWalletVerificationApprove', customer: 'grace', params: watch },
  { route: 'ForceWalletVerificationReject', customer: 'grace', params: watch },
  { route: 'DashboardSplash', params: ({ url }) => ({ splashScreen: { ...splash, imageUri: url + splash.picture } }) },
  { route: 'ReceiveMobileUpdates' },
];
