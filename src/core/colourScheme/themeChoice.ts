import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import type { Theme } from './Theme';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    THEME_CHOICE: true;
  }
}

/** Kept apart from the theme in force, which "system" resolves to anew at every return to the app. */
export type ThemeChoice = Theme | 'system';

export const readThemeChoice = () => getItem<ThemeChoice>(AsyncStorageKeys.THEME_CHOICE).catch(() => null);
export const storeThemeChoice = (choice: ThemeChoice) => setItem(AsyncStorageKeys.THEME_CHOICE, choice);
