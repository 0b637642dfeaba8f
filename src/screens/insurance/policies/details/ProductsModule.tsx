/*
 * Shows what a product covers as a heading, a description and bullet points in one module, with an
 * optional link to the plan and an optional claims disclaimer beneath.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { InsuranceProductBulletPoints } from '../../accident/cover/InsuranceProductBulletPoints';
import { CenteredLink } from '../page/CenteredLink';
import { ClaimsDisclaimer } from './ClaimsDisclaimer';

/**
 * Both flags count as off when omitted, leaving just the coverage module. The handler is used by
 * the plan link alone, so passing it without includeViewPlan has no effect.
 */
type Props = { onPress?: () => void; includeViewPlan?: boolean; showClaimsDisclaimer?: boolean };

export function ProductsModule({ onPress, includeViewPlan, showClaimsDisclaimer }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.stack}>
      <Module>
        <Text type="H3MediumBlack" role="heading">
          {t('insurance.policyDetails.coverageDetails.title')}
        </Text>
        <Text type="Label1LightGrey700" mb="M">
          {t('insurance.policyDetails.coverageDetails.description')}
        </Text>
        <InsuranceProductBulletPoints />
        {includeViewPlan && <CenteredLink label={t('insurance.productsModule.viewPlan')} onPress={onPress} />}
      </Module>
      {showClaimsDisclaimer && <ClaimsDisclaimer />}
    </View>
  );
}

const styles = StyleSheet.create({ stack: { zIndex: 0 } });
