import { type Clock, createClock } from './clock.ts';
import type { BankState, Domain, Session } from './domain.ts';
import { createDueWorkList } from './dueWork.ts';
import { type BankEvent, createEvent, createEventHub, type EventHub, type EventPayloads } from './events.ts';
import { createFaults, type Faults } from './faults.ts';
import { type Files, openFiles } from './files.ts';
import { createSaving } from './saving.ts';
import { openStateFile } from './stateFile.ts';

/** One running bank, as every domain sees it. */
export interface Bank {
  readonly state: BankState;
  readonly domains: readonly Domain[];
  readonly clock: Clock;
  readonly faults: Faults;
  readonly events: EventHub;
  readonly files: Files;
  /** Whether exchange rates move by themselves from the start. */
  readonly hasMovingRates: boolean;
  /** Sends an event to the customer's open subscriptions, after the answer that is under way. */
  publish<Name extends keyof EventPayloads>(
    customerId: string,
    name: Name,
    payload: EventPayloads[Name],
    delayMs?: number,
  ): void;
  authenticate(accessToken: string): Session | null;
  /** Prints a line for the person who runs the bank; a bank without a state file keeps quiet. */
  announce(line: string): void;
  /** Names an old record of a history (`Domain.histories`) that has changed. */
  changed(record: object): void;
  /** Throws while the disk has no room for an order, so that none begins that could not be kept. */
  reserve(): void;
  /** Every request that may change something and all due work end with this, so domains need not call it. */
  save(): void;
  /** The same, and done when it returns. */
  saveNow(): void;
  reset(): void;
  /** Writes the last changes. */
  close(): void;
}

/** The same bank, but its events go to `collect` instead of the customer. */
export function divertEvents(bank: Bank, collect: (event: BankEvent) => void): Bank {
  return { ...bank, publish: (...event) => collect(createEvent(...event)) };
}

export function createBank(domains: readonly Domain[], stateFile?: string, hasMovingRates = false): Bank {
  const announce = (line: string) => stateFile && console.log(`[bank] ${line}`);
  const file = stateFile ? openStateFile(stateFile, announce) : null;
  // The seeds below supply every other part.
  const blankState = () => ({ clockOffsetMs: 0, inbox: [], answers: {} }) as Partial<BankState> as BankState;
  const stored = file?.read();
  const state = stored ?? blankState();

  /** Since the last write. Before the first one, and after a reset, anything may have changed. */
  let changed: Set<object> | undefined;
  function write(isOrder: boolean) {
    const histories = domains.flatMap((domain) => domain.histories?.(state) ?? []);
    file?.write(state, isOrder && changed ? { histories, changed } : undefined);
    changed = new Set();
  }
  const saving = file && createSaving(write);

  const files = openFiles(stateFile && `${stateFile}.files`);
  const dueWork = createDueWorkList(domains);
  const clock = createClock(state, () => dueWork.list(bank));
  const events = createEventHub(clock.now);

  const bank: Bank = {
    state,
    domains,
    clock,
    events,
    files,
    hasMovingRates,
    faults: createFaults(),
    publish: (...event) => events.send(createEvent(...event)),
    authenticate: (accessToken) =>
      domains.find((domain) => domain.authenticate)?.authenticate?.(bank, accessToken) ?? null,
    announce,
    changed: (record) => void changed?.add(record),
    reserve: () => file?.reserve(state),
    save: () => saving?.soon(),
    saveNow: () => saving?.now(),
    reset() {
      events.clear();
      bank.faults.clear();
      dueWork.clear();
      files.clear();
      changed = undefined;
      // Also the parts that no seed writes, but their first use.
      for (const part of Object.keys(state)) Reflect.deleteProperty(state, part);
      Object.assign(state, blankState());
      seed();
    },
    close() {
      saving?.end();
      file?.close();
    },
  };

  function seed() {
    const quietBank = divertEvents(bank, () => {});
    for (const domain of domains) domain.seed?.(quietBank);
    bank.save();
  }

  if (!stored) {
    files.setAside();
    seed();
  }
  return bank;
}
