import type { Page } from '@playwright/test';

interface State {
  index?: number;
  routes: { name: string; state?: State }[];
}

interface Navigation {
  navigate(route: string, params?: object): void;
  getRootState(): State;
  resetRoot(state: State): void;
}

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps?: { ref?: { current?: Navigation } };
  stateNode?: { current: Fiber };
}

/** The app offers no handle on its navigation, so this looks for it in React's tree, as a debugger would. */
export const findNavigation = (page: Page) =>
  page.waitForFunction(() => {
    const [, root] =
      Object.entries(document.getElementById('root') ?? {}).find(([key]) => /^__reactCont/.test(key)) ?? [];
    const waiting: (Fiber | null | undefined)[] = [(root as Fiber | undefined)?.stateNode?.current];
    while (waiting.length > 0) {
      const fiber = waiting.pop();
      const held = fiber?.memoizedProps?.ref?.current;
      if (held && 'resetRoot' in held) return held;
      if (fiber) waiting.push(fiber.sibling, fiber.child);
    }
    return undefined;
  });

export async function openRoute(page: Page, route: string, params?: object) {
  const navigation = await findNavigation(page);
  await navigation.evaluate((found, to) => found?.navigate(to.route, to.params), { route, params });
}
