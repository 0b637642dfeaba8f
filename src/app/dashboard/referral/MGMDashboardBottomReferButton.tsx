/*
 * Draws a banner that invites the customer to refer a friend, with words and a button on the left
 * and a picture on the right. The referral configuration decides whether it appears, and a press
 * opens the referral page with this banner named as the source.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';
import { useMgmConfig } from '#/domain/rewards/referral/useMgmConfig';
import { getNavToMGM } from './getNavToMGM';
import './texts';

/** Draws nothing while there are no referrals. */
export function MGMDashboardBottomReferButton() {
  const t = useTranslation();
  const { isMgmOn } = useMgmConfig();
  // Must stay below both hooks, since React needs the same hooks in each render, whether or not
  // the banner is drawn.
  if (!isMgmOn) return null;

  return (
    <View style={styles.banner}>
      <View style={styles.words}>
        <Text type="H4BoldWhite">{t('dashboard.referral.banner.title')}</Text>
        <Text type="Label2LightWhite">{t('dashboard.referral.banner.description')}</Text>
        <View style={styles.buttons}>
          <Button
            size="SM"
            type="secondary"
            theme="dark"
            label={t('dashboard.referral.banner.cta')}
            onPress={getNavToMGM(MGMEntrySource.BOTTOM_MGM_CTA)}
          />
        </View>
      </View>
      <View style={styles.picture}>
        <Illustration imageType="shareKiv" style={styles.image} />
      </View>
    </View>
  );
}

/**
 * The flex values 1.5 and 1 give the words 60% of the width and the picture 40%. The image is
 * absolutely placed, so it fills its column without adding height: the words alone set how tall
 * the banner is.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.SpendingCategories.Investments,
  },
  words: { flex: 1.5, gap: Spacings.XS, paddingVertical: Spacings.M, paddingLeft: Spacings.M },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginTop: Spacings.S },
  picture: { flex: 1 },
  image: { position: 'absolute', width: '100%', height: '100%' },
});
