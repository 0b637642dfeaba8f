/*
 * Subscribes a component to StyleRegistry, so a switch of theme renders it again.
 */
import { useSyncExternalStore } from 'react';
import { StyleRegistry } from './StyleRegistry';
import type { StyleTheme } from './themes';

export function useStyleTheme(): StyleTheme {
  return useSyncExternalStore(StyleRegistry.subscribe, StyleRegistry.getTheme);
}
