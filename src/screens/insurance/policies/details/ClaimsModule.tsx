import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateClaimUrlRedirectScreen } from '../../claims/navigateClaimUrlRedirectScreen';
import { ClaimsDisclaimer } from './ClaimsDisclaimer';

const PICTURE_SIZE = 104;

type Props = { policyId: string; productId: string; planId?: string; showClaimsDisclaimer?: boolean };

export function ClaimsModule({ policyId, productId, planId, showClaimsDisclaimer = true }: Props) {
  const t = useTranslation();
  const claim = () => navigateClaimUrlRedirectScreen(policyId, { source: 'PolicyDetailsPage', planId, productId });

  return (
    <View style={styles.stack}>
      <Module>
        <Image aria-hidden source={getImage('insuranceClaim')} resizeMode="contain" style={styles.picture} />
        <Text type="H3MediumBlack" role="heading">
          {t('insurance.claimsModule.title')}
        </Text>
        <View style={styles.beside}>
          <Text type="Label1LightBlack" numberOfLines={2} mt="XS" mb="M">
            {t('insurance.claimsModule.description')}
          </Text>
        </View>
        <View style={styles.button}>
          <Button type="primary" size="SM" label={t('insurance.claimsModule.cta')} onPress={claim} />
        </View>
      </Module>
      {showClaimsDisclaimer && <ClaimsDisclaimer />}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { zIndex: 0 },
  picture: { position: 'absolute', right: Spacings.S, bottom: Spacings.M, width: PICTURE_SIZE, height: PICTURE_SIZE },
  beside: { width: '60%' },
  button: { flexDirection: 'row' },
});
