import { StyleSheet } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const gradientPillStyles = StyleSheet.create({
  gradient: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingHorizontal: Spacings.S,
    paddingVertical: 2,
    borderRadius: Theme.borderRadius.l,
  },
});
