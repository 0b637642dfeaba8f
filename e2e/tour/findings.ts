import type { OutboxEntry } from '../../src/platform/standIns/OutboxEntry.ts';

// What the tour objects to on every platform.

interface RouteState {
  index?: number;
  routes: { name: string; state?: RouteState }[];
}

export const PRESSED_ROLES = ['button', 'radio', 'tab', 'link', 'checkbox', 'switch', 'menuitem', 'option'] as const;

/** The test ids of the pages that stand in for a screen. */
export const FAILURE_PAGES = ['ScreenFailed', 'FullscreenError'];

/** The names of the shown screen and of the stacks around it. */
export function shownRoutes(state?: RouteState): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...shownRoutes(route.state)] : [];
}

/** A screen's boundary swallows an error, and tells only the log. */
export const loggedProblems = (entries: readonly OutboxEntry[]) =>
  entries
    .filter(({ service, action }) => service === 'remoteLog' && (action === 'error' || action === 'warn'))
    .map(({ action, data }) => ({ action, text: JSON.stringify(data) }))
    .filter(({ action, text }) => action === 'error' || text.includes('Missing translation'))
    .map(({ text }) => `In the log: ${text.slice(0, 600)}`);

const RAW_KEY = /(?<![\w@./-])[a-z][\w-]*(\.[a-z][\w-]*){2,}(?![\w@/-])/i;
const ADDRESS = /\.(com|hk|net|org|example|pdf|png|jpg)$/i;
const LEFT_OVER = /\{\w+\}|\bundefined\b|\bNaN\b|\[object Object\]|Invalid Date/;

/** A day, or an amount without its separators, as it travels and not as it is written. Developers’ pages show instants. */
const RAW_FIGURE =
  /(?<![\w/-])\d{4}-\d\d-\d\d(?![\w-]| \d\d:)|(?<![\d.,])\d{4,}(\.\d+)? ?(HKD|USD|港元)|(HKD|USD) ?\d{4,}/;
const LONGEST_TEXT = 300;
const HALF_WIDTH = /\p{Script=Han}[,;!?]\p{Script=Han}/u;

export const unfinishedTexts = (texts: string[]) =>
  [...new Set(texts)].flatMap((text) => {
    const [key] = text.match(RAW_KEY) ?? [];
    if (key && key.length > 8 && !ADDRESS.test(key)) return `A raw key shows: ${key}`;
    // A printed page writes its days alike for both languages.
    const flaws = text.length > LONGEST_TEXT ? [LEFT_OVER] : [LEFT_OVER, RAW_FIGURE, HALF_WIDTH];
    const isUnfinished = flaws.some((flaw) => flaw.test(text));
    return isUnfinished ? `An unfinished text shows: ${text}` : [];
  });
