import './texts';
import '#/domain/rewards/texts';
import '../programme/spending/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { KivAccountCard } from '#/domain/payments/receiving/KivAccountCard';
import { navigateToCVP3Selection, navigateToSpendingBenefit } from '#/domain/rewards/programme/navigation';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';
import { ZephyrRewardRateIcon, ZephyrRewardRateWidth } from '../programme/spending/programmePictures';
import { useCashbackRates } from './useCashbackRates';

export const navigateToAddMoney = () => NavigationService.navigateWithParams(Routes.PullFundsFlowModal, {});

export function DetailIcon({ isEligible, isZephyr }: { isEligible: boolean; isZephyr: boolean }) {
  if (isZephyr) {
    return (
      <View style={styles.miles}>
        <ZephyrRewardRateIcon width={ZephyrRewardRateWidth.L} />
      </View>
    );
  }
  return (
    <View style={styles.cashback}>
      <Illustration
        imageType={isEligible ? 'programmeCashbackHigher' : 'programmeLocked'}
        style={isEligible ? styles.eligible : styles.locked}
      />
    </View>
  );
}

export function CashbackDetailScreen() {
  const t = useTranslation();
  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={t('cards.cvp.unlimited.title')} />
      <UnlimitedCashbackDetail />
    </View>
  );
}

const openEarnings = () => NavigationService.navigateWithParams(Routes.CashbackEarning);

/** The card earns nothing until a reward is chosen, whatever the balance. */
function NoProgramme() {
  const t = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DetailIcon isEligible={false} isZephyr={false} />
        <Text type="H2BoldBlack" role="heading" textAlign="center">
          {t('cards.cvp3.spendingReward.none.title')}
        </Text>
        <View style={styles.body}>
          <Text type="BodyLightGrey700" textAlign="center">
            {t('cards.cvp3.spendingReward.none.description')}
          </Text>
        </View>
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={{ label: t('cards.cvp3.intro.cta'), onPress: () => navigateToCVP3Selection() }}
        secondaryBtn={{ label: t('cards.earnings.cashback.title'), onPress: openEarnings }}
      />
    </>
  );
}

const money = (amount: { toNumber(): number }) => amountWithCurrency(amount.toNumber(), 'HKD');

export function UnlimitedCashbackDetail() {
  const t = useTranslation();
  const how = useIsVisible();
  const fps = useIsVisible();
  const programme = useCvpProgramData();
  const { rate } = useCashbackRates();
  const { isEligible, thresholdBalance, targetBalance, currentTotalBalance, ...info } = useUnlimitedCashbackInfo();
  if (info.isLoading || (programme.loading && !programme.data)) return <LoadingWheel />;
  if (info.hasError || (programme.error && !programme.data)) {
    const retry = () => Promise.all([info.refetch(), programme.refetch()]);
    return <ErrorBlock onRetryPress={retry} />;
  }
  if (programme.data && !programme.data.customerCvpProgramType) return <NoProgramme />;

  const isZephyr = programme.data?.customerCvpProgramType === CvpProgramType.Zephyr;
  const state = isZephyr ? 'zephyr' : isEligible ? 'unlocked' : 'locked';
  const figures = {
    rate,
    threshold: money(thresholdBalance),
    target: money(targetBalance),
    total: money(currentTotalBalance),
  };
  const earnings = { label: t('cards.earnings.cashback.title'), onPress: openEarnings };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DetailIcon isEligible={isEligible} isZephyr={isZephyr} />
        <Text type="H2BoldBlack" role="heading" textAlign="center">
          {t(`cards.cvp.unlimited.${state}.title`, figures)}
        </Text>
        <View style={styles.body}>
          <Text type="BodyLightGrey700" textAlign="center">
            {t(`cards.cvp.unlimited.${state}.description`, figures)}
          </Text>
        </View>
        {state === 'locked' && (
          <TextLink type="Label1MediumBrand" text={t('cards.cvp.unlimited.fps')} onPress={fps.show} />
        )}
        <TextLink
          type="Label1MediumBrand"
          text={t('cards.cvp.unlimited.merchants')}
          onPress={navigateToSpendingBenefit}
        />
        <TextLink type="Label1MediumBrand" text={t('cards.cvp.unlimited.how')} onPress={how.show} />
        <TextLink
          type="Label1MediumBrand"
          text={t('cards.cvp.unlimitedIntro.open')}
          onPress={() => NavigationService.navigateWithParams(Routes.UnlimitedCashbackIntro)}
        />
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={
          state === 'locked' ? { label: t('cards.cvp.unlimited.addMoney'), onPress: navigateToAddMoney } : earnings
        }
        secondaryBtn={
          state === 'locked'
            ? earnings
            : isZephyr
              ? { label: t('cards.cvp3.spendingReward.change'), onPress: () => navigateToCVP3Selection() }
              : undefined
        }
      />
      <ScrollViewDrawer title={t('cards.cvp.unlimited.fps')} isVisible={fps.isVisible} onDismiss={fps.hide}>
        <View style={styles.drawer}>
          <Text type="Label1LightGrey700" mb="M">
            {t('cards.cvp.unlimited.fps.description')}
          </Text>
          <KivAccountCard />
        </View>
      </ScrollViewDrawer>
      <MoreInfoDrawer
        title={t('cards.cvp.unlimited.how')}
        infoText={t('cards.cvp.unlimited.how.text')}
        isVisible={how.isVisible}
        onDismiss={how.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%', backgroundColor: Colors.Supporting.background },
  content: { flexGrow: 1, alignItems: 'center', gap: Spacings.M, padding: Spacings.L },
  body: { width: '90%' },
  drawer: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  footer: { position: 'relative' },
  miles: { maxWidth: '100%', width: 330, height: 280, alignItems: 'center', justifyContent: 'center', paddingTop: 40 },
  cashback: { paddingBottom: Spacings.ML },
  eligible: { width: 280, height: 280 },
  locked: { maxWidth: '100%', width: 314, height: 280 },
});
