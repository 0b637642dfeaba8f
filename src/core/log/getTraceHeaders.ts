import { config } from '#/core/config/config';
import { randomBytes } from '#/platform/crypto/random';

const PropagatorType = { DATADOG: 'datadog', TRACECONTEXT: 'tracecontext', B3: 'b3' } as const;
type PropagatorType = (typeof PropagatorType)[keyof typeof PropagatorType];

type FirstPartyHost = { match: string; propagatorTypes: PropagatorType[] };

export const getFirstPartyHosts = (): FirstPartyHost[] =>
  config.datadog.firstPartyHosts.split(',').map((match) => ({ match, propagatorTypes: Object.values(PropagatorType) }));

const randomId = () => Array.from(randomBytes(8), (byte) => byte.toString(16).padStart(2, '0')).join('');
const decimal = (id: string) => BigInt(`0x${id}`).toString();

const headersByType: Record<PropagatorType, (trace: string, span: string) => Record<string, string>> = {
  datadog: (trace, span) => ({ 'x-datadog-trace-id': decimal(trace), 'x-datadog-parent-id': decimal(span) }),
  tracecontext: (trace, span) => ({ traceparent: `00-${trace.padStart(32, '0')}-${span}-01` }),
  b3: (trace, span) => ({ b3: `${trace}-${span}-1` }),
};

/** What lets the bank's log follow a request. Hosts other than the bank's own get nothing. */
export function getTraceHeaders(url: string): Record<string, string> {
  const { hostname } = new URL(url);
  const host = getFirstPartyHosts().find(
    ({ match }) => match && (hostname === match || hostname.endsWith(`.${match}`)),
  );
  const [trace, span] = [randomId(), randomId()];
  return Object.assign({}, ...(host?.propagatorTypes ?? []).map((type) => headersByType[type](trace, span)));
}
