import type { ApolloLink } from '@apollo/client/link';

declare module '@apollo/client' {
  interface DefaultContext {
    /** The operation needs no login. */
    allowRequestWithoutAuth?: boolean;
    /** Either goes to the bank as the id of the request. */
    requestId?: string;
    mutationRequestId?: string;
    /** Milliseconds to wait for the answer. */
    timeout?: number;
    /** For a mutation that only checks or notes something: queries on their way are not sent again when it ends. */
    affectsNoQuery?: boolean;
    /** For a query whose page keeps the last answer by itself, and says when a pull has failed. */
    showsFailedPull?: boolean;
    /** Sent in place of the ordinary access token. */
    stepUpToken?: string;
    /** After a step-up that got no answer, it goes again with the same proof: for what does no harm when sent twice. */
    isRepeatable?: boolean;
    uri?: string;
    apiHostWs?: string;
    /** For a subscription: the bank has accepted its socket. */
    onConnected?: () => void;
    headers?: Record<string, string>;
  }
}

export function addHeaders(operation: ApolloLink.Operation, added: Record<string, string>): void {
  operation.setContext(({ headers }) => ({ headers: { ...headers, ...added } }));
}
