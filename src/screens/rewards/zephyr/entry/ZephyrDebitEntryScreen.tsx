/*
 * Shows the landing page for a customer who has neither a membership, a credit account nor the
 * miles programme. It explains the offer and gives three ways on: apply for credit, choose a
 * programme or link a membership. ZephyrLanding renders it in place of its own content, so the two
 * share one stay on the route.
 */
import '#/domain/rewards/texts';
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { navigateToCreditAccountCreationScreen } from '#/domain/credit/navigation/accountNavigation';
import { navigateToCVP3Selection } from '#/domain/rewards/programme/navigation';
import { setShouldRedirectToZephyr } from '#/domain/rewards/zephyr/cashbackSlice';

/**
 * Needs nothing from the component, so it lives outside and stays the same function between
 * renders.
 */
const linkMembership = () => NavigationService.navigateWithParams(Routes.ZephyrAddAccountForCampaignEnrollScreen, {});

/** Miles need no credit line, so whoever has a membership can link it here too. */
export function ZephyrDebitEntryScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function apply() {
    // The flag is set before leaving, so it is in the store when the application starts.
    // ZephyrLanding clears it when it unmounts.
    dispatch(setShouldRedirectToZephyr(true));
    navigateToCreditAccountCreationScreen();
  }

  // The footer sits outside the scroll view, so the buttons stay in reach however long the text
  // is. Choosing a programme is wrapped in a function to keep the press event from being passed on
  // as an argument.
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} />
      <ScrollView tabIndex={0} testID="ZephyrEntryWithoutAccount" contentContainerStyle={styles.content}>
        <Illustration imageType="zephyrCampaignEnroll" imageSize="FULL_PAGE" style={styles.picture} />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {t('cards.zephyr.landing.title.nonCreditHolder')}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center" mt="M">
          {t('cards.zephyr.landing.explanation.nonCreditHolder')}
        </Text>
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{ label: t('cards.zephyr.landing.description.nonCreditHolder'), onPress: apply }}
        secondaryBtn={{ label: t('cards.cvp3.intro.cta'), onPress: () => navigateToCVP3Selection() }}
        tertiaryBtn={{ label: t('cards.zephyr.reward.allCustomer.cta'), onPress: linkMembership }}
      />
    </View>
  );
}

/**
 * With flexGrow the content fills a tall screen and can still grow past a short one and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: Spacings.L },
  picture: { margin: Spacings.L },
  footer: { position: 'relative' },
});
