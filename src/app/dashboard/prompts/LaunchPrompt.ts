import type { RouteName } from '#/core/navigation/routes';

export type LaunchPrompt = {
  /** It is put up once in a login. A matter that comes up again has another key. */
  readonly key: string;
  readonly isLoading: boolean;
  readonly isDue: boolean;
  /** Its screen. A customer who has come there another way is not sent again. */
  readonly route: RouteName;
  /** It keeps until another login. Of all that do, a login puts up only one. */
  readonly canWait?: boolean;
  /** For a matter that may rest for as many days after it was put up. */
  readonly restDays?: number;
  /** It wants nothing done, so it comes at once or not in this visit. */
  readonly isInvitation?: boolean;
  open(): void;
};

export type PromptHistory = {
  /** The keys of what this login has put up. */
  readonly shown: readonly string[];
  /** When the prompts that may rest were last put up, as ISO instants. */
  readonly shownAt: Readonly<Record<string, string>>;
  /** One that could have waited was among them. */
  readonly hasInterrupted: boolean;
  /** The customer has just come to the home screen, and done nothing there yet. */
  readonly isFirstLook: boolean;
};

const DAY = 24 * 3_600_000;

/**
 * The first that is due. One that is still being worked out holds back those after it, so that the order never
 * depends on which answer comes first.
 */
export function chooseLaunchPrompt(
  prompts: readonly LaunchPrompt[],
  { shown, shownAt, hasInterrupted, isFirstLook }: PromptHistory,
  now: number,
) {
  const isResting = ({ key, restDays = 0 }: LaunchPrompt) =>
    restDays > 0 && now < Date.parse(shownAt[key] ?? '') + restDays * DAY;

  const first = prompts.find(
    (prompt) =>
      (prompt.isLoading || prompt.isDue) &&
      !shown.includes(prompt.key) &&
      !isResting(prompt) &&
      !(hasInterrupted && prompt.canWait) &&
      (isFirstLook || !prompt.isInvitation),
  );
  return first?.isLoading ? { isDeciding: true } : { isDeciding: false, prompt: first };
}
