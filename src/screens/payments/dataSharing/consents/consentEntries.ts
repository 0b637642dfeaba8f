import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type {
  AccountConsentFragment,
  ConsumerAccountConsentFragment,
  OAuthClientFragment,
} from '../consents.generated';

export type ConsentEntry = {
  consentId: string;
  isConsumer?: boolean;
  name: string;
  /** Names the logo: the other bank's code, or the client's id. */
  bankCode?: string;
  id?: string;
  code?: string;
  expiryDate: string;
};

const soonestFirst = (a: ConsentEntry, b: ConsentEntry) => Date.parse(a.expiryDate) - Date.parse(b.expiryDate);

export const toClientEntries = (
  consents: readonly AccountConsentFragment[],
  clients: Record<string, OAuthClientFragment>,
): ConsentEntry[] =>
  consents
    .map(({ consentId, clientId, expirationDate }) => ({
      consentId,
      name: clients[clientId]?.name ?? clientId,
      bankCode: clientId,
      expiryDate: expirationDate,
    }))
    .sort(soonestFirst);

export const toBankEntries = (consents: readonly ConsumerAccountConsentFragment[]): ConsentEntry[] =>
  consents
    .map(({ consentId, bankName, bankCode, bankId, code, expirationDate }) => ({
      consentId,
      isConsumer: true,
      name: bankName,
      bankCode,
      id: bankId,
      code,
      expiryDate: expirationDate,
    }))
    .sort(soonestFirst);

export function navigateToDetailsScreen({
  consentId,
  isConsumer,
  name,
  bankCode = '',
  id = '',
  code = '',
}: ConsentEntry) {
  if (!isConsumer)
    return NavigationService.navigateWithParams(Routes.InformationSharingDetailsScreen, { urlParams: { consentId } });
  NavigationService.navigateWithParams(Routes.InformationConsumerSharingDetailsScreen, {
    isDetailsMode: true,
    haveRevoke: true,
    bank: { bankCode, bankName: name, bankId: id, code },
    consentId,
  });
}
