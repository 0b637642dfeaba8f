/** As the link carried it: nothing in it is trusted before the bank has checked it. */
export type AuthorisationRequest = Record<
  'consentId' | 'clientId' | 'redirectUri' | 'state' | 'responseType' | 'scope' | 'moduleWorkflowType',
  string
>;
