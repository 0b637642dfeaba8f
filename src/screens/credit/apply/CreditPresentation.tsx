/*
 * Presents the credit line to someone who can apply: a picture, a heading, a card of feature lines
 * and closing notes. It takes no props and has no button, so the screen around it supplies the way
 * to apply. The feature lines come from one table of icons and text keys, which the page
 * translates and passes to FeatureBlock for layout.
 */
import './texts';
import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

/**
 * Each row holds an icon, a title key and a subtitle key, shown in this order. The const assertion
 * keeps them as exact strings, so the compiler can check the icon names and text keys. The icon
 * name also serves as the React key below, so two rows must not share one.
 */
const LINES = [
  ['rewards', 'lending.credit.noAccount.line1.title', 'lending.credit.noAccount.line1.subtitle'],
  ['adHoc', 'lending.credit.noAccount.line2.title.v2', 'lending.credit.noAccount.line2.subtitle.v2'],
  ['feesCharges', 'lending.credit.noAccount.line3.title', 'lending.credit.noAccount.line3.subtitle'],
] as const;

/**
 * Shows one icon with its texts beside it. Either text may be missing; the ternaries then give
 * null, whereas a plain && on an empty string would leave a bare string inside a View, which React
 * Native doesn't accept.
 */
function FeatureBlock({ data }: { data: { iconName: KivIconName; title?: string; description?: string } }) {
  // Padding, gap and icon size depend on the screen's dimensions, so they are worked out at render
  // time and laid over the fixed styles.
  const { getResponsiveValue } = useDimensions();
  return (
    <View style={[styles.block, { padding: getResponsiveValue(20), gap: getResponsiveValue(Spacings.SM) }]}>
      <KivIcon name={data.iconName} size={getResponsiveValue(32)} color={Colors.Primary.black} />
      <View style={styles.texts}>
        {data.title ? <Text type="H4MediumBlack">{data.title}</Text> : null}
        {data.description ? <Text type="Label2LightGrey700">{data.description}</Text> : null}
      </View>
    </View>
  );
}

/** What the credit line is, for a customer who has not applied. */
export function CreditPresentation() {
  const t = useTranslation();
  // The picture is decoration and hidden from screen readers, which start at the heading. In the
  // card a divider goes before every line but the first, so three lines get two dividers and none
  // hangs at an edge.
  return (
    <View style={styles.page}>
      <Image aria-hidden source={getImage('payByCredit')} resizeMode="contain" style={styles.picture} />
      <Text type="H2MediumBlack" role="heading" textAlign="center">
        {t('lending.credit.noAccount.title')}
      </Text>
      <Text type="Label1LightGrey700" textAlign="center" mb="S">
        {t('lending.credit.noAccount.description')}
      </Text>
      <Card disableShadow mb="S">
        {LINES.map(([iconName, title, description], index) => (
          <Fragment key={iconName}>
            {index > 0 && <Divider mx="ML" />}
            <FeatureBlock data={{ iconName, title: t(title), description: t(description) }} />
          </Fragment>
        ))}
      </Card>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('lending.credit.noAccount.bottomAsterisk')}
      </Text>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('lending.credit.noAccount.bottomDescription')}
      </Text>
    </View>
  );
}

/**
 * The text column takes the width left over by the icon, which makes long subtitles wrap beside it
 * instead of running off the card. Aligning to the start keeps the icon level with the title when
 * they do.
 */
const styles = StyleSheet.create({
  page: { gap: Spacings.S },
  picture: { width: 130, height: 130, alignSelf: 'center' },
  block: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, gap: Spacings.XS },
});
