import { isValidElement, type ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import { IS_IOS } from '#/platform/device/operatingSystem';

export const CALL_BAR_HEIGHT = IS_IOS ? 20 : 30;

export const useCallBarHeight = () => Theme.useStatusBarHeight() + CALL_BAR_HEIGHT;

type Props = { descriptionComponent: ReactNode; onPress: () => void; backgroundColor?: string };

export function TouchableCallBar({ descriptionComponent, onPress, backgroundColor = Colors.State.connecting }: Props) {
  const height = useCallBarHeight();

  return (
    <Pressable role="button" onPress={onPress} style={[styles.bar, { height, backgroundColor }]}>
      <TouchTarget />
      {isValidElement(descriptionComponent) ? (
        descriptionComponent
      ) : (
        <Text type="BodyLightBlack" textAlign="center" mb="XS">
          {descriptionComponent}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ bar: { alignSelf: 'stretch', justifyContent: 'flex-end' } });
