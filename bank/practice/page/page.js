/*
 * Runs the practice page, from which somebody steers the bank and plays its customers and its
 * staff. refresh fetches the bank's state at every poll, and show hands each part to its section,
 * which is redrawn only if its data has changed. Buttons and forms go the other way: they send a
 * command through act, which shows the outcome as a toast and then refreshes without waiting for
 * the next poll. The selected customer, the record of what was last drawn and the toast's timer
 * are shared between these functions.
 */
import { createChatDesk } from './chatDesk.js';
import { installPhone } from './installPhone.js';

const POLL_INTERVAL_MS = 1000;
const TOAST_MS = 3500;
/**
 * Each label is the button's text, and its value is the body posted to "clock" as it stands.
 */
const CLOCK_STEPS = {
  '30 seconds': { seconds: 30 },
  '6 minutes': { minutes: 6 },
  '1 day': { days: 1 },
  '1 week': { days: 7 },
  '31 days': { days: 31 },
  '1 year': { days: 365 },
};
const CHANNELS = { sms: 'SMS', email: 'E-mail', push: 'Push', call: 'Video call', letter: 'Letter' };
/**
 * Completes the sentence "… wants to …" in a video call's row.
 */
const PURPOSES = {
  rebinding: 'link a new phone',
  forgotPasscode: 'reset the passcode',
  stepUp: 'confirm an action',
  identityCheck: 'be identified',
};

/**
 * Times are shown in Hong Kong's zone, wherever the browser is.
 */
const inHongKong = (options) => new Intl.DateTimeFormat('en-GB', { timeZone: 'Asia/Hong_Kong', ...options });
const dayAndTime = inHongKong({ dateStyle: 'medium', timeStyle: 'medium' });
const time = inHongKong({ timeStyle: 'medium' });
const money = new Intl.NumberFormat('en-GB', { minimumFractionDigits: 2 });

/**
 * The short name of the customer on show. Handlers read it when they are pressed and not when they
 * are made, so a button that was not redrawn still acts on the present choice.
 */
let selected = 'ada';
let toastTimer;
/**
 * For each section, the JSON of the data it was last drawn from.
 */
const drawn = new Map();
const receivedPushes = new BroadcastChannel('kiv.push.received');
const openedPushes = new BroadcastChannel('kiv.push.opened');

const byId = (id) => document.getElementById(id);

/** Children are nodes or plain texts, so nothing that the bank sends is ever read as markup. */
function element(tag, properties, ...children) {
  // These are DOM properties, not attributes, hence className and ariaPressed; an onclick function
  // can be given the same way.
  const node = Object.assign(document.createElement(tag), properties);
  // Dropping falsy children lets callers write a condition in place, such as code && button(…).
  node.append(...children.filter(Boolean));
  return node;
}

const small = (text) => element('small', {}, text);
const option = (value, label = value) => element('option', { value }, label);
const button = (properties, ...children) => element('button', { type: 'button', ...properties }, ...children);
const row = (text, detail, control) => element('li', {}, element('div', {}, text, small(detail)), control);

/**
 * act and call can be handed over before their lines because function declarations are hoisted.
 * The constants byId, button and small have to be defined above.
 */
const drawChats = createChatDesk(byId('chats'), { element, button, small, act, call });

/**
 * Without a body this is a GET, with one a POST, and even an empty object counts as a body. A
 * refusal is thrown with the bank's own words as its message, which act then shows.
 */
async function call(path, body) {
  const response = await fetch(`/practice/api/${path}`, body && { method: 'POST', body: JSON.stringify(body) });
  if (!response.ok) throw new Error(await response.text());
  return response.json();
}

/**
 * Runs the work, tells how it went and brings the page up to date. It does not reject when the
 * work fails, so handlers need no catch of their own.
 */
async function act(work, successText) {
  // Starting from a resolved promise turns an error thrown at once, such as JSON.parse on a
  // half-written payload, into a failure like any that comes later.
  const failure = await Promise.resolve()
    .then(work)
    .then(
      () => null,
      (error) => error.message,
    );
  const toast = byId('toast');
  toast.textContent = failure ?? successText;
  toast.classList.toggle('failed', failure !== null);
  // Otherwise the timer of an earlier toast would clear this one before its time.
  clearTimeout(toastTimer);
  toastTimer = setTimeout(() => toast.replaceChildren(), TOAST_MS);
  await refresh();
}

/**
 * Makes a click handler for a command whose body is known beforehand. Nothing is sent until the
 * click.
 */
const action = (path, body, successText) => () => act(() => call(path, body), successText);

/** Leaves alone what has not changed, so that polling takes away no focus and no half-typed text. */
function whenChanged(key, data, work) {
  // Compares by content, since each poll brings new objects even when nothing has happened. The
  // data must therefore include whatever the drawing depends on.
  const text = JSON.stringify(data);
  if (drawn.get(key) === text) return;
  drawn.set(key, text);
  work(data);
}

/**
 * Redraws a section and keeps the keyboard's place in it. The focused button is remembered by its
 * position: if it was the third, the third of the new ones gets the focus. If none was focused the
 * index is -1, which finds no button.
 */
function draw(id, data, toNodes) {
  whenChanged(id, data, () => {
    const controls = () => [...byId(id).querySelectorAll('button')];
    const focused = controls().indexOf(document.activeElement);
    byId(id).replaceChildren(...toNodes(data));
    // The buttons are looked up again here, because the earlier ones have just been replaced.
    controls()[focused]?.focus();
  });
}

/**
 * The selected name comes in with the data, though it is read from the variable, so that choosing
 * another customer counts as a change and moves the pressed state.
 */
function customerChoices([customers]) {
  return customers.map(({ shortName, name, chineseName, idCardNumber }) => {
    function onclick() {
      selected = shortName;
      refresh();
    }
    const properties = { className: 'choice', ariaPressed: String(shortName === selected), onclick };
    return button(properties, `${name} ${chineseName ?? ''}`, small(idCardNumber));
  });
}

/**
 * Binds a phone at the bank, then writes it into this browser's storage, and only then opens the
 * app, which would otherwise start without the binding. The window's name makes a second call
 * reuse the same tab.
 */
async function become(customer) {
  await installPhone(await call('phones', { customer, biometrics: true }), { pushes: true });
  window.open('/', 'kiv-app');
}

/**
 * A null passcode means that the customer has chosen another than the cast's, so the page can only
 * say whose it is.
 */
function customerDetails([customer, passcode, total]) {
  const facts = {
    'Identity number': customer.idCardNumber,
    Passcode: passcode ?? 'The customer’s own',
    Phone: customer.phoneNumber ?? 'None',
    'E-mail': customer.email,
    'Total balance': `HKD ${money.format(total)}`,
    App: customer.subscriptions > 0 ? 'Logged in' : 'Not logged in',
  };
  const fact = ([name, value]) => element('div', {}, element('dt', {}, name), element('dd', {}, value));
  const howTo = `Or link the phone as a customer does: in the app, say that you are already a customer and enter the identity number and the passcode. The SMS code arrives in the inbox. The developer login takes the name “${customer.shortName}”.`;
  const { firstName } = customer;
  const onclick = () => act(() => become(customer.shortName), `This browser is now ${firstName}’s phone.`);
  return [
    element('p', {}, customer.story),
    element('dl', {}, ...Object.entries(facts).map(fact)),
    button({ onclick }, `Become ${firstName}`),
    element('p', { className: 'hint' }, howTo),
  ];
}

/**
 * Also turns flags over, under names such as "flag:x".
 */
const applyScenario = (name, successText) => () =>
  act(() => call('scenarios', { customer: selected, name }), successText);

function scenarioGroups(scenarios) {
  const choice = ({ name, description }) =>
    button({ className: 'choice', onclick: applyScenario(name, `Done: ${name}`) }, name, small(description));
  // Groups come in the order in which their first scenario appears, and scenarios keep their order
  // within a group.
  return [...Map.groupBy(scenarios, ({ group }) => group)].flatMap(([group, members]) => [
    element('h3', {}, group),
    element('div', { className: 'choices' }, ...members.map(choice)),
  ]);
}

function flagGroups(groups) {
  function chip([name, isOn]) {
    // The toast tells the state after the click, so it says "off" for a flag that is on now.
    const onclick = applyScenario(`flag:${name}`, `${name} is ${isOn ? 'off' : 'on'}.`);
    return button({ className: 'quiet', ariaPressed: String(isOn), onclick }, name);
  }
  return Object.entries(groups).flatMap(([title, flags]) => [
    element('h3', {}, title),
    element('div', { className: 'chips' }, ...Object.entries(flags).map(chip)),
  ]);
}

/** The app, open in another tab of this browser, takes it as a push that the customer has pressed. */
function openPushButton(data) {
  function press() {
    // An app that is still starting hears nothing, and finds it here.
    localStorage.setItem('kiv.push.pressed', JSON.stringify(data));
    openedPushes.postMessage(data);
  }
  const onclick = () => act(press, 'Pressed. Go back to the app.');
  return button({ className: 'quiet', onclick }, 'Open in the app');
}

/** The app gets it as an Android phone would, and shows it as one of the browser's notifications. */
function deliverPushButton(text, data) {
  // The data travels as JSON text inside the message, so the receiver has to parse it separately.
  const message = {
    'pinpoint.notification.title': 'Kiv',
    'pinpoint.notification.body': text,
    'pinpoint.jsonBody': JSON.stringify(data),
  };
  const onclick = () => act(() => receivedPushes.postMessage(message), 'Delivered.');
  return button({ className: 'quiet', onclick }, 'Deliver');
}

/**
 * A push gets two buttons, to deliver it or to open it. Any other message gets a button that
 * copies its code, or none if it has no code.
 */
function inboxRows(messages) {
  if (messages.length === 0)
    return [row('Nothing yet', 'One-time codes, letters and pushes appear here as they are sent.')];
  return messages.map(({ channel, to, text, code, data, sentAt }) => {
    const onclick = () => act(() => navigator.clipboard.writeText(code), 'Copied.');
    const receiver = channel === 'push' ? '' : ` to ${to}`;
    return row(
      text,
      `${CHANNELS[channel]}${receiver} · ${time.format(new Date(sentAt))}`,
      channel === 'push'
        ? element('span', {}, deliverPushButton(text, data), openPushButton(data))
        : code && button({ className: 'quiet code', title: 'Copy', onclick }, code),
    );
  });
}

/**
 * The buttons follow the call's stage. A waiting call offers "Answer" and "Refuse"; once answered,
 * "Give the code" and "Refuse"; once a code is out, "Give a new code" and "Hang up". An identity
 * check involves no code, so it offers "Answer" and "Hang up", then "Hang up" alone.
 */
function callRow({ id, status, code, name, purpose, note, identity, phoneNumber, email, language, isMuted }) {
  const step = (path, label, successText, className = '') =>
    button({ className, onclick: action(`desk/${path}`, { id }, successText) }, label);
  const hasCode = purpose !== 'identityCheck';
  // An applicant may have no identity yet, and is then described by phone number and e-mail
  // address. Absent facts are filtered out before joining, so they leave no stray separators.
  const person = identity
    ? [identity.idCardNumber, `born ${identity.dateOfBirth}`]
    : ['an applicant who has shown no identity document yet', phoneNumber, email];
  const facts = [note, ...person, language, isMuted && 'muted', code && `code ${code}`];
  const controls = element(
    'div',
    { className: 'chips' },
    status === 'waiting'
      ? step('answer', 'Answer', 'Connected.')
      : hasCode && step('code', code ? 'Give a new code' : 'Give the code', 'The caller has the code.'),
    step('end', code || !hasCode ? 'Hang up' : 'Refuse', 'The call has ended.', 'quiet'),
  );
  return row(`${name} wants to ${PURPOSES[purpose]}`, facts.filter(Boolean).join(' · '), controls);
}

const callRows = (calls) =>
  calls.length > 0 ? calls.map(callRow) : [row('Nobody is calling', 'Video calls from the app wait here for you.')];

function voiceCallRow({ id, status, name, queue, topic, language, isMuted }) {
  const isWaiting = status === 'waiting';
  // The queue is named only where it differs from the topic, which spares the row a repetition.
  const facts = [topic ?? 'no topic', queue !== topic && queue, language, isMuted && 'muted'];
  const controls = element(
    'div',
    { className: 'chips' },
    isWaiting && button({ onclick: action('desk/voice/answer', { id }, 'Connected.') }, 'Take the call'),
    button({ className: 'quiet', onclick: action('desk/voice/end', { id }, 'The call has ended.') }, 'Hang up'),
  );
  return row(`${name} is ${isWaiting ? 'calling' : 'on the line'}`, facts.filter(Boolean).join(' · '), controls);
}

const voiceCallRows = (calls) =>
  calls.length > 0 ? calls.map(voiceCallRow) : [row('The line is free', 'Customers call from the help centre.')];

const eventRows = (events) =>
  events.map(({ payloadType, sentAt, receivers }) =>
    row(payloadType, `${time.format(new Date(sentAt))} · ${receivers > 0 ? 'delivered' : 'no app was listening'}`),
  );

const faultRows = (faults) =>
  faults.map(({ id, kind, operation, customer, times }) =>
    row(
      `${kind}: ${operation}`,
      `${customer ?? 'Everybody'} · ${times} more`,
      button({ className: 'quiet', onclick: action('faults/remove', { id }, 'Switched off.') }, 'Switch off'),
    ),
  );

/**
 * Shows the labels marked with the chosen kind and hides those of other kinds; labels without a
 * mark are left alone. Hiding does not disable a field, so its value is still submitted.
 */
function showFaultFields() {
  const form = byId('fault-form');
  for (const label of form.querySelectorAll('[data-kind]')) label.hidden = label.dataset.kind !== form.kind.value;
}

/**
 * Fills the lists that the bank decides. Replacing the options can change which fault kind is
 * selected, and does so without a change event, so the fields are matched to it by hand at the
 * end.
 */
function fillChoices([faultKinds, eventNames, landingThemes]) {
  const faults = Object.entries(faultKinds).map(([kind, effect]) => option(kind, `${kind}: ${effect}`));
  byId('fault-form').kind.replaceChildren(...faults);
  byId('event-form').payloadType.replaceChildren(...eventNames.map((name) => option(name)));
  byId('release-form').landingTheme.replaceChildren(option('', 'None'), ...landingThemes.map((theme) => option(theme)));
  showFaultFields();
}

/**
 * Fields are matched to the release by their name attribute, so a new field in the form needs the
 * same name there. Null becomes an empty text, which for the landing theme selects "None".
 */
function fillRelease(release) {
  for (const field of byId('release-form').querySelectorAll('[name]')) {
    field[field.type === 'checkbox' ? 'checked' : 'value'] = release[field.name] ?? '';
  }
}

/**
 * Spreads one round of answers over the page. The three parameters stand in the order of the
 * requests in refresh.
 */
function show(bank, balances, passcode) {
  const customer = bank.customers.find(({ shortName }) => shortName === selected);
  for (const node of document.querySelectorAll('.first-name')) node.textContent = customer.firstName;
  byId('now').textContent = dayAndTime.format(new Date(bank.now));

  draw('customers', [bank.customers, selected], customerChoices);
  draw('customer', [customer, passcode, balances.totalInHkd], customerDetails);
  draw('scenarios', bank.scenarios, scenarioGroups);
  // The keys of this object become the headings above the two sets of flags.
  draw(
    'flags',
    { 'Of this customer, from the next login': customer.flags, 'Of everybody': bank.globalFlags },
    flagGroups,
  );
  draw('inbox', bank.inbox, inboxRows);
  draw(
    'events',
    bank.events.filter(({ customerId }) => customerId === customer.id),
    eventRows,
  );
  draw('calls', bank.desk.calls, callRows);
  // The box is set only when the bank's value changes, so a poll does not undo a click that is
  // still on its way.
  whenChanged('hours', bank.desk.isServiceHour, (checked) => Object.assign(byId('service-hours'), { checked }));
  draw('voice-calls', bank.desk.voice.calls, voiceCallRows);
  whenChanged('agent', bank.desk.voice.isAutomatic, (checked) => Object.assign(byId('automatic-agent'), { checked }));
  draw('faults', bank.faults, faultRows);
  whenChanged('chats', bank.chatDesk, drawChats);
  whenChanged('choices', [bank.faultKinds, bank.eventNames, bank.landingThemes], fillChoices);
  // Likewise, edits to the release form survive polling until the bank's release itself changes.
  whenChanged('release', bank.release, fillRelease);
}

async function refresh() {
  // Remembers whose answers these are. If another customer is chosen while they are on their way
  // they are thrown away, or the page would show one customer's balances under another's name.
  const askedFor = selected;
  const ofCustomer = (path) => call(`${path}?customer=${selected}`);
  // The three answers are shown together or not at all. If one request fails the result is null:
  // the offline notice appears, and the sections keep what they last showed.
  const answers = await Promise.all([call('overview'), ofCustomer('balances'), ofCustomer('passcode')]).catch(
    () => null,
  );
  byId('offline').hidden = answers !== null;
  if (answers && askedFor === selected) show(...answers);
}

/**
 * Sends a form as a command without leaving the page. toBody gets the fields as an object of texts
 * and runs inside act, so an error in it ends up in the toast.
 */
function onSubmit(id, path, toBody, successText) {
  byId(id).addEventListener('submit', (event) => {
    event.preventDefault();
    act(() => call(path, toBody(Object.fromEntries(new FormData(event.target)))), successText);
  });
}

onSubmit(
  'event-form',
  'events',
  ({ payloadType, payload }) => ({ customer: selected, payloadType, payload: JSON.parse(payload || '{}') }),
  'Event sent.',
);
onSubmit(
  'push-form',
  'pushes',
  (fields) => ({ ...fields, customer: selected, data: JSON.parse(fields.data || '{}') }),
  'Push sent.',
);
onSubmit('spend-form', 'cards/spend', (fields) => ({ ...fields, customer: selected }), 'The card was presented.');
onSubmit(
  'fault-form',
  'faults',
  ({ times, ms, isOwn, ...fields }) => ({
    ...fields,
    times: Number(times),
    ms: Number(ms),
    customer: isOwn && selected,
  }),
  'Fault switched on.',
);
onSubmit(
  'release-form',
  'release',
  (fields) => ({
    ...fields,
    landingTheme: fields.landingTheme || null,
    showMaintenanceScreen: 'showMaintenanceScreen' in fields,
    canContinueToApp: 'canContinueToApp' in fields,
  }),
  'Published. The app sees it at its next start.',
);

byId('fault-form').kind.addEventListener('change', showFaultFields);
byId('drop-sockets').addEventListener('click', action('sockets/drop', {}, 'Connections broken.'));
byId('service-hours').addEventListener('change', ({ target: { checked } }) =>
  act(() => call('desk/hours', { isOpen: checked }), checked ? 'The desk is open.' : 'The desk is closed.'),
);
byId('video-case').addEventListener('click', () =>
  act(() => call('desk/case', { customer: selected }), 'The invitation is in the inbox. It holds for 15 minutes.'),
);
byId('automatic-agent').addEventListener('change', ({ target: { checked } }) =>
  act(() => call('desk/voice/agent', { isAutomatic: checked }), checked ? 'The agent answers.' : 'Calls wait for you.'),
);
onSubmit('say-form', 'desk/voice/say', ({ text }) => ({ text }), 'Said.');
byId('reset').addEventListener('click', () => {
  if (confirm('Forget everything that has happened in this bank?')) act(() => call('reset', {}), 'The bank is as new.');
});
// The button "+ 6 minutes" posts { minutes: 6 } and then says "6 minutes later."
byId('clock').append(
  ...Object.entries(CLOCK_STEPS).map(([label, step]) =>
    button({ className: 'quiet', onclick: action('clock', step, `${label} later.`) }, `+ ${label}`),
  ),
);

// The app's stand-ins read what is "on the phone" from this browser's storage, which this page shares.
function bindPhoneSwitch(id, key, value) {
  const box = byId(id);
  box.checked = localStorage.getItem(key) !== null;
  box.addEventListener('change', () => (box.checked ? localStorage.setItem(key, value) : localStorage.removeItem(key)));
}

const MALICIOUS_APP = { appName: 'Super Discount Helper', packageName: 'com.example.discount' };
bindPhoneSwitch('malicious-app', 'kiv.phone.sideLoadedApps', JSON.stringify([MALICIOUS_APP]));
bindPhoneSwitch('screen-recorded', 'kiv.phone.isScreenRecorded', 'true');

// Draws the page at once; the interval's first turn comes only after a full second.
refresh();
// A hidden tab asks the bank nothing. The timer runs on, so the page catches up soon after it is
// seen again.
setInterval(() => document.hidden || refresh(), POLL_INTERVAL_MS);
