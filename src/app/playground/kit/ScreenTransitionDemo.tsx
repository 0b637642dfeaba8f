/*
 * A page for comparing navigation transitions by pushing further copies of itself. Each button
 * pushes the same route with another animation, so the stack grows and the back button steps
 * through the copies. A card that can change size, a coloured backdrop and a very tall panel give
 * the transition something to move.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

/**
 * The const assertion keeps each row a label and animation pair instead of an array of mixed
 * values. The animation is also the button's key, so it may appear in one row only.
 */
const TRANSITIONS = [
  ['From the bottom', NavigationAnimation.FromBottom],
  ['From the side', NavigationAnimation.FromSide],
  ['The route’s own: fade', NavigationAnimation.FADE],
] as const;

/** Opens itself again, each time in another way, with a long page and a card that a transition can carry along. */
export function ScreenTransitionDemo() {
  // Belongs to one copy of the page: a newly pushed copy starts with the large card, whatever the
  // size on the page below.
  const [isSmall, setIsSmall] = useState(false);

  return (
    <View style={styles.screen}>
      <View style={styles.topBackground} />
      <TopNavBar isTransparent theme="light" leftComponent={BackButtonProps} centerComponent="Screen transitions" />
      <ScrollView contentContainerStyle={styles.container}>
        <View style={styles.cardArea}>
          <Pressable
            role="button"
            aria-label="Change the card’s size"
            onPress={() => setIsSmall(!isSmall)}
            style={[styles.card, isSmall && styles.smallCard]}
          />
        </View>
        <View style={styles.panel}>
          <View style={styles.block}>
            <Text type="Label1MediumWhite">Open this page again</Text>
          </View>
          {TRANSITIONS.map(([label, navAnimation]) => (
            <Button
              key={navAnimation}
              type="secondary"
              label={label}
              onPress={() => NavigationService.push(Routes.ScreenTransitionDemo, { navAnimation })}
              mb="M"
            />
          ))}
          <View style={styles.filler} />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The backdrop is absolute and drawn first, so it lies behind the rest without taking up room. The
 * card area keeps the large card's height of 198, so the small card (166) leaves 16 above and
 * below it and nothing underneath moves. The panel's negative margin cancels the container's
 * padding and lets it reach the edges, and the block's -24 lifts it so that 56 of its 80 lie
 * inside the panel.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  topBackground: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: 546,
    backgroundColor: Colors.Primary.brand,
  },
  container: { padding: Spacings.M },
  cardArea: { alignItems: 'center', justifyContent: 'center', height: 198, marginBottom: 2 * Spacings.XXL },
  card: { width: 327, maxWidth: '100%', height: 198, borderRadius: 16, backgroundColor: Colors.Primary.black },
  smallCard: { width: 265, height: 166, borderRadius: 13 },
  panel: {
    alignItems: 'center',
    margin: -Spacings.M,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.Primary.white,
  },
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 240,
    height: 80,
    marginTop: -24,
    marginBottom: Spacings.L,
    backgroundColor: Colors.Primary.black,
  },
  filler: { height: 10_000 },
});
