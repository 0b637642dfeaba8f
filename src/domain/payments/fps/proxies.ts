import './texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { maskEmail, maskHkid, maskPhoneNumber } from '#/components/strings/masks';
import { FpsProxyType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { convertIdentifierToString } from '../payees/model/identifiers';
import type { PhoneNumber } from '../payees/model/Payee';
import type { FpsProxyFragment, GetCustomerFpsProxiesQuery } from './fps.generated';

export type FpsProxy = FpsProxyFragment;
type ProxyValues = { phoneNumber?: PhoneNumber | null; email?: string | null; hkid?: string | null };

/** Something at which the customer is paid, whether or not it is registered here. */
export type OwnProxy = { type: FpsProxyType; values: ProxyValues; registration?: FpsProxy };

export const proxyTitleMap = {
  PHONE: 'settings.fps.proxy.phone',
  EMAIL: 'settings.fps.proxy.email',
  HKID: 'settings.fps.proxy.hkid',
} as const satisfies Record<FpsProxyType, TextKey>;

const TYPES = { PhoneNumberProxy: 'PHONE', EmailProxy: 'EMAIL', HkIdProxy: 'HKID' } as const;

export const findProxy = (proxies: readonly FpsProxy[], type: FpsProxyType) =>
  proxies.find(({ __typename }) => TYPES[__typename] === type);

export const getPhoneNumberProxy = (proxy: FpsProxy) => (proxy.__typename === 'PhoneNumberProxy' ? proxy : undefined);
export const getPhoneNumberIfPhoneNumberProxy = (proxy: FpsProxy) => getPhoneNumberProxy(proxy)?.phoneNumber;
export const getHkidIfHkidProxy = (proxy: FpsProxy) => (proxy.__typename === 'HkIdProxy' ? proxy.value : undefined);

export function getOwnProxies(customer: GetCustomerFpsProxiesQuery['customer']): OwnProxy[] {
  const { phoneNumber, email, idCardNumber, payableProxies, fpsProxiesV2 } = customer;
  const values = { PHONE: { phoneNumber }, EMAIL: { email }, HKID: { hkid: idCardNumber } };
  // One of a kind that is newer than the app is left to the next version.
  const known = payableProxies.filter((type) => Object.hasOwn(values, type));
  return known.map((type) => ({ type, values: values[type], registration: findProxy(fpsProxiesV2, type) }));
}

/** Of the first value that is given. */
export function maskProxy({ phoneNumber, email, hkid }: ProxyValues): string {
  if (phoneNumber) return convertIdentifierToString({ phoneNumber: maskPhoneNumber(phoneNumber) });
  return email ? maskEmail(email) : maskHkid(hkid ?? '');
}

export function getSettingsFpsKeyValues(
  t: TranslationFunction,
  { phoneNumber, email, hkid }: ProxyValues,
  receivingAccount: string,
  isDeregistration: boolean,
): KeyValueItemType[] {
  const row = (type: FpsProxyType, values: ProxyValues) => [
    { keyTitle: t(proxyTitleMap[type]), value: maskProxy(values) },
  ];
  return [
    ...(phoneNumber ? row(FpsProxyType.Phone, { phoneNumber }) : []),
    ...(email ? row(FpsProxyType.Email, { email }) : []),
    ...(hkid ? row(FpsProxyType.Hkid, { hkid }) : []),
    {
      keyTitle: t(isDeregistration ? 'settings.fps.deregisterReceivingAccount' : 'settings.fps.receivingAccount'),
      value: receivingAccount,
      multipleLines: true,
    },
  ];
}

/** Nothing uses it yet. */
export const getKeyValuesForFpsProxies = (
  t: TranslationFunction,
  proxy: FpsProxy,
  receivingAccount: string,
  isDeregistration: boolean,
) =>
  getSettingsFpsKeyValues(
    t,
    { phoneNumber: getPhoneNumberIfPhoneNumberProxy(proxy), hkid: getHkidIfHkidProxy(proxy) },
    receivingAccount,
    isDeregistration,
  );
