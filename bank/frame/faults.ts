export const FAULT_KINDS = {
  slow: 'answers late',
  drop: 'does nothing and breaks the connection',
  lost: 'does the work, then breaks the connection',
  expired: 'says that the token has run out',
  code: 'refuses with an error code',
  silent: 'does the work but sends no event',
  empty: 'answers without data',
  nonsense: 'answers with something that is not JSON',
} as const;

type FaultKind = keyof typeof FAULT_KINDS;

export const isFaultKind = (kind: string): kind is FaultKind => Object.hasOwn(FAULT_KINDS, kind);

export interface FaultInput {
  kind: FaultKind;
  /** A GraphQL operation's name, `*` for all of them, or part of an address starting with `/`. */
  operation: string;
  /** A customer's short name. Only GraphQL operations with a token know their customer. */
  customer?: string;
  /** For how many calls; one when left out. */
  times?: number;
  /** The delay of `slow`. */
  ms?: number;
  /** The error code of `code`. */
  code?: string;
}

export interface Fault extends FaultInput {
  readonly id: number;
  times: number;
}

export function createFaults() {
  let faults: Fault[] = [];
  let lastId = 0;

  function take(matches: (fault: Fault) => boolean): Fault | undefined {
    const fault = faults.find(matches);
    if (fault) fault.times -= 1;
    faults = faults.filter(({ times }) => times > 0);
    return fault;
  }

  return {
    list: () => faults,
    add(input: FaultInput): Fault {
      lastId += 1;
      const fault = { ...input, id: lastId, times: input.times ?? 1 };
      faults.push(fault);
      return fault;
    },
    remove(id: number) {
      faults = faults.filter((fault) => fault.id !== id);
    },
    clear() {
      faults = [];
    },
    takeForOperation: (name: string, customerName: string | undefined) =>
      take(
        ({ operation, customer }) =>
          (operation === name || operation === '*') && (!customer || customer === customerName),
      ),
    takeForAddress: (address: string) =>
      take(({ operation }) => operation.startsWith('/') && address.includes(operation)),
  };
}

export type Faults = ReturnType<typeof createFaults>;
