/*
 * Introduces KivPicks before enrolment: a scrolling column of promotional items above two buttons.
 * One button goes on to the terms, where the customer agrees and the enrolment is sent; the other
 * returns to the KivPicks tab of the rewards hub. Nothing is submitted from here, so leaving at
 * this point changes nothing about the membership.
 */
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { KivPicksLogo } from '../kivPicks/KivPicksLogo';
import { KivPicksOfferItem, useKivPicksOfferItems } from './KivPicksOfferItem';
import { popToRewardsHubKivPicksTab } from './popToRewardsHubKivPicksTab';

export function KivPicksEnrolmentIntroScreen() {
  const t = useTranslation();
  // The items have a fixed order and number, which is what makes their index usable as a key
  // below.
  const items = useKivPicksOfferItems();
  // The buttons sit outside the scroll view, so they stay in reach however long the items grow.
  return (
    <View style={styles.screen}>
      <TopNavBar
        isTransparent
        leftComponent={CloseButtonProps}
        centerComponent={<KivPicksLogo style={styles.logo} />}
      />
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.items}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an item is known by its place
          <KivPicksOfferItem key={index} {...item} />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          label={t('cards.kivPicks.enrolment.cta')}
          onPress={() => NavigationService.navigateWithParams(Routes.KivPicksEnrolmentTnC)}
        />
        <Button type="tertiary" label={t('cards.kivPicks.enrolment.later')} onPress={popToRewardsHubKivPicksTab} />
      </View>
    </View>
  );
}

/**
 * The footer carries the safe area padding because it is the lowest element; the scrolling items
 * need only an ordinary gap above it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  logo: { height: 22 },
  items: { gap: Spacings.ML, paddingBottom: Spacings.L },
  footer: { paddingTop: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
