import { StyleSheet } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const BANNER_HEIGHT = 88;

export const bannerStyles = StyleSheet.create({
  frame: { marginTop: Spacings.XS },
  card: {
    height: BANNER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    overflow: 'hidden',
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
});
