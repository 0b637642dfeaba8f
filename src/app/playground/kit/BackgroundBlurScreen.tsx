/*
 * Shows a card background that a switch blurs and sharpens, to compare the two states in place.
 * One boolean drives the picture, the caption and the switch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_HEIGHT, getCardWidth } from '#/app/dashboard/wallet/cardGeometry';
import { BackgroundBlur } from '#/components/carousel/BackgroundBlur';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { Switch } from '#/components/toggle/Switch';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function BackgroundBlurScreen() {
  // The card width is worked out from the current window width on each render, while its height is
  // a constant.
  const { width } = useDimensions();
  const [isBlurred, setIsBlurred] = useState(true);
  // Serves as both the visible caption and the accessible name of the switch, so the two change
  // together.
  const label = isBlurred ? 'Enabled Blur' : 'Blur Background';

  return (
    <GroundPage>
      <View style={styles.content}>
        <BackgroundBlur
          image="kivCardBackground"
          width={getCardWidth(width)}
          height={CARD_HEIGHT}
          isBlurred={isBlurred}
        />
        <Text type="BodyLightBlack">{label}</Text>
        <Switch aria-label={label} value={isBlurred} onValueChange={setIsBlurred} />
      </View>
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.M },
});
