import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { amountWithCurrency } from '#/components/numbers/money';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';
import { MCVAdditionalLimitOption } from './depositOptions/DepositOption';
import { MCVDepositOptions } from './depositOptions/MCVDepositOptions';
import { useUnlockSameNameLimit } from './useUnlockSameNameLimit';
import './texts';

export function MCVAdditionalInwardOutwardLimitScreen() {
  const t = useTranslation();
  const { data, hasError, refetch } = useMcvTransferRestrictionDetails();
  const { unlock, changeModals } = useUnlockSameNameLimit();
  const [option, setOption] = useState<MCVAdditionalLimitOption>(MCVAdditionalLimitOption.AUM);
  const limits = data?.limits;
  if (!limits && (hasError || data)) return <FullscreenError withNavbar refetch={refetch} />;

  const [balance = 0, threshold = 0] =
    option === MCVAdditionalLimitOption.AUM
      ? [limits?.aumBalance, limits?.aumThreshold]
      : [limits?.timeDepositBalance, limits?.timeDepositThreshold];
  const missing = Decimal.sub(threshold, balance).toNumber();
  const inHkd = (amount: number) => amountWithCurrency(amount, 'HKD');

  function getFooter() {
    if (missing <= 0) return t('payment.sameNameTransfer.additional.eligible');
    const hint = balance > 0 ? 'missing' : 'none';
    return t(`payment.sameNameTransfer.additional.${hint}`, { amount: inHkd(missing) });
  }

  return (
    <GroundPage>
      <StepTemplate
        primaryBtn={{
          label: t('payment.sameNameTransfer.unlockBtn.label'),
          isDisabled: !limits || missing > 0,
          onPress: () => limits && unlock(limits.additional.amount, option),
        }}
      >
        <PageHeading
          title={t('payment.sameNameTransfer.additional.title')}
          description={t('payment.sameNameTransfer.additional.options')}
        />
        <TapToggle
          options={Object.values(MCVAdditionalLimitOption).map((key) => ({
            ...commonTabOptionConfig,
            key,
            label: t(`payment.sameNameTransfer.option.${key}`),
          }))}
          selectedKey={option}
          onPressTap={setOption}
        />
        <Card disableShadow py="M" px="M">
          {limits ? (
            <View style={styles.balance}>
              <Text type="Label1LightGrey700" textAlign="center">
                {t(`payment.sameNameTransfer.option.${option}.balance`, { amount: inHkd(threshold) })}
              </Text>
              <Text type="H2MediumBlack" textAlign="center" hasTabularFigures>
                {inHkd(balance)}
              </Text>
              <Text type="Label1MediumBrand" textAlign="center">
                {getFooter()}
              </Text>
            </View>
          ) : (
            <AumBalanceLoadingSkeleton />
          )}
        </Card>
        <MCVDepositOptions option={option} />
      </StepTemplate>
      {changeModals}
    </GroundPage>
  );
}

function AumBalanceLoadingSkeleton() {
  return (
    <View style={styles.skeleton}>
      <RectangleLoadingSkeleton width={200} height={20} borderRadius="circular" />
      <RectangleLoadingSkeleton width={100} height={40} borderRadius="circular" />
      <RectangleLoadingSkeleton width={200} height={20} borderRadius="circular" />
    </View>
  );
}

const styles = StyleSheet.create({
  balance: { minHeight: 100, justifyContent: 'center', gap: Spacings.XS },
  skeleton: { height: 100, alignItems: 'center', justifyContent: 'space-between' },
});
