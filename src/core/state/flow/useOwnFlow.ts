import { useRoute } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { type FormSlice, ownForm } from './flowOwners';

/**
 * For a flow whose entries stand in a slice: it starts with an empty one, which `start` may fill, and leaves an empty
 * one behind. When another flow that uses the slice opens above, this one leaves. Steps are drawn while it is true.
 */
export function useOwnFlow(form: FormSlice, reset: () => UnknownAction, start?: () => void): boolean {
  const { key } = useRoute();
  const dispatch = useTypedDispatch();
  const isOwner = useTypedSelector((state) => state.flowOwners[form] === key);
  const [isOpen, setIsOpen] = useState(false);

  const open = useEffectEvent(() => {
    const close = dispatch(ownForm(form, key, reset));
    start?.();
    setIsOpen(true);
    return close;
  });
  useLayoutEffect(() => open(), []);

  useLeaveWhenSuperseded(key, isOpen && !isOwner);
  return isOpen && isOwner;
}

/** For a page that a flow opens above itself, and that reads or fills the same slice: it leaves with the flow. */
export function useLeaveWithFlow(form: FormSlice): void {
  const { key } = useRoute();
  const owner = useTypedSelector((state) => state.flowOwners[form]);
  const [opener] = useState(owner);
  useLeaveWhenSuperseded(key, owner !== opener);
}
