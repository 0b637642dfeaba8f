import type { Page } from '@playwright/test';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps?: { client?: unknown; ref?: { current?: unknown } };
  stateNode?: { current: Fiber };
}

/** The app offers no handle on its navigation or its client, so this looks in React's tree, as a debugger would. */
export const findInTree = <Found extends object>(page: Page, method: keyof Found & string) =>
  page.waitForFunction((name) => {
    const [, root] =
      Object.entries(document.getElementById('root') ?? {}).find(([key]) => /^__reactCont/.test(key)) ?? [];
    const waiting: (Fiber | null | undefined)[] = [(root as Fiber | undefined)?.stateNode?.current];
    while (waiting.length > 0) {
      const fiber = waiting.pop();
      const { client, ref } = fiber?.memoizedProps ?? {};
      for (const held of [client, ref?.current]) {
        if (held && typeof held === 'object' && name in held) return held as Found;
      }
      if (fiber) waiting.push(fiber.sibling, fiber.child);
    }
    return undefined;
  }, method as string);
