import { StyleSheet, View } from 'react-native';
import { BackgroundHeader } from '#/components/featureScreenTemplate/BackgroundHeader';
import {
  FeatureScreenTemplate,
  getFeatureBackgroundHeight,
} from '#/components/featureScreenTemplate/FeatureScreenTemplate';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';

const TRANSITIONS = [
  ['From the bottom', NavigationAnimation.FromBottom],
  ['From the side', NavigationAnimation.FromSide],
  ['The route’s own: fade', NavigationAnimation.FADE],
] as const;

/** Opens itself again, each time in another way. */
export function ScreenTransitionDemo() {
  const { height } = useDimensions();

  return (
    <FeatureScreenTemplate
      featureBackground={
        <BackgroundHeader image={getImage('kivCardBackground')} minHeight={getFeatureBackgroundHeight(height)} />
      }
      topNavBar={
        <AnimatedBackgroundTopNavBar
          theme="light"
          headerBackgroundColor={Colors.Gradients.DarkBlue}
          leftComponent={BackButtonProps}
        />
      }
      upperContent={<Text type="H1BoldWhite">Screen transitions</Text>}
    >
      <View style={styles.buttons}>
        {TRANSITIONS.map(([label, navAnimation]) => (
          <Button
            key={navAnimation}
            type="secondary"
            label={label}
            onPress={() => NavigationService.push(Routes.ScreenTransitionDemo, { navAnimation })}
          />
        ))}
      </View>
    </FeatureScreenTemplate>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacings.M, padding: Spacings.L } });
