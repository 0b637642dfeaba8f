export const APP_ICON_NAMES = ['Default', 'Ink', 'White', 'Purple', 'Pink'] as const;
export type AppIconName = (typeof APP_ICON_NAMES)[number];

export const APP_ICON_PICTURES: Record<AppIconName, number> = {
  Default: require('#/assets/appIcons/Default.png'),
  Ink: require('#/assets/appIcons/Ink.png'),
  White: require('#/assets/appIcons/White.png'),
  Purple: require('#/assets/appIcons/Purple.png'),
  Pink: require('#/assets/appIcons/Pink.png'),
};
