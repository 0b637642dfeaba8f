import { useTypedSelector } from '#/core/state/hooks';

/** For whatever must wait until nothing else opens over the home screen by itself. */
export function useLaunchPrompts() {
  const isPromptUp = useTypedSelector((state) => state.launchPrompts.isPromptUp);
  const isDeciding = useTypedSelector((state) => state.launchPrompts.isDeciding);
  return { isPromptUp, isDeciding };
}
