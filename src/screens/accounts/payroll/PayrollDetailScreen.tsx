/*
 * Shows a customer the account details to pass on to an employer: a short explanation in a white
 * frame, with the account card below it. It fetches nothing itself and takes no parameters.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { KivAccountCard } from '#/domain/payments/receiving/KivAccountCard';
import { ScrollPage } from '../detail/ScrollPage';
import './texts';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export function PayrollDetailScreen() {
  const t = useTranslation();
  return (
    <ScrollPage title={t('accounts.payroll.detail.title')}>
      <View style={styles.frame}>
        <Image aria-hidden source={getImage('questionOccupation')} resizeMode="contain" style={styles.picture} />
        <Text type="Label1LightBlack">{t('accounts.payroll.detail.description')}</Text>
      </View>
      <KivAccountCard />
    </ScrollPage>
  );
}

/**
 * The picture starts 50 down yet is as tall as the frame, so in a frame 140 high it would run from
 * 50 to 190. The hidden overflow cuts it off at the frame's lower edge.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: 140,
    overflow: 'hidden',
    padding: Spacings.L,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  // Its upper part stays white for the text.
  picture: { position: 'absolute', top: 50, left: 0, width: '100%', height: '100%', opacity: 0.3 },
});
