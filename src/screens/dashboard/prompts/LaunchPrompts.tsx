/*
 * Decides at each render which launch prompt is next, and opens it when the home screen allows.
 * Opening a prompt stores its key as shown, which lets the chooser move on to the next one, while
 * isOpen holds that one back until the customer returns. The outcome is also written to the store
 * and given to the KivPlus welcome, which waits until no prompt is left.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { chooseLaunchPrompt } from './LaunchPrompt';
import { addShownPrompt, setLaunchPromptState } from './launchPromptsSlice';
import { useIsHomeFree } from './useIsHomeFree';
import { useKivPlusWelcome } from './useKivPlusWelcome';
import { useLaunchPromptList } from './useLaunchPromptList';

/** Puts up what waits for the customer, one after another, each once the home screen is free again. */
export function LaunchPrompts() {
  const dispatch = useTypedDispatch();
  const shown = useTypedSelector((state) => state.launchPrompts.shown);
  const prompts = useLaunchPromptList();
  const { prompt, isDeciding } = chooseLaunchPrompt(prompts, shown);
  const isHomeFree = useIsHomeFree();
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  // True as soon as a prompt is chosen, even before it opens.
  const isPromptUp = isOpen || prompt !== undefined;
  useKivPlusWelcome({ hasOverlay: isPromptUp || isDeciding });

  useEffect(() => {
    dispatch(setLaunchPromptState({ isPromptUp, isDeciding }));
  }, [isPromptUp, isDeciding, dispatch]);

  useEffect(() => {
    // The cleanup does the work: it runs when focus comes back, so isOpen is cleared on the return
    // and not on leaving.
    if (!isFocused) return () => setIsOpen(false);
  }, [isFocused]);

  const putUp = useEffectEvent(() => {
    if (!prompt) return;
    dispatch(addShownPrompt(prompt.key));
    setIsOpen(true);
    prompt.open();
  });
  const isNext = isHomeFree && !isOpen;
  // It depends on the key because the prompt objects are built anew in each render.
  useEffect(() => {
    if (isNext && prompt?.key) putUp();
  }, [isNext, prompt?.key]);

  // Looked up only while another screen has the focus.
  const visitedKey = isFocused
    ? undefined
    : prompts.find(({ isDue, route }) => isDue && route === NavigationService.getCurrentRouteName())?.key;
  useEffect(() => {
    if (visitedKey) dispatch(addShownPrompt(visitedKey));
  }, [visitedKey, dispatch]);

  return null;
}
