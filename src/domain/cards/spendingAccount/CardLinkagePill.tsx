import './texts';
import { StyleSheet } from 'react-native';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCardInfo } from '../data/useCardInfo';

/** Marks the main account while the card spends from it. */
export function CardLinkagePill() {
  const t = useTranslation();
  const { mainCard } = useCardInfo();
  if (mainCard?.cardLink.linkedAccountType !== LinkedAccountType.Main) return null;
  return <Pill type={PillType.POSITIVE} text={t('cards.linkagePill')} containerStyle={styles.pill} />;
}

const styles = StyleSheet.create({ pill: { alignSelf: 'flex-start', marginBottom: Spacings.S } });
