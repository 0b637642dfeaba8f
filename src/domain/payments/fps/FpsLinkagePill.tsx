import './texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCustomerFpsProxies } from './useGetCustomerFpsProxies';

/** Says that the main account can also be paid by FPS. Nothing while that is not known to be so. */
export function FpsLinkagePill() {
  const t = useTranslation();
  const { data } = useGetCustomerFpsProxies();
  if (!data?.customer.fpsProxies.length) return null;
  return <Pill type={PillType.POSITIVE} text={t('settings.fps.linked')} containerStyle={styles.pill} />;
}

const styles = StyleSheet.create({ pill: { alignSelf: 'flex-start', marginBottom: Spacings.S } });
