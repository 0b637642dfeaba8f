/*
 * Shows an applicant how far the check of their application has come, as a checklist with buttons
 * for the hotline and for logging out. Three polling hooks run beside it; the page uses no result
 * of theirs and holds no navigation. The stored document type decides both extras for applicants
 * from the mainland, the travel record step and the investment offer.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { LanguageButton } from '#/auth/login/LanguageButton';
import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { useHotline } from '#/core/device/useHotline';
import { IdDocumentType } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ProgressChecklist } from './ProgressChecklist';
import { startInvestmentOnboarding, useInvestmentOnboardingProgress } from './useInvestmentOnboardingProgress';
import { usePostOnboardingPolling } from './usePostOnboardingPolling';
import { useCustomerStatusPolling, useIdvRetriesPolling } from './waitingHooks';

/**
 * The page mounts this for mainland applicants alone, so the progress hook inside does not run
 * here for anyone else. It draws nothing until that hook says the applicant may start.
 */
function InvestmentOffer() {
  const t = useTranslation();
  if (!useInvestmentOnboardingProgress().isEligibleToStartInvestmentOnboarding) return null;

  return (
    <View style={[styles.card, styles.offer]}>
      <Text type="H4BoldBlack">{t('postOnboarding.invest.title')}</Text>
      <Text type="Label1LightGrey700" mb="SM">
        {t('postOnboarding.invest.description')}
      </Text>
      <Button label={t('postOnboarding.invest.cta')} onPress={startInvestmentOnboarding} />
    </View>
  );
}

export function OnboardingUnderReviewScreen() {
  const t = useTranslation();
  const logOut = useLogOutButton();
  // For who has waited longer than it says here.
  const hotline = useHotline();
  // As long as no document type is stored this is false, and both extras stay away.
  const isMainland = useTypedSelector(({ onboarding }) => onboarding.idDocumentType === IdDocumentType.Cnid);
  useCustomerStatusPolling();
  useIdvRetriesPolling();
  // This page stays below the investment form when the applicant is accepted.
  usePostOnboardingPolling();

  // The travel record step is hidden rather than left out, so the list has five items in either
  // case and draws four of them for other documents. Items without a flag get a filled tick, the
  // review step gets the wheel and a bold title, and the last one an empty circle for what is
  // still to come.
  return (
    <>
      <TopNavBar centerComponent={<LanguageButton theme="light" />} />
      <UserInputTemplate
        imageComponent={<Illustration imageType="waiting2" imageSize="MODULE" />}
        title={t('postOnboarding.underReview.title')}
        description={t('postOnboarding.underReview.description')}
        secondaryBtn={hotline?.button}
        tertiaryBtn={logOut}
      >
        <View style={styles.card}>
          <ProgressChecklist
            items={[
              { title: t('postOnboarding.underReview.sent') },
              { title: t('postOnboarding.underReview.identity') },
              { title: t('postOnboarding.underReview.travelRecord'), hide: !isMainland },
              { title: t('postOnboarding.underReview.review'), isHighlighted: true, isLoading: true },
              { title: t('postOnboarding.underReview.open'), showCircle: true },
            ]}
          />
        </View>
        {isMainland && <InvestmentOffer />}
      </UserInputTemplate>
    </>
  );
}

/**
 * The offer uses both styles with its own last, so it replaces the background and keeps the
 * margins, padding and corners of the card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.SM,
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  offer: { backgroundColor: Colors.Supporting.selection },
});
