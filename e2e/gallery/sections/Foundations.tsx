/*
 * Displays the design kit's basics: type, themed text, colours, gradients, icons, dividers and a
 * collapsible. Most grids loop over the kit's own tables, so an entry added there appears here
 * without an edit. The one piece of state opens and closes the collapsible; the rest follows from
 * the tables, the active style theme and the sample text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Gradients } from '#/designKit/colors/Gradients';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { KivIconNameList } from '#/designKit/icon/KivIconName';
import { useStyleTheme } from '#/designKit/styleThemes/useStyleTheme';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { ColorType, FontHierarchy, FontWeight, getFontType } from '#/designKit/typography/FontType';
import { Specimen, useSample } from '../Specimen';

/**
 * Flattens four gradient groups into one table for the grid. If two groups share a key, the later
 * spread wins and a single tile is drawn for it.
 */
const GRADIENTS = { ...Gradients.Main, ...Gradients.Benefit, ...Gradients.Deposit, ...Gradients.KivPlus };

export function Foundations() {
  const sample = useSample();
  // The themed specimen takes its name, colours and fonts from here, so it changes with the active
  // theme, while the other specimens name their own types and colours.
  const { name, colors, typography } = useStyleTheme();
  // Starts closed. The button reports the opposite through aria-expanded, so both must be derived
  // from this one value to stay in agreement.
  const [isCollapsed, setIsCollapsed] = useState(true);

  // Each type level is one line in three weights: light outside, with medium and bold nested
  // inside it. The explicit {' '} pieces are needed because JSX drops whitespace at line breaks,
  // which would run the words together. The fitted text is a long amount limited to one line, so
  // it has to shrink where the width is too small.
  return (
    <>
      <Specimen name="Type scale">
        {Object.entries(FontHierarchy).map(([levelName, level]) => (
          <Text key={levelName} type={getFontType(level, FontWeight.Light, ColorType.Black)}>
            {levelName}{' '}
            <Text type={getFontType(level, FontWeight.Medium, ColorType.Brand)}>{sample('Save', '儲蓄')}</Text>{' '}
            <Text type={getFontType(level, FontWeight.Bold, ColorType.Black)}>{sample('more', '更多')}</Text>
          </Text>
        ))}
      </Specimen>
      <Specimen name="Text that shrinks to fit">
        <Text type="DisplayBoldBlack" numberOfLines={1} adjustsFontSizeToFit hasTabularFigures testID="fitted">
          HKD 1,248,316,900.42
        </Text>
      </Specimen>
      <Specimen name="GradientText">
        <GradientText type="H2BoldBlack" colors={Gradients.Text.T3PurpleBlue}>
          {sample('Up to 3.80% on new funds', '新資金年利率高達 3.80%')}
        </GradientText>
      </Specimen>
      <Specimen name="Style theme">
        <View style={[styles.themed, { backgroundColor: colors.background, borderColor: colors.line }]}>
          <Text type={typography.H3Light}>{name}</Text>
          <Text type={typography.Label1Medium}>{sample('Main account', '主要戶口')}</Text>
          <Icon name="star" size={24} color={colors.accent} />
        </View>
      </Specimen>
      <Specimen name="Colours">
        <View style={styles.grid}>
          {Object.entries(ColorsHex).map(([key, backgroundColor]) => (
            <View key={key} style={[styles.swatch, { backgroundColor }]} />
          ))}
        </View>
      </Specimen>
      <Specimen name="Gradients">
        <View style={styles.grid}>
          {Object.entries(GRADIENTS).map(([key, stops]) => (
            <SafeLinearGradient key={key} colors={stops} useAngle angle={135} style={styles.gradient} />
          ))}
        </View>
      </Specimen>
      <Specimen name="Icons">
        <View style={styles.grid}>
          {KivIconNameList.map((icon) => (
            <View key={icon} style={styles.icon}>
              <Icon name={icon} size={24} />
              <Text type="Label3LightGrey700" numberOfLines={1}>
                {icon}
              </Text>
            </View>
          ))}
        </View>
      </Specimen>
      <Specimen name="Divider">
        <Divider />
        <Divider disabled />
        <Divider type="medium" />
        <Divider type="highlight" />
        <Divider type="error" disabled />
        <Divider type="kivPlus" />
        <View style={styles.grid}>
          <Text type="BodyLightBlack">HKD</Text>
          <Divider direction="vertical" type="medium" />
          <Text type="BodyLightBlack">USD</Text>
          <Divider direction="vertical" disabled />
          <Text type="BodyLightBlack">CNY</Text>
        </View>
      </Specimen>
      <Specimen name="Collapsible">
        <Button
          size="SM"
          type="secondary"
          label={sample('Details', '詳情')}
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
        />
        <Collapsible isCollapsed={isCollapsed}>
          <Text type="BodyLightGrey700">{sample('Interest is paid monthly.', '利息每月派發。')}</Text>
        </Collapsible>
      </Specimen>
    </>
  );
}

/**
 * Holds just the fixed sizes and spacing. Swatch and theme colours are merged in at render time
 * through style arrays, because they come from the colour table and the active theme.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 26, height: 26, borderRadius: 8 },
  gradient: { width: 62, height: 40, borderRadius: 12 },
  icon: { width: 62, alignItems: 'center' },
  themed: { padding: 16, borderRadius: 20, borderWidth: 1 },
});
