import type { Tour } from '../Tour.ts';

const sent = { sentAt: 0, wait: 60 };

export const tour: Tour = [
  { route: 'EditPhoneNumber', within: 'EditPhoneNumberStack' },
  {
    route: 'EditPhoneNumberOtp',
    within: 'EditPhoneNumberStack',
    params: { ...sent, contact: { phoneNumber: { countryCode: '852', number: '55500199' } } },
  },
  { route: 'EditEmail', within: 'EditEmailStack' },
  { route: 'EditEmailOtp', within: 'EditEmailStack', params: { ...sent, contact: { email: 'ada.chan@mail.example' } } },
];
