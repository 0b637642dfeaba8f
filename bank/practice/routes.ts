/*
 * Builds the HTTP routes behind the practice page, from which an operator inspects and steers the
 * simulated bank. Static files come through file, while the JSON calls go through api, which reads
 * an Input from the request, hands it with the bank to a handler and serialises what comes back.
 * Handlers report operator mistakes by throwing BadInput, which api turns into a 400 with the
 * message as its body. They act straight on the shared Bank, so one call's changes are seen by the
 * next, until the reset route is used.
 */
import { readFile } from 'node:fs/promises';
import type { GraphQLSchema } from 'graphql';
import semver from 'semver';
import { turnFlagOver } from '../base/flags.ts';
import { LANDING_THEMES } from '../content/release.ts';
import { type Customer, findCustomerByName } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { createEvent } from '../frame/events.ts';
import { isFaultKind } from '../frame/faults.ts';
import { DAY, MINUTE, SECOND } from '../frame/time.ts';
import { setMarket } from '../fx/market.ts';
import { isCurrency } from '../fx/rates.ts';
import { sendPush } from '../notifications/sendPush.ts';
import { serveAttachment } from '../service/chat/attachments.ts';
import { describeChatDesk, endChat, writeToChat } from '../service/chat/chatDesk.ts';
import { answerCall, describeDesk, endCall, giveCode, setServiceHours } from '../service/desk.ts';
import { openVideoCase } from '../service/videoCases.ts';
import { answerVoiceCall, endVoiceCall, sayOnVoiceCalls, setAutomaticAgent } from '../service/voice/voiceDesk.ts';
import { bindPhone } from './bindPhone.ts';
import { BadInput, Input } from './Input.ts';
import { buildOverview, eventNames, listBalances, listScenarios, readPasscode, summariseCustomer } from './overview.ts';
import { payByCard } from './payByCard.ts';

const FLAG_PREFIX = 'flag:';
/**
 * Two leap years, or 732 days. advanceClock applies this ceiling to each unit separately, not to
 * their sum.
 */
const MAX_STEP = 2 * 366 * DAY;

/**
 * Handlers that act for somebody resolve the name here, so an unknown customer ends as a 400
 * before the handler changes anything for that person.
 */
function customerOf(bank: Bank, input: Input): Customer {
  const name = input.requiredText('customer');
  const customer = findCustomerByName(bank, name);
  if (!customer) throw new BadInput(`There is no customer "${name}".`);
  return customer;
}

/**
 * One list of names serves both flags and scenarios. A name such as "flag:x" is first tried as the
 * flag "x"; if turnFlagOver gives a falsy result, the whole name, prefix included, is looked up
 * among the scenarios, so an unknown flag gets the same error as an unknown scenario.
 */
function applyScenario(bank: Bank, input: Input) {
  const customer = customerOf(bank, input);
  const name = input.requiredText('name');
  const isFlag = name.startsWith(FLAG_PREFIX);
  if (isFlag && turnFlagOver(bank, customer.id, name.slice(FLAG_PREFIX.length))) return;
  const scenario = listScenarios(bank).find((candidate) => candidate.name === name);
  if (!scenario) throw new BadInput(`There is no scenario "${name}".`);
  scenario.apply(bank, customer);
}

function addFault(bank: Bank, input: Input) {
  const kind = input.requiredText('kind');
  if (!isFaultKind(kind)) throw new BadInput(`There is no fault "${kind}".`);
  // The customer is optional: a blank or absent name is passed on as it is, while a given one must
  // exist and is stored as its shortName. The delay is capped at ten minutes, and times, when
  // given, must be at least 1.
  return bank.faults.add({
    kind,
    operation: input.requiredText('operation'),
    customer: input.text('customer') && customerOf(bank, input).shortName,
    times: input.number('times', 1, Number.MAX_SAFE_INTEGER),
    ms: input.number('ms', 0, 10 * MINUTE),
    code: input.text('code'),
  });
}

function removeFault(bank: Bank, input: Input) {
  const id = input.number('id', 1, Number.MAX_SAFE_INTEGER);
  // Leaving out the id clears the whole list of faults. The lower bound of 1 keeps 0 from being a
  // valid id, so the truthiness test can stand for "an id was given".
  if (id) bank.faults.remove(id);
  else bank.faults.clear();
}

function advanceClock(bank: Bank, input: Input) {
  // The limit is divided by the unit so that it is expressed in what the operator typed: at most
  // 732 for days, or 1,054,080 for minutes. A missing part counts as zero, so sending only minutes
  // = 5 advances the clock by 5 * MINUTE.
  const step = (name: string, unit: number) => (input.number(name, 0, MAX_STEP / unit) ?? 0) * unit;
  bank.clock.advance(step('days', DAY) + step('minutes', MINUTE) + step('seconds', SECOND));
  return { now: bank.clock.now() };
}

function sendEvent(bank: Bank, input: Input, schema: GraphQLSchema) {
  const name = input.requiredText('payloadType');
  // The name must be one that the schema yields as an event, checked before the customer is
  // resolved. A missing payload becomes an empty object.
  if (!eventNames(schema).includes(name)) throw new BadInput(`There is no event "${name}".`);
  bank.events.send(createEvent(customerOf(bank, input).id, name, input.record('payload') ?? {}));
}

function setRate(bank: Bank, input: Input) {
  const currency = input.requiredText('currency');
  const rate = input.number('rate', 0.0001, 1000);
  // HKD is refused because rates are quoted against it. The test on rate catches a missing value;
  // zero is already below the lower bound. The number is then handed to the market as text, so 7.8
  // becomes "7.8".
  if (!isCurrency(currency) || currency === 'HKD' || !rate) throw new BadInput('Name a foreign currency and its rate.');
  setMarket(bank, { rates: { [currency]: String(rate) } });
}

function push(bank: Bank, input: Input) {
  const customer = customerOf(bank, input);
  const data = Object.entries(input.record('data') ?? {});
  // Data values are turned into strings one by one, so 5 arrives as "5" and true as "true". A
  // false result from sendPush is reported to the operator as an error instead of passing
  // silently.
  const isSent = sendPush(bank, customer, {
    messageCode: input.requiredText('messageCode'),
    text: input.requiredText('text'),
    data: Object.fromEntries(data.map(([key, value]) => [key, String(value)])),
  });
  if (!isSent) throw new BadInput(`${customer.firstName} has no phone that takes pushes.`);
}

/**
 * Merges the given settings into the release state and returns that same object. Both versions are
 * validated while the change is being assembled, so a bad one throws before any setting has been
 * touched. An absent version is let through as undefined, which means "leave as it is".
 */
function changeRelease({ state }: Bank, input: Input) {
  function version(name: string) {
    const text = input.text(name);
    if (text === undefined || semver.valid(text)) return text;
    throw new BadInput(`"${text}" is not a version such as 1.0.0.`);
  }
  // The filter drops undefined alone. False, null and an empty list are real values and overwrite
  // what is stored, which is how a switch is turned off or a landing theme set to null.
  const change = Object.entries({
    minimumVersion: version('minimumVersion'),
    latestVersion: version('latestVersion'),
    showMaintenanceScreen: input.flag('showMaintenanceScreen'),
    canContinueToApp: input.flag('canContinueToApp'),
    whitelistVersions: input.texts('whitelistVersions'),
    blacklistVersions: input.texts('blacklistVersions'),
    landingTheme: input.oneOf('landingTheme', [...LANDING_THEMES, null]),
  }).filter(([, value]) => value !== undefined);
  return Object.assign(state.release, Object.fromEntries(change));
}

/**
 * Wraps a handler as a route. The handler's result is serialised without being awaited, so it has
 * to return plain data synchronously; a promise would come out as an empty object.
 */
function api(method: 'GET' | 'POST', name: string, answer: (bank: Bank, input: Input) => unknown): HttpRoute {
  return {
    method,
    path: `/practice/api/${name}`,
    async handle(request, bank) {
      try {
        // Reading the input sits inside the try, so a BadInput thrown while parsing also becomes a
        // 400. Handlers that return nothing answer null, because Response.json throws on
        // undefined.
        return Response.json(answer(bank, await Input.read(request)) ?? null);
      } catch (error) {
        if (error instanceof BadInput) return new Response(error.message, { status: 400 });
        // Other errors, such as a refusal thrown deeper in the bank, are left to whoever called
        // the route.
        throw error;
      }
    },
  };
}

function file(path: string, name: string, type: string): HttpRoute {
  // The policy lets the page load scripts and styles from its own origin and not inline, so the
  // page's code has to stay in separate files. Images may come from data URLs only, and no other
  // page may frame this one.
  const headers = {
    'content-type': `${type}; charset=utf-8`,
    'content-security-policy': "default-src 'self'; img-src data:; frame-ancestors 'none'",
  };
  // The file is read on each request, relative to this module and not to the working directory, so
  // an edited page shows on the next reload.
  const read = () => readFile(new URL(`./page/${name}`, import.meta.url));
  return { method: 'GET', path, handle: async () => new Response(await read(), { headers }) };
}

export function practiceRoutes(schema: GraphQLSchema, dropSockets: () => void): HttpRoute[] {
  return [
    file('/practice', 'index.html', 'text/html'),
    file('/practice/', 'index.html', 'text/html'),
    file('/practice/page.css', 'page.css', 'text/css'),
    file('/practice/page.js', 'page.js', 'text/javascript'),
    file('/practice/installPhone.js', 'installPhone.js', 'text/javascript'),
    file('/practice/chatDesk.js', 'chatDesk.js', 'text/javascript'),
    {
      method: 'GET',
      path: '/practice/chat-file',
      // This route bypasses api because serveAttachment supplies the response itself, not data to
      // serialise. The id is null when the query lacks it.
      handle: (request, bank) => serveAttachment(bank, new URL(request.url).searchParams.get('id')),
    },
    api('GET', 'overview', (bank) => buildOverview(bank, schema)),
    api('GET', 'customer', (bank, input) => summariseCustomer(bank, customerOf(bank, input))),
    api('GET', 'passcode', (bank, input) => readPasscode(bank, customerOf(bank, input))),
    api('GET', 'balances', (bank, input) => listBalances(bank, customerOf(bank, input))),
    api('GET', 'inbox', (bank) => bank.state.inbox),
    api('GET', 'faults', (bank) => bank.faults.list()),
    api('GET', 'events', (bank) => bank.events.history()),
    api('POST', 'phones', (bank, input) => bindPhone(bank, customerOf(bank, input), input.flag('biometrics') ?? false)),
    api('POST', 'scenarios', applyScenario),
    api('POST', 'faults', addFault),
    api('POST', 'faults/remove', removeFault),
    api('POST', 'sockets/drop', dropSockets),
    api('POST', 'clock', advanceClock),
    api('POST', 'events', (bank, input) => sendEvent(bank, input, schema)),
    api('POST', 'pushes', push),
    api('POST', 'rates', setRate),
    api('POST', 'cards/spend', (bank, input) => payByCard(bank, customerOf(bank, input), input)),
    api('POST', 'release', changeRelease),
    api('GET', 'desk/chat', describeChatDesk),
    api('POST', 'desk/chat/write', (bank, input) =>
      writeToChat(bank, input.requiredText('id'), {
        text: input.text('text'),
        file: input.oneOf('file', ['photo', 'pdf']),
      }),
    ),
    api('POST', 'desk/chat/end', (bank, input) => endChat(bank, input.requiredText('id'))),
    api('GET', 'desk', describeDesk),
    api('POST', 'desk/hours', (bank, input) => setServiceHours(bank, input.flag('isOpen') ?? true)),
    api('POST', 'desk/case', (bank, input) => openVideoCase(bank, customerOf(bank, input).id)),
    api('POST', 'desk/voice/agent', (bank, input) => setAutomaticAgent(bank, input.flag('isAutomatic') ?? true)),
    api('POST', 'desk/voice/answer', (bank, input) => answerVoiceCall(bank, input.requiredText('id'))),
    api('POST', 'desk/voice/say', (bank, input) => sayOnVoiceCalls(bank, input.requiredText('text'))),
    api('POST', 'desk/voice/end', (bank, input) => endVoiceCall(bank, input.requiredText('id'))),
    api('POST', 'desk/answer', (bank, input) => answerCall(bank, input.requiredText('id'))),
    api('POST', 'desk/code', (bank, input) => giveCode(bank, input.requiredText('id'))),
    api('POST', 'desk/end', (bank, input) => endCall(bank, input.requiredText('id'))),
    api('POST', 'reset', (bank) => {
      // The bank is reset before the sockets go, so a client that reconnects after the drop does
      // so once the reset has been called.
      bank.reset();
      dropSockets();
    }),
    { path: '/practice/*', handle: () => new Response('There is no such switch.', { status: 404 }) },
  ];
}
