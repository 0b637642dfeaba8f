import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { CardRow } from '#/components/groundPage/CardRow';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Pill, PillType } from '#/designKit/pill/Pill';
import type { PAYMENT_SETTING_TYPE } from '../feature';
import { useIsZuzuvOvuvShown } from './useIsZuzuvOvuvShown';
import { useProtections } from './useProtections';
import '../texts';

const ICONS = { payeeRegistrationLock: 'people', transferLimitAdjust: 'security', zuzuvOvuv: 'lockOn' } as const;

export function PaymentFeatureSettingScreen() {
  const t = useTranslation();
  const { statusOf } = useProtections();
  const { isZuzuvOvuvShown, hasZuzuvOvuvAccounts } = useIsZuzuvOvuvShown();

  function renderProtection(type: PAYMENT_SETTING_TYPE) {
    const { isOn, isLoading, hasError } = statusOf(type);
    const isUnknown = isLoading || hasError;
    return (
      <Card disableShadow>
        <CardRow
          leftIcon={ICONS[type]}
          titleDefaultFontType="Label1MediumBlack"
          title={t(`settings.paymentFeature.${type}.title`)}
          description={t(`settings.paymentFeature.${type}.summary`)}
          rightComponent={
            // Its room is there from the start, or the texts would wrap anew.
            <View style={isUnknown && styles.unknown} aria-hidden={isUnknown}>
              <Pill
                type={isOn && !isUnknown ? PillType.POSITIVE : undefined}
                text={t(isOn ? 'settings.paymentFeature.on' : 'settings.paymentFeature.off')}
              />
            </View>
          }
          rightIcon="chevronForward"
          onPress={() => NavigationService.navigateWithParams(Routes.PaymentFeatureSettingEntry, { type })}
        />
      </Card>
    );
  }

  return (
    <GroundPage>
      <StepTemplate>
        <PageHeading
          title={t('settings.paymentFeature.title')}
          description={t('settings.paymentFeature.description')}
        />
        {renderProtection('payeeRegistrationLock')}
        {renderProtection('transferLimitAdjust')}
        {(isZuzuvOvuvShown || hasZuzuvOvuvAccounts) && renderProtection('zuzuvOvuv')}
      </StepTemplate>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ unknown: { opacity: 0 } });
