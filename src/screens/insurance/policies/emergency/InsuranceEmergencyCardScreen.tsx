import './texts';
import '../details/texts';
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { sharePicture } from '#/core/device/sharePicture';
import { openUrlIfPossible } from '#/core/device/urls';
import type { ScreenProps } from '#/core/navigation/routes';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import { useGetPolicyListItemProps } from '../../hub/rows/getPolicyListItemProps';
import { CopyableValue } from '../page/CopyableValue';
import { PageSections } from '../page/InsurancePage';
import { InsurerLogo } from '../page/InsurerLogo';
import { DefaultContent, HomeContent, Remark } from './emergencyContents';

const HOTLINE = '+852 5550 0911';
const CARD_COLORS = [Colors.Gradients.DarkBlue, Colors.Primary.blue] as const;

/** Asks the bank for nothing, so that it opens on a bad connection abroad. Saved, it needs neither app nor login. */
export function InsuranceEmergencyCardScreen({ route }: ScreenProps<'InsuranceEmergencyCardScreen'>) {
  const { policyId, productId } = route.params;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { title, icon } = useGetPolicyListItemProps(productId);
  const card = useRef<ComponentRef<typeof View>>(null);

  /** A browser needs a connection for it. */
  function save() {
    return sharePicture(card, `emergency-card-${policyId}.png`).catch((error: unknown) => {
      logInsuranceWarning(error);
      dispatch(showSnackbar({ message: t('insurance.emergencyCardScreen.saveFailed') }));
    });
  }

  const callButton = (
    <IconButton
      icon="phone"
      size={Spacings.ML}
      padding={Spacings.S}
      color={Colors.Primary.white}
      backgroundColor={Colors.Primary.brand}
      aria-label={t('insurance.emergencyCardScreen.call')}
      onPress={() => openUrlIfPossible(`tel:${HOTLINE.replaceAll(' ', '')}`)}
    />
  );

  return (
    <GroundPage title={t('insurance.emergencyCardScreen.title')}>
      <PageSections>
        <View ref={card} collapsable={false} style={styles.picture}>
          <GradientView colors={CARD_COLORS} style={styles.card}>
            <View style={styles.product}>
              <Icon name={icon} size={Spacings.L} color={Colors.Primary.white} />
              <Text type="Label1MediumWhite">{title}</Text>
            </View>
            <Text type="H2BoldWhite">{t('insurance.emergencyCardScreen.headline')}</Text>
            <View style={styles.foot}>
              <View>
                <Text type="Label2LightWhite">{t('insurance.policyDetails.mainModule.policyNumber')}</Text>
                <Text type="H4MediumWhite" hasTabularFigures>
                  {policyId}
                </Text>
              </View>
              <InsurerLogo isOnDark />
            </View>
          </GradientView>
          <Module>
            <CopyableValue label={t('insurance.emergencyCardScreen.hotline')} value={HOTLINE} accessory={callButton} />
            <Remark text={t('insurance.emergencyCardScreen.disclaimer')} />
            {productId === InsuranceProduct.HOME ? <HomeContent /> : <DefaultContent />}
          </Module>
        </View>
        <Text type="Label2LightGrey700" textAlign="center">
          {t('insurance.emergencyCardScreen.saveHint')}
        </Text>
        <Button type="secondary" size="LG" label={t('insurance.emergencyCardScreen.save')} onPress={save} />
      </PageSections>
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  picture: { gap: Spacings.L, backgroundColor: Colors.Supporting.background },
  card: { gap: Spacings.L, padding: Spacings.L, borderRadius: Theme.borderRadius.xl, overflow: 'hidden' },
  product: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
