import { DEFAULT_IP } from '#/core/config/config';
import { apolloClient } from '#/core/graphql/apolloClient';
import { DeviceIpAddressDocument } from './appVersion.generated';

const isIpV4 = (text: string) =>
  /^\d{1,3}(\.\d{1,3}){3}$/.test(text) && text.split('.').every((part) => Number(part) <= 255);

function isIpV6(text: string): boolean {
  // An IPv4 address at the end stands for two groups.
  const halves = text.replace(/[^:]*\.[^:]*$/, (end) => (isIpV4(end) ? '0:0' : end)).split('::');
  const groups = halves.flatMap((half) => (half ? half.split(':') : []));
  const isWhole = halves.length === 1 ? groups.length === 8 : halves.length === 2 && groups.length < 8;
  return isWhole && groups.every((group) => /^[\da-f]{1,4}$/i.test(group));
}

export const isIpAddress = (text: string): boolean => isIpV4(text) || isIpV6(text);

/** The phone's public address, as the bank sees it. Never fails. */
export async function getDeviceIpAddress(): Promise<string> {
  const answer = await apolloClient
    .query({ query: DeviceIpAddressDocument, context: { allowRequestWithoutAuth: true } })
    .catch(() => null);
  const address = answer?.data?.deviceIpAddress;
  return typeof address === 'string' && isIpAddress(address) ? address : DEFAULT_IP;
}
