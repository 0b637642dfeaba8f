/*
 * Draws the plan's benefits page from a single result of useKivPlusBenefit. The outer screen calls
 * the hook, lays out the dark ground and shares the result between the scrolling content and the
 * popup for external links. The inner component turns it into a loading wheel, an error with
 * retry, or the stack of modules. Some modules wait until the rewards are known.
 */
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { KivPlusBaseBackground } from '#/designKit/animatedBackground/KivPlusBaseBackground';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { KivPlusLogo } from '#/designKit/logo/KivPlusLogo';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { ThemedGround } from '#/designKit/styleThemes/ThemedGround';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';
import { useMgmConfig } from '#/domain/rewards/referral/useMgmConfig';
import { LifestyleBenefitModule } from './LifestyleBenefitModule';
import { MainBenefitModule } from './MainBenefitModule';
import { RewardBenefitModule } from './RewardBenefitModule';
import { StatusModule } from './StatusModule';
import { TnCSection } from './TnCSection';
import { useKivPlusBenefit } from './useKivPlusBenefit';

const LOGO_WIDTH = 160;
const LOGO_HEIGHT = 36;

/** What the plan gives. It is dark for everybody, members or not. */
export function KivPlusBenefitScreen({ route }: ScreenProps<'KivPlusBenefitScreen'>) {
  // Call this hook once and pass the result down, so that content and popup work with the same
  // launcher. The route's parameters may be missing, in which case the entry point is undefined.
  const benefit = useKivPlusBenefit(route.params?.entryPoint);

  return (
    <ThemedGround theme="kivPlus" style={styles.page}>
      <KivPlusBaseBackground />
      <TopNavBar isTransparent theme="light" leftComponent={CloseButtonProps} />
      <ScrollView contentContainerStyle={styles.content}>
        <KivPlusBenefitScreenComponent benefitProps={benefit} />
      </ScrollView>
      <ExternalLinkPopup launcher={benefit.launcher} />
    </ThemedGround>
  );
}

/**
 * Takes the hook's result as a prop and does not call the hook itself, so it can be rendered with
 * any state of that result. It brings no ground, navigation bar or scrolling of its own; its white
 * texts need a dark parent.
 */
export function KivPlusBenefitScreenComponent({
  benefitProps,
}: {
  /**
   * Derived from the hook, so a field renamed there fails to compile here.
   */
  benefitProps: ReturnType<typeof useKivPlusBenefit>;
}) {
  const t = useTranslation();
  // Loading is tested before the error, so if both flags are set, as may happen during a retry,
  // the wheel shows. The translation hook stands above these returns because hooks must run in the
  // same order on each render. Past both checks, the status module shows at once, while the reward
  // module follows its own flag. The main benefits, lifestyle rows, referral link and terms appear
  // together once isWaitingForRewards is false.
  if (benefitProps.isKivPlusLoading) return <LoadingWheel />;
  if (benefitProps.hasKivPlusError) {
    return (
      <ErrorBlock
        imageSize="FULL_PAGE"
        backgroundColor={Colors.Primary.transparent}
        titleFont="H3MediumWhite"
        descriptionFont="BodyLightWhite"
        buttonTheme="dark"
        onRetryPress={benefitProps.kivPlusRefetch}
      />
    );
  }

  return (
    <View style={styles.container}>
      <View style={styles.logo}>
        <KivPlusLogo width={LOGO_WIDTH} height={LOGO_HEIGHT} color={Colors.Primary.white} />
        <Text type="H4MediumWhite" role="heading" aria-level={1} textAlign="center" mt="M">
          {t('accounts.kivPlus.benefit.title')}
        </Text>
      </View>
      <StatusModule />
      {benefitProps.shouldShowRewardBenefit && <RewardBenefitModule {...benefitProps.rewardBenefitModuleProps} />}
      {!benefitProps.isWaitingForRewards && (
        <>
          <MainBenefitModule />
          <LifestyleBenefitModule planType={benefitProps.planType} holdsVoucher={benefitProps.holdsVoucher} />
          <ReferralLink />
          <TnCSection {...benefitProps.tncSectionProps} />
        </>
      )}
    </View>
  );
}

/**
 * Reads the referral switch itself, so the page need not know about it. When the switch is off it
 * returns null, and as the container spaces its children with gap, no empty space remains.
 */
function ReferralLink() {
  const t = useTranslation();
  const { isMgmOn } = useMgmConfig();
  if (!isMgmOn) return null;
  const open = () =>
    NavigationService.navigateWithParams(Routes.DiscoverMGMDetailScreen, { source: MGMEntrySource.KIV_PLUS });
  return <Button type="secondary" theme="dark" label={t('accounts.kivPlus.benefit.referral')} onPress={open} />;
}

/**
 * flexGrow lets the wheel or the error block use the full height of the page, while longer content
 * scrolls. The bottom padding keeps the last module off the screen's edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: Theme.bottomSpace },
  container: { gap: Spacings.L, marginHorizontal: Spacings.L, marginBottom: Spacings.XXL },
  logo: { alignItems: 'center' },
});
