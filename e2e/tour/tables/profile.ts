/*
 * Lists stops for viewing and editing personal details, addresses, tax information, phone and
 * email. Most open a screen directly; a few first put the customer into a scenario that the screen
 * depends on.
 */
import type { Tour } from '../Tour.ts';

/**
 * Spread into both OTP stops, which are opened directly and so have no real sending of a code
 * behind them.
 */
const sent = { sentAt: 0, wait: 60 };

export const tour: Tour = [
  { route: 'PersonalDetailsScreen' },
  { route: 'PersonalDetailsScreen', name: 'mainland', customer: 'henry' },
  { route: 'EditNickname' },
  { route: 'EditOccupation', isFlagged: true },
  { route: 'EditNationality' },
  { route: 'EditGreenCard' },
  { route: 'EditResidentialAddress', isFlagged: true },
  { route: 'EditMailingAddress' },
  { route: 'StructuredAddressEdit' },
  { route: 'StructuredAddressEditMailing' },
  {
    route: 'StructuredAddressMigration',
    // Sets up the 'address-migration' scenario for the customer the stop runs as.
    prepare: ({ practice, customer }) => practice.scenario(customer, 'address-migration'),
  },
  { route: 'EditTaxInfo', within: 'EditTaxUpdateStack' },
  { route: 'EditTaxInfoReason', within: 'EditTaxUpdateStack', params: { country: 'JP' } },
  { route: 'EditTaxForceUpdate', within: 'EditTaxForceUpdateStack' },
  { route: 'EditTaxForceUpdateReason', within: 'EditTaxForceUpdateStack' },
  {
    route: 'EditResidentialAddress',
    name: 'tax record missing',
    // The scenario has to be in place before the steps run: saving and confirming the overseas
    // address is then met with ERR_CUST_050, and the stop ends on the tax update menu instead of
    // the address form.
    prepare: ({ practice, customer }) => practice.scenario(customer, 'lives-abroad'),
    steps: [
      { fill: 'common.placeholders.overseasAddress', with: '7 Lantern Road' },
      { press: 'settings.save' },
      { press: 'common.cta.confirm' },
      { see: 'errors.ERR_CUST_050.title' },
    ],
    reaches: 'EditTaxForceUpdateMenu',
  },
  { route: 'DormancyAccountWelcomeBack', within: 'DormancyAccountStack' },
  { route: 'UpdatePersonalDetailsConfirmation', within: 'DormancyAccountStack' },
  { route: 'EditPhoneNumber', within: 'EditPhoneNumberStack' },
  {
    route: 'EditPhoneNumberOtp',
    within: 'EditPhoneNumberStack',
    params: { ...sent, contact: { phoneNumber: { countryCode: '852', number: '55500199' } }, isChanged: true },
  },
  { route: 'EditEmail', within: 'EditEmailStack' },
  { route: 'EditEmailOtp', within: 'EditEmailStack', params: { ...sent, contact: { email: 'ada.chan@mail.example' } } },
];
