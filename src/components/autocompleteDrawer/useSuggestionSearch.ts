/*
 * One state object carries the text, its options and the wait. Typing stores the trimmed text at
 * once and starts the timer anew; the answer or the failure then ends the wait through `settle`.
 */
import { useEffect, useRef, useState } from 'react';
import { DEBOUNCE_TIME } from '#/components/hooks/DEBOUNCE_TIME';
import { ErrorService } from '#/core/errors/ErrorService';

/** A shorter text is not searched for. */
export const MIN_AUTOCOMPLETE_INPUT_LENGTH = 2;

type State<Option> = { text: string; options: readonly Option[]; isLoading: boolean; errorCode?: string };

/** Asks the bank for suggestions once the typing pauses. The answer to an older text is dropped. */
export function useSuggestionSearch<Option>(fetchOptions: (text: string) => Promise<readonly Option[]>) {
  const [state, setState] = useState<State<Option>>({ text: '', options: [], isLoading: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onSearchInputChange = (typed: string) => {
    const text = typed.trim();
    clearTimeout(timer.current);
    // Emptying `text` matters too: an answer still under way no longer matches it and is dropped.
    if (text.length < MIN_AUTOCOMPLETE_INPUT_LENGTH) {
      setState({ text: '', options: [], isLoading: false });
      return;
    }

    // Compares inside the updater, where `current` is the newest state and not that of the render
    // in which the request began.
    const settle = (outcome: Partial<State<Option>>) =>
      setState((current) => (current.text === text ? { ...current, ...outcome, isLoading: false } : current));
    // Keeps the old options until the answer comes, and leaves out `errorCode`, which clears an
    // earlier failure.
    setState(({ options }) => ({ text, options, isLoading: true }));
    timer.current = setTimeout(() => {
      fetchOptions(text).then(
        (options) => settle({ options }),
        (error) => settle({ options: [], errorCode: ErrorService.getErrorCode(error) }),
      );
    }, DEBOUNCE_TIME);
  };

  return { ...state, onSearchInputChange };
}
