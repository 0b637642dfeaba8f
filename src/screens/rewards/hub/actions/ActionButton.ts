import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { ImageType } from '#/designKit/theme/ImageType';

/** In the order in which the hub shows them. */
export const ActionButtonKey = {
  interest: 'interest',
  cashback: 'cashback',
  promotions: 'promotions',
  rewards: 'rewards',
  zephyr: 'zephyr',
  lumenpoint: 'lumenpoint',
} as const;
export type ActionButtonKey = (typeof ActionButtonKey)[keyof typeof ActionButtonKey];

export interface ActionButton {
  name: ActionButtonKey;
  label: string;
  /** Nothing while it is unknown, and for a button that stands for no amount. */
  rawAmount?: number;
  isLoading: boolean;
  onPress: () => void;
  icon: { type: 'icon'; iconName: KivIconName } | { type: 'image' };
  iconBackground: { type: 'gradient'; gradient: GradientColors } | { type: 'color'; color: string };
}

export const ACTION_IMAGES: Partial<Record<ActionButtonKey, ImageType>> = { rewards: 'rewardDashboard' };

/** The unit of a button's amount. */
export function getActionCurrency(key: ActionButtonKey): string {
  if (key === 'zephyr') return 'ZEPHYR';
  return key === 'lumenpoint' ? 'LUMENPOINT' : 'HKD';
}

export function getTileColors({ iconBackground: ground }: Pick<ActionButton, 'iconBackground'>): GradientColors {
  return ground.type === 'gradient' ? ground.gradient : [ground.color, ground.color];
}
