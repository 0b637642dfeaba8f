/*
 * Registers and deregisters FPS proxies, and reports whether the change took place. Both go
 * through `change`, which sends the mutation, drops the remembered registration answer, reads the
 * proxies from the server and compares them with what was wanted.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { FpsProxyType } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import {
  DeregisterFpsProxyDocument,
  GetCustomerFpsProxiesDocument,
  RegisterFpsProxyDocument,
} from '#/domain/payments/fps/fps.generated';
import { type FpsProxy, findProxy } from '#/domain/payments/fps/proxies';
import { forgetFpsRegistered } from '#/domain/payments/fps/useFPSRegistered';
import { PAYMENT_LOG_TAG } from '#/domain/payments/transfers/errors/usePaymentErrors';

const warn = (error: unknown) => void Logger.warn(error, {}, PAYMENT_LOG_TAG);

/** Whatever the answer was, the proxies are read again: they tell what became of a change whose answer was lost. */
async function change(
  type: FpsProxyType,
  sending: Promise<{ data?: unknown }>,
  hasHappened: (proxy: FpsProxy | undefined) => boolean,
): Promise<boolean> {
  // `allSettled` holds a failure back, so that the steps below still run.
  const [answer] = await Promise.allSettled([sending]);
  await forgetFpsRegistered().catch(warn);
  const reading = await apolloClient
    .query({ query: GetCustomerFpsProxiesDocument, fetchPolicy: 'network-only' })
    .catch(warn);

  // The proxies as read outrank the answer. If they don't confirm the change, or can't be read,
  // the answer decides.
  if (reading?.data && hasHappened(findProxy(reading.data.customer.fpsProxiesV2, type))) return true;
  if (answer.status === 'rejected') throw answer.reason;
  return Boolean(answer.value.data);
}

/**
 * Asking for the default counts as done only once the proxy is the default.
 */
export const registerFpsProxy = (proxyType: FpsProxyType, isDefault: boolean) =>
  change(
    proxyType,
    apolloClient.mutate({ mutation: RegisterFpsProxyDocument, variables: { input: { proxyType, isDefault } } }),
    (proxy) => proxy !== undefined && (proxy.isDefault || !isDefault),
  );

export const deregisterFpsProxy = (proxyType: FpsProxyType) =>
  change(
    proxyType,
    apolloClient.mutate({ mutation: DeregisterFpsProxyDocument, variables: { input: { proxyType } } }),
    (proxy) => !proxy,
  );
