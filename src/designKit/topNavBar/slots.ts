/*
 * Provides ready-made back and close buttons, and the check that tells a button description from
 * other slot content.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { IconButton, TopNavBarSlot } from './types';

export const BackButtonProps: IconButton = { icon: 'chevronBack', onPress: () => NavigationService.goBack() };
export const CloseButtonProps: IconButton = { icon: 'close', onPress: () => NavigationService.goBack() };

export function isIconButton(value: TopNavBarSlot): value is IconButton {
  // The first test guards `in`, which throws on `null`, `undefined` and `false`.
  return !!value && 'icon' in value && Boolean(value.icon) && Boolean(value.onPress);
}
