/*
 * Builds the KivPicks tile, whose figure and press both depend on membership: members see their
 * offers, others an invitation to join. Membership is null until it is known, and the tile shows
 * as loading for that time.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { KivPicksLogo } from '#/screens/rewards/offers/kivPicks/KivPicksLogo';
import { openKivPicksEnrolment } from '#/screens/rewards/offers/openKivPicksEnrolment';
import { BenefitFigure } from './BenefitIndicatorComponent';
import { BENEFIT_GRADIENT } from './benefitLook';

const openOffers = (source: string) =>
  NavigationService.navigateWithParams(Routes.RewardsHubHome, { source, tab: 'kivPicks' });

/** The offers that are linked to the card, or the way to join them. */
export function useKivPickBenefit() {
  const t = useTranslation();
  const isEnrolled = useIsKivPicksMember();

  return {
    titleComponent: <KivPicksLogo style={styles.logo} />,
    subtitle: t('dashboard.benefits.kivPicks.description'),
    gradient: BENEFIT_GRADIENT,
    // Takes the source first and returns the press handler, so each place that shows the tile can
    // name itself. Enrolment needs a definite false; a press while membership is still null opens
    // the offers.
    onPress: (source: string) => () => (isEnrolled === false ? openKivPicksEnrolment : openOffers)(source),
    children: <BenefitFigure>{t(`dashboard.benefits.kivPicks.${isEnrolled ? 'offers' : 'join'}`)}</BenefitFigure>,
    isLoading: isEnrolled === null,
  };
}

const styles = StyleSheet.create({ logo: { height: 14, alignSelf: 'flex-start' } });
