/*
 * Gives the platform's switch the app's colours; the caller's props come last and can replace
 * them.
 */
import { Switch as PlatformSwitch, type SwitchProps } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

export function Switch(props: SwitchProps) {
  return (
    <PlatformSwitch
      trackColor={{ true: Colors.Primary.brand, false: Colors.Supporting.grey200 }}
      ios_backgroundColor={Colors.Supporting.grey200}
      thumbColor={Colors.Primary.white}
      {...props}
    />
  );
}
