/*
 * Invites a customer who has not joined KivPicks with a dark card that holds the logo, a short
 * text and a button into the enrolment. It decides for itself whether to appear, so a parent can
 * place it without checking membership. The origin passed on opening tells this entry point from
 * the one on the offer screen.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { openKivPicksEnrolment } from '../openKivPicksEnrolment';
import { KivPicksLogo } from './KivPicksLogo';

/** Only for who is known not to have joined. */
export function JoinInvitation() {
  const t = useTranslation();
  const isEnrolled = useIsKivPicksMember();
  // Membership may also be null while unknown. Comparing with false excludes that too, whereas
  // "!isEnrolled" would briefly show the card to members.
  if (isEnrolled !== false) return null;
  return (
    <View style={styles.card}>
      <KivPicksLogo isDarkMode style={styles.logo} />
      <Text type="H4MediumWhite" role="heading">
        {t('discover.rewards.hub.kivPicksOffers.join.title')}
      </Text>
      <Text type="Label1LightWhite">{t('discover.rewards.hub.kivPicksOffers.join.description')}</Text>
      <Button
        size="SM"
        theme="dark"
        label={t('discover.rewards.hub.kivPicksOffers.join.cta')}
        onPress={() => openKivPicksEnrolment('REWARDS_HUB')}
        mt="S"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacings.XS,
    marginHorizontal: Spacings.L,
    marginTop: Spacings.M,
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Gradients.DarkBlue,
  },
  logo: { height: 24, marginBottom: Spacings.XS, alignSelf: 'flex-start' },
});
