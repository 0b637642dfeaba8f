import { bytesToUtf8, fromBase64 } from '#/platform/crypto/encoding';
import type { ChatClient } from '../types';
import { type Line, openChannel } from './openChannel';

const TOKEN_EXPIRED = 'Token expired';
const REQUEST_TIMEOUT = 30_000;
const RENEWAL_PATIENCE = 10_000;

/** A client of the local bank's chat service. The token says where that is. */
export async function connectStandIn(firstToken: string): Promise<ChatClient> {
  let token = firstToken;
  let isShutDown = false;
  const expiryListeners = new Set<() => void>();
  const awaitingRenewal = new Set<() => void>();
  const running = new Set<AbortController>();

  async function post<Answer>(name: string, fields: object): Promise<Answer> {
    if (isShutDown) throw new Error('The chat client has been shut down.');
    const { url, ticket } = JSON.parse(bytesToUtf8(fromBase64(token)));
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), REQUEST_TIMEOUT);
    running.add(controller);
    try {
      const body = JSON.stringify({ ...fields, ticket });
      const response = await fetch(`${url}/${name}`, { method: 'POST', body, signal: controller.signal });
      if (!response.ok) throw new Error(`The chat service answered with status ${response.status}.`);
      const answer = await response.json();
      if (answer.error) throw new Error(answer.error);
      return answer;
    } finally {
      clearTimeout(timer);
      running.delete(controller);
    }
  }

  function announceExpiry() {
    for (const listener of expiryListeners) listener();
  }

  const awaitRenewal = () =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(finish, RENEWAL_PATIENCE);
      function finish() {
        clearTimeout(timer);
        awaitingRenewal.delete(finish);
        resolve();
      }
      awaitingRenewal.add(finish);
      if (awaitingRenewal.size === 1) announceExpiry();
    });

  function endWaiting() {
    for (const finish of awaitingRenewal) finish();
  }

  /** A phone that slept has missed the notice, so a token that has run out is announced once more. */
  async function call<Answer>(name: string, fields: object): Promise<Answer> {
    const used = token;
    try {
      return await post<Answer>(name, fields);
    } catch (error) {
      if (!(error instanceof Error) || error.message !== TOKEN_EXPIRED) throw error;
      if (token === used) await awaitRenewal();
      return post<Answer>(name, fields);
    }
  }

  const line: Line = { call, announceExpiry, isOpen: () => !isShutDown };
  await post('connect', {});

  return {
    getToken: () => token,
    async updateToken(renewed) {
      token = renewed;
      endWaiting();
    },
    on: (_event, listener) => void expiryListeners.add(listener),
    removeAllListeners: () => expiryListeners.clear(),
    getUser: (identity) => call('user', { identity }),
    openChannel: (sid, listener) => openChannel(line, sid, listener),
    shutdown() {
      isShutDown = true;
      for (const controller of running) controller.abort();
      endWaiting();
    },
  };
}
