import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { CardRow } from '#/components/groundPage/CardRow';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { InsightBox } from '../settings/InsightBox';
import { useLockedBalance } from './useLockedBalance';
import '../texts';

export function ZuzuvOvuvAccountScreen({ route }: ScreenProps<'ZuzuvOvuvAccount'>) {
  const { denomination } = route.params;
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  const { locked, isLoading, refetch } = useLockedBalance(denomination);
  if (!locked)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  const open = NavigationService.navigateWithParams;
  const money = (amount: number, currency = denomination) =>
    hasHiddenBalance ? `${HIDDEN_AMOUNT} ${currency}` : amountWithCurrency(amount, currency);

  return (
    <GroundPage title={t('settings.paymentFeature.zuzuvOvuv.title')}>
      <StepTemplate
        primaryBtn={{
          label: t('settings.paymentFeature.zuzuvOvuv.lockMore'),
          onPress: () => open(Routes.PaymentFeatureLockFlow, { type: 'zuzuvOvuv', isLocked: true, denomination }),
        }}
        secondaryBtn={{
          label: t('settings.paymentFeature.zuzuvOvuv.release.title'),
          isDisabled: locked.balance <= 0,
          onPress: () => open(Routes.ZuzuvOvuvRelease, { denomination }),
        }}
      >
        <View style={styles.balance}>
          <CircleView size={56} backgroundColor={Colors.Primary.black}>
            <Icon name="lockOn" size={24} color={Colors.Primary.white} />
          </CircleView>
          <Text type="Label1LightGrey700" mt="S">
            {t('settings.paymentFeature.zuzuvOvuv.balance')}
          </Text>
          <Text type="H1MediumBlack" textAlign="center" hasTabularFigures>
            {money(locked.balance)}
          </Text>
          {denomination !== CurrencyCode.HKD && (
            <Text type="Label1LightGrey700">≈ {money(locked.hkdEquivBalance, CurrencyCode.HKD)}</Text>
          )}
        </View>
        <Card disableShadow>
          <CardRow
            leftIcon="barChart"
            title={money(locked.interestEarnedCurrentMonth)}
            description={t('settings.paymentFeature.zuzuvOvuv.interest')}
          />
        </Card>
        <InsightBox
          title={t('settings.paymentFeature.insight.title')}
          description={t('settings.paymentFeature.zuzuvOvuv.insight')}
          buttonLabel={t('settings.paymentFeature.insight.button')}
        />
      </StepTemplate>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ balance: { alignItems: 'center', gap: Spacings.XS, paddingVertical: Spacings.M } });
