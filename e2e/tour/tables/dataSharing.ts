import { requestConsent } from '../../../bank/openbanking/accountConsents.ts';
import { registeredAddressOf } from '../../../bank/openbanking/clients.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const list = { route: 'AccountInformationSharingScreen' } as const;
const peak = { code: 'PEAK', bankCode: '802', bankId: 'peak-savings', bankName: 'Peak Savings Bank' };
const clientId = 'loan-compass';

const requestFrom = (origin: string, { bank }: Setting) => ({
  urlParams: {
    consentId: requestConsent(bank, clientId, ['ReadAccountAvailability', 'ReadAccountBalance'], 90).consentId,
    clientId,
    redirectUri: registeredAddressOf(clientId, origin),
    state: 'tour',
    responseType: 'code',
    scope: 'accounts',
    moduleWorkflowType: 'provider',
  },
});

export const tour: Tour = [
  list,
  { ...list, name: 'empty', customer: 'ben' },
  { ...list, steps: [{ press: /Pocket Ledger|口袋賬簿/ }], reaches: 'InformationSharingDetailsScreen' },
  { ...list, steps: [{ press: /Peak Savings|山頂儲蓄/ }], reaches: 'InformationConsumerSharingDetailsScreen' },
  { route: 'AccountInformationAccessScreen' },
  { route: 'IADSPicsScreen' },
  { route: 'IADSConsumerScreen' },
  { route: 'IADSConsumerScreen', name: 'renewal', params: { bank: peak } },
  {
    route: 'IADSConsumerSuccessScreen',
    params: {
      code: 'used',
      bank: { ...peak, bankNameTC: peak.bankName, bankNameSC: peak.bankName, hotTerms: [], supportedCurrencies: [] },
    },
  },
  { route: 'IADSAuthorizeScreen', params: (setting) => requestFrom(setting.url, setting) },
  { route: 'IADSAuthorizeScreen', name: 'hostile', params: (setting) => requestFrom('https://thief.example', setting) },
  {
    route: 'IADSSuccessScreen',
    params: ({ bank }) => ({
      consentId: bank.state.accountConsents[0]?.consentId ?? '',
      client: { __typename: 'OAuthClient', clientId: 'pocket-ledger', name: 'Pocket Ledger' },
    }),
  },
];
