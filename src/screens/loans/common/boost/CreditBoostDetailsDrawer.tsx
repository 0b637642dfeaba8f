/*
 * Shows a customer's credit boost in a drawer: what can be borrowed without it, what can be
 * borrowed with it, and the longest term. The caller owns the visibility and passes the figures,
 * and a loading wheel stands in while there are none. The two texts modules are imported for their
 * effect alone, so that the labels are defined before the drawer asks for them.
 */
import './texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CreditBoostFigures } from '#/domain/loans/boost/creditBoostRules';
import { inWholeHkd } from '../loanAmounts';

/**
 * Expects a value already formatted for display, since amounts and months are worded differently.
 */
function Figure({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.section}>
      <Text type="Label2LightGrey700">{label}</Text>
      <Text type="H3BoldBlack">{value}</Text>
    </View>
  );
}

type Props = { figures: CreditBoostFigures | undefined; isVisible: boolean; onDismiss: () => void };

/**
 * Everything but the figures is spread onto the drawer, so visibility and dismissal reach it
 * unchanged. The button calls the same onDismiss, which leaves the caller one place to close it.
 */
export function CreditBoostDetailsDrawer({ figures, ...drawer }: Props) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      {...drawer}
      title={t('loanOnCard.creditBoost.details.title')}
      contentContainerStyle={styles.content}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: drawer.onDismiss }}
    >
      {figures ? (
        <>
          <Text type="Label1LightBlack" my="SM">
            {t('loanOnCard.creditBoost.details.description')}
          </Text>
          <Figure
            label={t('loanOnCard.creditBoost.details.without')}
            value={inWholeHkd(figures.maxAmountToBorrowWithoutBoost)}
          />
          <Figure
            label={t('loanOnCard.creditBoost.details.with')}
            value={inWholeHkd(figures.maxAmountToBorrowWithBoost)}
          />
          <Figure
            label={t('loanOnCard.creditBoost.details.tenor')}
            value={t('loanOnCard.months', { tenor: figures.maxTenorForBoost })}
          />
        </>
      ) : (
        <View style={styles.loading}>
          <LoadingWheel />
        </View>
      )}
    </ScrollViewDrawer>
  );
}

/**
 * The fixed height keeps the drawer from collapsing around the wheel while the figures are
 * missing.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 48 },
  section: { marginVertical: Spacings.SM },
  loading: { height: 300, alignItems: 'center', justifyContent: 'center' },
});
