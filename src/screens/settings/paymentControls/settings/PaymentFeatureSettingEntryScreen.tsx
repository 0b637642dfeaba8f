import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { CardRow } from '#/components/groundPage/CardRow';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { amountWithCurrency } from '#/components/numbers/money';
import { useHotline } from '#/core/device/useHotline';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { switchFeatureLock } from '../switchFeatureLock';
import { InfoDrawer } from './InfoDrawer';
import { InsightBox } from './InsightBox';
import { useProtections } from './useProtections';
import '../texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';

export function PaymentFeatureSettingEntryScreen({ route }: ScreenProps<'PaymentFeatureSettingEntry'>) {
  const { type } = route.params;
  const t = useTranslation();
  const hotline = useHotline();
  const { statusOf, balances } = useProtections();
  const { askToConfirm, changeModals } = useConfirmedChange();
  const { hasHiddenBalance } = useHideBalance();
  const warning = useIsVisible();
  const { isOn, isLoading, hasError, refetch } = statusOf(type);

  function unlock() {
    warning.hide();
    if (type === 'zuzuvOvuv') return;
    askToConfirm({
      title: t('settings.paymentFeature.unlock.title'),
      cancelLabel: t('common.cta.cancel'),
      keyValues: [
        { keyTitle: t(`settings.paymentFeature.${type}.title`), value: t('settings.paymentFeature.unlock.change') },
      ],
      send: () => switchFeatureLock(type, false),
      success: { title: t(`settings.paymentFeature.${type}.unlocked`) },
    });
  }

  function getButton(): ButtonRecord {
    const open = NavigationService.navigateWithParams;
    if (type === 'zuzuvOvuv') {
      return {
        label: t('settings.paymentFeature.zuzuvOvuv.lock'),
        onPress: () => open(Routes.ZuzuvOvuvLockFlowDirect),
      };
    }
    return isOn
      ? { label: t('settings.paymentFeature.unlock'), type: 'secondary', onPress: warning.show }
      : { label: t('settings.paymentFeature.lock'), onPress: () => open(Routes.PaymentFeatureLockFlow, { type }) };
  }

  function renderBody() {
    if (isLoading) return <FullscreenLoadingWheel />;
    if (hasError) return <FullscreenError refetch={refetch} />;
    return (
      <StepTemplate primaryBtn={getButton()}>
        <View style={styles.status}>
          <CircleView size={72} backgroundColor={isOn ? Colors.State.negative : Colors.Primary.brand}>
            <Icon name={isOn ? 'lockOn' : 'lockOff'} size={32} color={Colors.Primary.white} />
          </CircleView>
          <Text type="H2MediumBlack" role="heading" textAlign="center" mt="S">
            {t(`settings.paymentFeature.${type}.title`)}
          </Text>
          <Text type="BodyLightGrey700" textAlign="center">
            {t(`settings.paymentFeature.${type}.${isOn ? 'whileOn' : 'whileOff'}`)}
          </Text>
        </View>
        {type === 'zuzuvOvuv' && isOn && (
          <Card disableShadow>
            <DividedRows>
              {balances.map(({ denomination, balance }) => (
                <CardRow
                  key={denomination}
                  leftIcon="lockOn"
                  title={
                    hasHiddenBalance ? `${HIDDEN_AMOUNT} ${denomination}` : amountWithCurrency(balance, denomination)
                  }
                  rightIcon="chevronForward"
                  onPress={() => NavigationService.navigateWithParams(Routes.ZuzuvOvuvAccount, { denomination })}
                />
              ))}
            </DividedRows>
          </Card>
        )}
        <InsightBox
          title={t('settings.paymentFeature.insight.title')}
          description={t(`settings.paymentFeature.${type}.insight`)}
          buttonLabel={t('settings.paymentFeature.insight.button')}
        />
      </StepTemplate>
    );
  }

  return (
    <GroundPage>
      {renderBody()}
      <InfoDrawer
        drawer={warning}
        title={t('settings.paymentFeature.scam.title')}
        description={t('settings.paymentFeature.scam.description')}
        primaryBtn={{ label: t('settings.paymentFeature.scam.continue'), onPress: unlock }}
        secondaryBtn={hotline?.button}
      />
      {changeModals}
    </GroundPage>
  );
}

const styles = StyleSheet.create({ status: { alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.M } });
