/*
 * Leads a customer through a repeated identity check: an introduction, tips for the card, two
 * pages of selfie tips, then the scan and a closing page. The first pages only navigate onwards.
 * The last tips page starts the scan and submits its verification id together with the id of the
 * retake request from the store. The closing page sets that request to null in the store, so it
 * must come after the submission, which still needs the id.
 */
import './texts';
import '../identity/texts';
import { StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { apolloClient } from '#/core/graphql/apolloClient';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getFullScreenImageTopPadding } from '#/designKit/styleSheet/illustrationStyles';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { setPersonalDetailsConfirmationRetakeApplication } from '#/domain/customer/customerSlice';
import { personalDetailsRetakeApplicationSelector } from '#/domain/customer/selectors';
import { requireData } from '#/domain/onboarding/OnboardingErrors';
import { DocumentCapture } from '../identity/DocumentCapture';
import { useRepeatedCheck } from '../identity/useRepeatedCheck';
import { PersonalDetailsConfirmationNavBar } from './PersonalDetailsConfirmationNavBar';
import { RetakeApplicationTips } from './RetakeApplicationTips';
import { SubmitRetakeDocument } from './retake.generated';

const TICK_ICON_SIZE = 36;
/**
 * Half of this is the corner radius, 28, which makes the square a circle; the tick of 36 leaves 10
 * on each side.
 */
const TICK_CIRCLE_SIZE = 56;

/**
 * Returns a press handler, so navigation happens on the press and not while the page renders. The
 * union admits only the tips pages as targets.
 */
const opening =
  (route: 'RetakeApplicationHKIDTips' | 'RetakeApplicationSelfieTips' | 'RetakeApplicationSelfieTipsTwo') => () =>
    NavigationService.navigateWithParams(route);

function RetakeApplicationStack() {
  return <FeatureStack name={Routes.RetakeApplicationStack} initialRouteName={Routes.RetakeApplication} />;
}

/**
 * Passes no canGoBack, so the first page offers no back button; the log out button is the
 * alternative to starting.
 */
function RetakeApplication() {
  const t = useTranslation();

  return (
    <>
      <PersonalDetailsConfirmationNavBar />
      <ExplanationPage
        picture="security"
        title={t('settings.retakeApplication.title')}
        description={t('settings.retakeApplication.description')}
        primaryBtn={{ label: t('settings.retakeApplication.cta'), onPress: opening(Routes.RetakeApplicationHKIDTips) }}
        tertiaryBtn={useLogOutButton()}
      />
    </>
  );
}

type TipsProps = {
  title: TextKey;
  image: ImageType;
  /**
   * Pairs of icon and text key. The key is translated in TipsPage, so callers pass it
   * untranslated, and the texts must differ within a page because they become the rows' React
   * keys.
   */
  tips: readonly [KivIconName, TextKey][];
  primaryBtn: ButtonRecord;
};

/**
 * The back button disappears while the primary button is loading, so that the page is not left by
 * it halfway through a scan or submission. The pages that pass no isLoading always show it.
 */
function TipsPage({ title, image, tips, primaryBtn }: TipsProps) {
  const t = useTranslation();
  // The styling shared by all rows. The const assertion keeps fontType a literal type instead of
  // widening it to string.
  const look = { gradient: Gradients.Main.S2BluePurple, fontType: 'H4BoldBlack' } as const;

  return (
    <>
      <PersonalDetailsConfirmationNavBar canGoBack={!primaryBtn.isLoading} />
      <UserInputTemplate title={t(title)} titleFontType="H3MediumBlack" primaryBtn={primaryBtn}>
        <RetakeApplicationTips
          image={image}
          instructionRows={tips.map(([iconName, label]) => ({ ...look, iconName, label: t(label) }))}
        />
      </UserInputTemplate>
    </>
  );
}

function RetakeApplicationHKIDTips() {
  const t = useTranslation();

  return (
    <TipsPage
      title="settings.retakeApplication.hkidTips.title"
      image="onboardingScanCard"
      tips={[
        ['cardDetailView', 'settings.retakeApplication.hkidTips.original'],
        ['insight', 'settings.retakeApplication.hkidTips.glare'],
      ]}
      primaryBtn={{ label: t('common.cta.next'), onPress: opening(Routes.RetakeApplicationSelfieTips) }}
    />
  );
}

function RetakeApplicationSelfieTips() {
  const t = useTranslation();

  return (
    <TipsPage
      title="settings.retakeApplication.selfieTips.title"
      image="selfieGuideWhiteBackground"
      tips={[['insight', 'settings.retakeApplication.selfieTips.lightingAndBg']]}
      primaryBtn={{ label: t('common.cta.next'), onPress: opening(Routes.RetakeApplicationSelfieTipsTwo) }}
    />
  );
}

/**
 * The only tips page whose button does work instead of opening the next page. DocumentCapture is
 * mounted beside the tips for the scan that useRepeatedCheck runs.
 */
function RetakeApplicationSelfieTipsTwo() {
  const t = useTranslation();
  const runInFront = useRunInFront();
  // Read from the store on each render; it tells the server which retake request the new scan
  // answers.
  const personalDetailsConfirmationId = useTypedSelector(personalDetailsRetakeApplicationSelector)?.id ?? '';

  // Runs the callback with the id of the new verification. What the hook returns is spread onto
  // the primary button, after the label, and so supplies its behaviour and also decides whether
  // the back button shows.
  const scan = useRepeatedCheck(async (identityVerificationId) => {
    const variables = { input: { personalDetailsConfirmationId, identityVerificationId } };
    // Awaited before the navigation below, so a rejected mutation never leads to the closing page.
    requireData(
      await apolloClient.mutate({ mutation: SubmitRetakeDocument, variables }),
      'Failed to submit the retake',
    );
    // Replaces the tips page rather than stacking on it, so going back cannot lead to a scan that
    // has already been submitted.
    runInFront(() => NavigationService.replace(Routes.RetakeApplicationSubmitted));
  });

  return (
    <>
      <TipsPage
        title="settings.retakeApplication.selfieTipsTwo.title"
        image="camera"
        tips={[
          ['faceID', 'settings.retakeApplication.selfieTipsTwo.uncovered'],
          ['mobile', 'settings.retakeApplication.selfieTipsTwo.eyeLevel'],
        ]}
        primaryBtn={{ label: t('onboarding.scan.cta'), ...scan }}
      />
      <DocumentCapture />
    </>
  );
}

function RetakeApplicationSubmitted() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { getResponsiveValue } = useDimensions();
  // Clears the retake request and does not navigate by itself; leaving the page is up to whatever
  // reacts to that change in the store.
  const finish = () => dispatch(setPersonalDetailsConfirmationRetakeApplication(null));
  // The system's back action ends the retake just as the button does, so the request is cleared
  // either way.
  useBackHandler({ backHandler: finish });

  return (
    <>
      <TopNavBar />
      <UserInputTemplate
        imageComponent={
          <View style={[styles.circle, { marginTop: getFullScreenImageTopPadding(getResponsiveValue) }]}>
            <Icon name="tickBold" size={TICK_ICON_SIZE} color={Colors.Primary.white} />
          </View>
        }
        title={t('settings.retakeApplication.submitted.title')}
        description={t('settings.retakeApplication.submitted.description')}
        primaryBtn={{ label: t('common.cta.done'), onPress: finish }}
      />
    </>
  );
}

/**
 * The property names serve as screen names and must agree with the routes that opening, the
 * stack's initial route and the final replace refer to.
 */
export const screens = {
  RetakeApplicationStack,
  RetakeApplication,
  RetakeApplicationHKIDTips,
  RetakeApplicationSelfieTips,
  RetakeApplicationSelfieTipsTwo,
  RetakeApplicationSubmitted,
};

const styles = StyleSheet.create({
  circle: {
    width: TICK_CIRCLE_SIZE,
    height: TICK_CIRCLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TICK_CIRCLE_SIZE / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
