/*
 * Renders gallery specimens of gradient surfaces: pattern cards, bordered and arrowed gradient
 * views, small shapes and icons, and the animated background. One flag is shared across the
 * specimens. It picks the animated card's two-way colour choice, and it is flipped by that card's
 * own button and by both touchable icons further down. The other specimens are drawn from
 * constants in their props. Sample texts are given in English and Chinese and go through the
 * function that useSample returns.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyIcon } from '#/components/cornerIcon/CurrencyIcon';
import { IconWithBottomRightIcon } from '#/components/cornerIcon/IconWithBottomRightIcon';
import { IconWithSubIcon } from '#/components/cornerIcon/IconWithSubIcon';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GradientCircle } from '#/components/gradientShapes/GradientCircle';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { GradientLine } from '#/components/gradientShapes/GradientLine';
import { GradientPatternCard } from '#/components/gradientShapes/GradientPatternCard';
import { GradientPatternCardAnimated } from '#/components/gradientShapes/GradientPatternCardAnimated';
import { RadialGradient } from '#/components/gradientShapes/RadialGradient';
import { AnimatedBackground } from '#/designKit/animatedBackground/AnimatedBackground';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients as Palette } from '#/designKit/colors/Gradients';
import { GradientBorderCard } from '#/designKit/gradientView/GradientBorderCard';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { GradientViewArrow } from '#/designKit/gradientView/GradientViewArrow';
import { GRADIENT_TYPES } from '#/designKit/gradientView/gradientNames';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Specimen, useSample } from '../Specimen';

/**
 * The palette is imported as Palette because this component already takes the name Gradients. The
 * swatches are built by mapping over GRADIENT_TYPES, so a name added there gets a swatch here
 * without an edit; the name is also the React key, so the list must not hold duplicates.
 */
export function Gradients() {
  const sample = useSample();
  // False shows the animated card in BrandDebit and true shows it in S3PinkOrange, so the first
  // press moves it from BrandDebit to S3PinkOrange and the second press moves it back. Only the
  // colors prop changes between renders; the card stays mounted, which lets it go from one set to
  // the other.
  const [isSwapped, setIsSwapped] = useState(false);
  // Works from the value of the current render. It lives at this level because handlers in two
  // different specimens use it: pressing the alert or chat icon recolours the card in the first
  // specimen, which may be scrolled out of view.
  const swap = () => setIsSwapped(!isSwapped);

  // The two Stocks circles differ on purpose in how the gradient is named: one takes a dotted path
  // into the palette, the other a short name, so both forms of backgroundGradient get drawn. They
  // also differ in size, 40 with a 24 icon against 56 with a 30 icon and a border of 3.
  // AnimatedBackground is given no size of its own here, so its room comes from the specimen's
  // height of 260 and the styles around it.
  return (
    <>
      <Specimen name="GradientPatternCard">
        <View style={styles.wrap}>
          {GRADIENT_TYPES.map((name) => (
            <GradientPatternCard key={name} gradient={name} borderRadius="m" style={styles.swatch} />
          ))}
        </View>
        <GradientPatternCardAnimated
          colors={isSwapped ? Palette.Main.S3PinkOrange : Palette.Main.BrandDebit}
          style={styles.padded}
        >
          <Text type="H4BoldWhite">{sample('Spend 5 times this week', '本週簽賬 5 次')}</Text>
          <Button size="SM" theme="dark" mt="SM" label={sample('Change colours', '轉換顏色')} onPress={swap} />
        </GradientPatternCardAnimated>
      </Specimen>
      <Specimen name="GradientBorderCard, GradientViewArrow">
        <GradientBorderCard gradient="S5PurpleBlue" borderRadius="ml" containerStyle={styles.padded}>
          <Text type="Label1MediumBlack">{sample('12 monthly instalments', '分 12 期每月還款')}</Text>
        </GradientBorderCard>
        <GradientView
          colors={Palette.KivPlus.Fill}
          gradientBorderProps={{ gradient: 'kivPlusStroke' }}
          style={styles.padded}
        >
          <Text type="Label1MediumWhite">{sample('Your KivPlus benefits', '你的 KivPlus 禮遇')}</Text>
        </GradientView>
        <GradientViewArrow colors={Palette.Deposit.Td} arrowSize={Spacings.L} arrowPosition="28%">
          <Text type="Label1MediumBlack">{sample('3.60% a year for 6 months', '6 個月年利率 3.60%')}</Text>
        </GradientViewArrow>
      </Specimen>
      <Specimen name="Shapes and icons">
        <View style={styles.icons}>
          <GradientIcon iconName="star" width={32} height={32} gradient={Palette.Main.S3PinkOrange} />
          <GradientCircleIcon
            iconName="Stocks"
            backgroundGradient="Gradients.Investments.Stock.Fill"
            circleSize={40}
            iconSize={24}
          />
          <GradientCircleIcon
            iconName="Stocks"
            backgroundGradient="S2BluePurple"
            circleSize={56}
            iconSize={30}
            borderWidth={3}
            borderColor={Colors.Primary.white}
          />
          <IconWithBottomRightIcon
            primaryIcon="statement"
            secondaryIcon="add"
            gradient="S1BlueBlue"
            borderRadius="ml"
          />
          <IconWithSubIcon
            horizontalOffset={20}
            icon={
              <GradientCircleIcon
                iconName="recurringPayment"
                backgroundGradient="S4BlueGreen"
                circleSize={72}
                iconSize={42}
              />
            }
            subIcon={
              <CircleView size={26} backgroundColor={Colors.Primary.black}>
                <Icon name="recurring" size={18} color={Colors.Primary.white} />
              </CircleView>
            }
          />
          <CurrencyIcon primaryCurrency="HKD" secondaryCurrency="USD" size={40} />
          <TouchableIcon iconName="alert" gradient={Palette.Main.BrandDebit} onPress={swap} />
          <TouchableIcon iconName="chat" onPress={swap} />
          <GradientCircle colors={Palette.Main.S6PurplePink} />
          <GradientLine colors={Palette.Main.S6PurplePink} height={40} />
          <RadialGradient color={Colors.Primary.brand} radius={24} />
          <RadialGradient color={Colors.Primary.blue} radius={24} />
        </View>
      </Specimen>
      <Specimen name="AnimatedBackground" height={260}>
        <View style={styles.pair}>
          <View style={styles.screen}>
            <AnimatedBackground />
          </View>
          <View style={styles.screen}>
            <AnimatedBackground isKivPlus />
          </View>
        </View>
      </Specimen>
    </>
  );
}

/**
 * The entries pair up as container and child. In pair, flex takes up the height of the specimen
 * and the row's default stretch passes that height on to each screen, which therefore sets only a
 * width; two screens and the gap come to 120 + 16 + 120 = 256 across. In padded, flex-start keeps
 * a card's children at their own width instead of stretching them.
 */
const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  swatch: { width: 34, height: 34 },
  padded: { padding: 16, alignItems: 'flex-start' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  pair: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 16 },
  screen: { width: 120 },
});
