import type { Bank } from './bank.ts';
import type { Domain, DueWork } from './domain.ts';

/**
 * The due work of all domains. What fails is logged and set aside until the next start or reset: it would
 * still be due, and would keep everything behind it from running.
 */
export function createDueWorkList(domains: readonly Domain[]) {
  const setAside = new Set<string>();

  function guarded<Result>(name: string, work: () => Result): Result | undefined {
    try {
      return setAside.has(name) ? undefined : work();
    } catch (error) {
      setAside.add(name);
      console.error(`[bank] The due work of ${name} failed and is set aside.`, error);
      return undefined;
    }
  }

  function workOf(bank: Bank, domain: Domain): DueWork[] {
    const limit = bank.clock.now().toISOString();
    const due = guarded(domain.name, () => [...(domain.dueWork?.(bank) ?? [])].filter(({ at }) => at <= limit)) ?? [];

    // Work has no id. Its place among that of the same instant serves as one: what has failed stays at the front.
    const places = new Map<string, number>();
    return due.flatMap((work) => {
      places.set(work.at, (places.get(work.at) ?? 0) + 1);
      const name = `${domain.name} at ${work.at}, no. ${places.get(work.at)},`;
      return setAside.has(name) ? [] : { at: work.at, run: () => guarded(name, work.run) };
    });
  }

  return {
    list: (bank: Bank) => domains.flatMap((domain) => workOf(bank, domain)),
    clear: () => setAside.clear(),
  };
}
