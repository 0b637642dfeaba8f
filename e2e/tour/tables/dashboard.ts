import type { Tour } from '../Tour.ts';

const watch = { deviceName: 'Grace’s watch', hasMoreDevices: false };

export const tour: Tour = [
  { route: 'Dashboard' },
  { route: 'Dashboard', name: 'KivPlus', customer: 'carmen' },
  { route: 'Dashboard', name: 'a new customer', customer: 'ben' },
  {
    route: 'DashboardNoticeTray',
    async prepare({ practice, customer }) {
      await practice.scenario(customer, 'in-japan');
      await practice.scenario(customer, 'card-renewal');
    },
  },
  { route: 'ForceEmailVerification', params: { isDismissible: true } },
  { route: 'ForceUpdateEmail' },
  { route: 'ForceUpdatePhoneNumber' },
  { route: 'ForcePhoneNumberVerification' },
  { route: 'ForceDelinquentCustomerRepay', params: { dpdDueDays: 1 } },
  { route: 'ForceWalletVerification', customer: 'grace' },
  { route: 'ForceWalletVerificationApprove', customer: 'grace', params: watch },
  { route: 'ForceWalletVerificationReject', customer: 'grace', params: watch },
];
