import './texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { Steps } from '#/components/steps/Steps';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { LendingPage, LendingStep } from '#/domain/credit/LendingPage';
import { useFpsThresholdQuery } from './fpsThreshold.generated';
import { useSteps } from './useSteps';

function Progress({ spent, targetSpend }: { spent: number; targetSpend: number }) {
  const t = useTranslation();
  const steps = useSteps(inHkd(targetSpend));
  const figures = t('lending.fps.threshold.unlock.details.progress', {
    spent: inHkd(spent),
    targetSpend: inHkd(targetSpend),
  });
  const remaining = inHkd(Decimal.max(Decimal.sub(targetSpend, spent), 0).toNumber());
  return (
    <>
      <View style={styles.box}>
        <View style={styles.icon}>
          <KivIcon name="lockOn" size={Spacings.L} color={Colors.Primary.brand} />
        </View>
        <View style={styles.figures}>
          <Text type="Label1BoldBlack" hasTabularFigures>
            {figures}
          </Text>
          <KRVProgressBar aria-label={figures} progress={spent / targetSpend} />
          <Text type="Label2LightGrey700">{t('lending.fps.threshold.unlock.details.remaining', { remaining })}</Text>
        </View>
      </View>
      <Steps items={steps} />
    </>
  );
}

export function FpsThresholdDetailsScreen() {
  const t = useTranslation();
  const {
    data: account,
    isLoading,
    refetch,
  } = useQueryState(useFpsThresholdQuery({ fetchPolicy: 'network-only' }), ({ creditAccount }) => creditAccount);
  if (!account)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  const threshold = account.fpsThreshold;

  return (
    <LendingPage title={t('lending.fps.threshold.unlock.details.navTitle')}>
      <LendingStep primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}>
        <View style={styles.content}>
          <Pill
            type={threshold ? PillType.PROGRESS : PillType.POSITIVE}
            text={t(`lending.fps.threshold.unlock.details.${threshold ? 'locked' : 'unlocked'}`)}
            containerStyle={styles.pill}
          />
          <Text type="H2MediumBlack" role="heading" textAlign="center" mb="L">
            {t('lending.fps.threshold.unlock.details.title')}
          </Text>
          {threshold ? (
            <Progress {...threshold} />
          ) : (
            <Text type="Label1LightGrey700" textAlign="center">
              {t('lending.fps.threshold.unlock.details.done')}
            </Text>
          )}
        </View>
      </LendingStep>
    </LendingPage>
  );
}

const ICON_SIZE = 46;

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  pill: { alignSelf: 'center', borderRadius: 24, marginTop: Spacings.XL, marginBottom: Spacings.SM },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    marginBottom: Spacings.L,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  icon: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON_SIZE / 2,
    backgroundColor: Colors.Supporting.selection,
  },
  figures: { flex: 1, gap: Spacings.XS },
});
