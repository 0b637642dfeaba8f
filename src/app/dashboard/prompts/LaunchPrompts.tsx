import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { chooseLaunchPrompt, type PromptHistory } from './LaunchPrompt';
import { addShownPrompt, setHasInterrupted, setLaunchPromptState } from './launchPromptsSlice';
import { useIsHomeFree } from './useIsHomeFree';
import { useLaunchPromptList } from './useLaunchPromptList';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    LAUNCH_PROMPTS_SHOWN_AT: true;
  }
}

/** A choice must hold this long. It spans the moment between an answer and what the store makes of it. */
const SETTLING_TIME = 300;
/** What the bank sends later than this would surprise a customer who has begun to read. */
const LONGEST_FIRST_LOOK = 4000;

/** Puts up what waits for the customer, one after another, each once the home screen is free again. */
export function LaunchPrompts({ isUntouched }: { isUntouched: boolean }) {
  'use no memo'; // Prompts rest by the clock.
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const isHomeFree = useIsHomeFree();
  const [isOpen, setIsOpen] = useState(false);
  const [arrivedAt] = useState(Date.now);
  const isFirstLook = isUntouched && Date.now() - arrivedAt < LONGEST_FIRST_LOOK;

  const prompts = useLaunchPromptList();
  const { shown, hasInterrupted } = useTypedSelector((state) => state.launchPrompts);
  const stored = useAsyncStorageValue<PromptHistory['shownAt']>(AsyncStorageKeys.LAUNCH_PROMPTS_SHOWN_AT);
  const shownAt = stored.value ?? {};
  const choice = chooseLaunchPrompt(prompts, { shown, shownAt, hasInterrupted, isFirstLook }, Date.now());
  const prompt = stored.isLoading ? undefined : choice.prompt;
  const isDeciding = stored.isLoading || choice.isDeciding;
  const isPromptUp = isOpen || prompt !== undefined;

  const isHomeTaken = isPromptUp || !isFocused;
  useEffect(() => {
    const publish = () => dispatch(setLaunchPromptState({ isPromptUp: isHomeTaken, isDeciding }));
    if (isHomeTaken || isDeciding) {
      publish();
      return;
    }
    const timer = setTimeout(publish, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isHomeTaken, isDeciding, dispatch]);

  useEffect(() => {
    if (!isFocused) return () => setIsOpen(false);
  }, [isFocused]);

  const putUp = useEffectEvent(() => {
    if (!prompt) return;
    const { key, canWait, restDays, open } = prompt;
    dispatch(addShownPrompt(key));
    if (canWait) dispatch(setHasInterrupted());
    if (restDays) {
      const now = new Date().toISOString();
      setItem(AsyncStorageKeys.LAUNCH_PROMPTS_SHOWN_AT, { ...shownAt, [key]: now }).then(stored.reload, () => {});
    }
    setIsOpen(true);
    NavigationService.openByItself(open);
  });
  const isNext = isHomeFree && !isOpen;
  useEffect(() => {
    if (!isNext || !prompt?.key) return;
    const timer = setTimeout(() => putUp(), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isNext, prompt?.key]);

  // The customer has come to the matter another way, such as a push message.
  const visitedKey = isFocused
    ? undefined
    : prompts.find(({ isDue, route }) => isDue && route === NavigationService.getCurrentRouteName())?.key;
  useEffect(() => {
    if (visitedKey) dispatch(addShownPrompt(visitedKey));
  }, [visitedKey, dispatch]);

  return null;
}
