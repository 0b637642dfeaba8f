/** The firms whose applications are registered with the bank's open API. */
export const OAUTH_CLIENTS = [
  { clientId: 'pocket-ledger', en: 'Pocket Ledger', zh: '口袋賬簿', motif: 'ledger' },
  { clientId: 'loan-compass', en: 'Loan Compass', zh: '貸款指南針', motif: 'compass' },
];

export const findClient = (clientId: string | null) => OAUTH_CLIENTS.find((client) => client.clientId === clientId);

export const CLIENT_PATH = '/practice/open-api';

/** The one address to which the bank sends a client's codes. */
export const registeredAddressOf = (clientId: string, origin: string) => `${origin}${CLIENT_PATH}/callback/${clientId}`;
