export const iconContainerSizes = { XSM: 32, SM: 40, MD: 56, LG: 80 } as const;

export type IconSizeClass = keyof typeof iconContainerSizes;

export const iconSizes: Record<IconSizeClass, number> = { XSM: 18, SM: 24, MD: 34, LG: 48 };

/** Product logos also come in two smaller classes. */
export const logoContainerSizes = { XXXSM: 20, XXSM: 24, ...iconContainerSizes } as const;

export const RIGHT_BOTTOM_FLAG_SIZE: Record<IconSizeClass, number> = { XSM: 16, SM: 24, MD: 32, LG: 40 };

/** How much of the flag badge lies over the circle; the rest reaches past its edge. */
export const RIGHT_BOTTOM_FLAG_OVERFLOW: Record<IconSizeClass, number> = { XSM: 12, SM: 18, MD: 24, LG: 30 };

/** The step from one stacked circle to the next. */
export const iconSpacingSizeMap = { SM: 8, LG: 16 } as const;

const MAX_STACKED_ICONS = 2;

function isIconSizeClass(name: string): name is IconSizeClass {
  return Object.hasOwn(iconContainerSizes, name);
}

export function getCircularIconSizes(name: string): { circleSize: number; iconSize: number } {
  const sizeClass = isIconSizeClass(name) ? name : 'MD';
  return { circleSize: iconContainerSizes[sizeClass], iconSize: iconSizes[sizeClass] };
}

export function getStackedIconsLayout(containerClass: keyof typeof iconSpacingSizeMap, iconCount: number) {
  const count = Math.min(iconCount, MAX_STACKED_ICONS);
  const iconClass: IconSizeClass = containerClass === 'SM' && count > 1 ? 'XSM' : containerClass;
  const diameter = iconContainerSizes[iconClass];
  const step = iconSpacingSizeMap[containerClass];
  return {
    iconClass,
    width: diameter + Math.max(count - 1, 0) * step,
    height: diameter,
    circles: Array.from({ length: count }, (_, index) => ({ left: index * step, zIndex: count - index })),
  };
}
