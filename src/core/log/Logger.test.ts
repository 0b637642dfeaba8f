import { CombinedGraphQLErrors, ServerParseError } from '@apollo/client/errors';
import { AppError } from '#/core/errors/AppError';
import { remoteLog } from '#/platform/remoteLog/remoteLog';
import { outbox } from '#/platform/standIns/outbox';
import { setConfig } from '#testing/localBank';
import { getTraceHeaders } from './getTraceHeaders';
import { Journey, Logger, Squad } from './Logger';
import { LoggerTypes } from './LoggerTypes';

const tag = { squad: Squad.FEAS, journey: Journey.SHARED };

beforeEach(() => {
  outbox.length = 0;
});

test('secrets stay on the phone, wherever in a record they stand', () => {
  const error = new AppError('ERR_X', {
    debugMessage: 'Refused A123456(3) at https://id.example/callback?code=one-time&state=s',
    additionalData: { attempts: [{ passcode: '246810', refreshToken: 'opaque' }], formerHolder: 'LEE C*****' },
    internalData: { reply: 'journey-id' },
  });
  Logger.error(error, { error, note: 'eyJhbGc.eyJzdWI.c2ln of 44030019920315101X' }, tag);

  const sent = JSON.stringify(outbox);
  expect(sent).toContain('ERR_X');
  for (const secret of ['A123456', 'one-time', '246810', 'opaque', 'journey-id', 'eyJzdWI', '440300', 'LEE C']) {
    expect(sent).not.toContain(secret);
  }
});

test.each([
  new CombinedGraphQLErrors({ data: { balance: 186420.5 }, errors: [{ message: 'Down' }] }),
  new ServerParseError(new Error('Down'), { response: new Response(), bodyText: '{"balance":186420.5,' }),
])('balances that came with a failure stay on the phone: %p', (error) => {
  Logger.warn(error, { error }, tag);

  const sent = JSON.stringify(outbox);
  expect(sent).toContain('Down');
  expect(sent).not.toContain('186420');
});

test.each([
  [undefined, 1],
  [[], 1],
  [[LoggerTypes.Datadog], 1],
  [[LoggerTypes.Console], 0],
])('a record for %j reaches the remote log %i times', (only, count) => {
  Logger.info('Hello', {}, tag, only);
  expect(outbox).toHaveLength(count);
});

test('neither a circular record nor a broken back end fails the caller', () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  Logger.warn('Round', circle, tag);
  expect(outbox).toHaveLength(1);

  jest.spyOn(remoteLog, 'send').mockImplementationOnce(() => {
    throw new Error('full');
  });
  expect(() => Logger.error('Lost', {}, tag)).not.toThrow();
});

test.each([
  ['kiv.example,other.example', 'https://api.kiv.example/graphql', true],
  ['kiv.example', 'https://notkiv.example/', false],
  ['kiv.example', 'https://kiv.example.evil.example/', false],
  ['', 'https://kiv.example./', false],
])('with the hosts "%s", %s is traced: %s', (firstPartyHosts, url, isTraced) => {
  setConfig({ datadog: { firstPartyHosts } });
  expect('traceparent' in getTraceHeaders(url)).toBe(isTraced);
});
