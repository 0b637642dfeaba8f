import type { RouteName } from '#/core/navigation/routes';

export type LaunchPrompt = {
  /** It is put up once in a login. A matter that comes up again has another key. */
  readonly key: string;
  readonly isLoading: boolean;
  readonly isDue: boolean;
  /** Its screen. A customer who has come there another way is not sent again. */
  readonly route: RouteName;
  open(): void;
};

/**
 * The first that is due. One that is still being worked out holds back those after it, so that the order never
 * depends on which answer comes first.
 */
export function chooseLaunchPrompt(prompts: readonly LaunchPrompt[], shown: readonly string[]) {
  const first = prompts.find(({ key, isLoading, isDue }) => (isLoading || isDue) && !shown.includes(key));
  return first?.isLoading ? { isDeciding: true } : { isDeciding: false, prompt: first };
}
