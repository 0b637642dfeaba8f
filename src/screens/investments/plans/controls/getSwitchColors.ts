import type { SwitchProps } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

/** On the toolbar's coloured ground an Android switch needs a knob that stands out from it. */
export const getSwitchColors = (isToolbar: boolean): Pick<SwitchProps, 'trackColor' | 'thumbColor'> => ({
  trackColor: { true: Colors.Primary.brand, false: Colors.Supporting.grey200 },
  thumbColor: IS_ANDROID ? (isToolbar ? Colors.Primary.brand : Colors.Primary.white) : undefined,
});
