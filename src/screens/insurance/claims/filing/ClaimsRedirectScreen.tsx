import '#/core/errors/codes/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { PageHeading } from '#/components/groundPage/PageHeading';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Icon } from '#/designKit/icon/Icon';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { ProductBadge } from '../../hub/rows/ProductBadge';
import { PageSections } from '../../policies/page/InsurancePage';
import { InsurerLogo } from '../../policies/page/InsurerLogo';
import { useClaimVisit } from './useClaimVisit';

const PAPERS = ['date', 'file'] as const;
const THINGS_TO_HAVE = [...PAPERS, 'camera'] as const;

export function ClaimsRedirectScreen({ route }: ScreenProps<'InsuranceRedirectClaimUrlScreen'>) {
  const { policyId, productId } = route.params;
  const t = useTranslation();
  const { open, state, hasOpened } = useClaimVisit(policyId);

  return (
    <GradientView colors={Gradients.Insurance.Background} style={styles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} />
      <PageSections>
        <View style={styles.logos}>
          <KivLogo tintColor={Colors.Primary.black} resizeMode="contain" style={styles.logo} />
          <View style={styles.chevrons}>
            <Icon name="ChevronDoubleUp" size={Spacings.L} color={Colors.Supporting.grey700} />
          </View>
          <InsurerLogo />
        </View>
        <Module moduleBodyStyle={styles.card}>
          <PageHeading
            title={t('insurance.claims.redirect.title')}
            description={t('insurance.claims.redirect.description', { policyId })}
          />
          {(productId === InsuranceProduct.LIFE ? PAPERS : THINGS_TO_HAVE).map((thing) => (
            <View key={thing} style={styles.thing}>
              <ProductBadge icon={thing} />
              <View style={styles.thingText}>
                <Text type="Label1MediumBlack">{t(`insurance.claims.redirect.${thing}`)}</Text>
              </View>
            </View>
          ))}
        </Module>
        <View style={styles.footer}>
          {state === 'failed' || state === 'ended' ? (
            <Text type="Label1MediumNegative" role="alert" textAlign="center">
              {t(state === 'ended' ? 'errors.FORBIDDEN.title' : 'insurance.claims.redirect.failed')}
            </Text>
          ) : (
            <Text type="Label2LightGrey700" aria-live="polite" textAlign="center">
              {t(hasOpened ? 'insurance.claims.redirect.waiting' : 'insurance.claims.redirect.footer')}
            </Text>
          )}
          <Button
            type={hasOpened ? 'secondary' : 'primary'}
            label={t(hasOpened ? 'insurance.claims.redirect.again' : 'insurance.claims.redirect.cta')}
            isLoading={state === 'opening'}
            onPress={open}
          />
        </View>
      </PageSections>
    </GradientView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.M, padding: Spacings.M },
  logo: { width: 56, height: 30 },
  chevrons: { transform: [{ rotate: '90deg' }] },
  card: { gap: Spacings.M },
  thing: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  thingText: { flex: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: Spacings.M },
});
