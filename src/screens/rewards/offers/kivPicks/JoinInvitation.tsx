import '../texts';
import { StyleSheet, View } from 'react-native';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { KivPicksEventNames, kivPicksTaggings } from '../kivPicksTaggings';
import { KivPicksLogo } from './KivPicksLogo';
import '#/store/customer/customerSlice';

export function openKivPicksEnrolment(entryPoint: string) {
  Tagger.track(kivPicksTaggings[KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT], {
    [EventTaggingAttributeName.EntryPoint]: entryPoint,
  });
  NavigationService.navigateWithParams(Routes.KivPicksEnrolmentStack);
}

/** Shows nothing to whoever has joined. */
export function JoinInvitation() {
  const t = useTranslation();
  const isEnrolled = useTypedSelector(({ customer }) => customer.isPCLOEnrolled);
  if (isEnrolled) return null;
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
