/*
 * Presents the offer above the drawer: an icon in a circle, a heading, and a subtitle with the
 * free months picked out in bold blue. The compact form drops the icon and the vertical padding.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { WELCOME_OFFER } from '../accident/welcomeOffer';
import { InsuranceCircleIconInactiveState } from '../common/InsuranceCircleIconInactiveState';

/** Without its picture when the open drawer leaves it little room. */
export function InsurancePostOnboardingFeatureContent({ isCompact }: { isCompact: boolean }) {
  const t = useTranslation();
  // The circle is twice the icon, so both scale together with the window.
  const iconSize = useDimensions().getResponsiveValue(48);
  // Put into the subtitle as an element; the name free has to match the placeholder in that text.
  const free = <Text type="BodyBoldBlue">{t('insurance.postOnboarding.feature.free', WELCOME_OFFER)}</Text>;

  // useStatusBarHeight is a hook despite its place in the style, so it must run on each render and
  // can't move into a branch on isCompact.
  return (
    <View style={[styles.feature, !isCompact && styles.roomy, { marginTop: Theme.useStatusBarHeight() }]}>
      {!isCompact && (
        <InsuranceCircleIconInactiveState iconName="insurance" iconSize={iconSize} circleSize={2 * iconSize} />
      )}
      <Text type="H2BoldBlack" role="heading" textAlign="center" mt="S">
        {t('insurance.postOnboarding.feature.title')}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center">
        {translateWithJsx(t('insurance.postOnboarding.feature.subtitle'), { free })}
      </Text>
    </View>
  );
}

/**
 * flexGrow takes the height that the drawer leaves, which keeps the drawer at the bottom of a page
 * with room to spare.
 */
const styles = StyleSheet.create({
  feature: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.XL,
  },
  roomy: { paddingVertical: Spacings.XL },
});
