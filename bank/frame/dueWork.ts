import type { Bank } from './bank.ts';
import type { Domain, DueWork } from './domain.ts';

/**
 * The due work of all domains. What fails is logged, and set aside until the next start or reset if it would still be
 * due, since it would keep everything behind it from running.
 */
export function createDueWorkList(domains: readonly Domain[]) {
  const setAside = new Set<string>();

  const report = (name: string, error: unknown) => console.error(`[bank] The due work of ${name} failed.`, error);

  function allWorkOf(bank: Bank, domain: Domain): DueWork[] {
    try {
      return setAside.has(domain.name) ? [] : [...(domain.dueWork?.(bank) ?? [])];
    } catch (error) {
      setAside.add(domain.name);
      report(domain.name, error);
      return [];
    }
  }

  function workOf(bank: Bank, domain: Domain): DueWork[] {
    const limit = bank.clock.now().toISOString();
    const counts = new Map<string, number>();

    // Work has no id. Its place among that of the same instant serves as one: what has failed stays at the front.
    return allWorkOf(bank, domain).flatMap(({ at, run }) => {
      if (at > limit) return [];
      counts.set(at, (counts.get(at) ?? 0) + 1);
      const name = `${domain.name} at ${at}, no. ${counts.get(at)},`;

      function runGuarded() {
        try {
          run();
        } catch (error) {
          report(name, error);
          // What took itself off the list before it failed leaves its place to work that nobody has tried yet.
          const left = allWorkOf(bank, domain).filter((work) => work.at === at).length;
          if (left >= (counts.get(at) ?? 0)) setAside.add(name);
        }
      }
      return setAside.has(name) ? [] : { at, run: runGuarded };
    });
  }

  return {
    list: (bank: Bank) => domains.flatMap((domain) => workOf(bank, domain)),
    clear: () => setAside.clear(),
  };
}
