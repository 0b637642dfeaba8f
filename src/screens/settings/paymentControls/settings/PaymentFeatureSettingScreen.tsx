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
    return (
      <Card disableShadow>
        <CardRow
          leftIcon={ICONS[type]}
          titleDefaultFontType="Label1MediumBlack"
          title={t(`settings.paymentFeature.${type}.title`)}
          description={t(`settings.paymentFeature.${type}.summary`)}
          rightComponent={
            isLoading || hasError ? undefined : (
              <Pill
                type={isOn ? PillType.POSITIVE : undefined}
                text={t(isOn ? 'settings.paymentFeature.on' : 'settings.paymentFeature.off')}
              />
            )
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
