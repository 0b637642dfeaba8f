import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';

const shadow = (y: number, blur: number, opacity: number) => ({
  boxShadow: `0px ${y}px ${blur}px ${colorOfOpacity(Colors.Primary.black, opacity)}`,
});

export const Shadows = StyleSheet.create({
  moduleShadow: shadow(2, 12, 0.05),
  moduleBackgroundShadow: shadow(8, 28, 0.1),
  navbarShadow: shadow(2, 10, 0.07),
  cardStackShadow: shadow(-4, 16, 0.14),
});
