/*
 * Shows a drawer that lists what a customer still has to enable, with one button to go on. The
 * rows come from a fixed table, filtered by the flags in the requirements. Visibility, dismissal
 * and the button's action all belong to the parent, and nothing is stored here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { EnablementRequirements } from './enablement';

const ICON_SIZE = 20;

/**
 * The order here is the order on screen. The key type turns a misspelt flag into a compile error,
 * but a flag added to the requirements stays invisible until it gets a row here.
 */
const ROWS: readonly { requirement: keyof EnablementRequirements; icon: KivIconName; label: TextKey }[] = [
  {
    requirement: 'requireCryptoEtfPermission',
    icon: 'investCrypto',
    label: 'investments.stockDetails.permissionEnablement.crypto',
  },
  {
    requirement: 'requireDerivativesEtfPermission',
    icon: 'risk',
    label: 'investments.stockDetails.permissionEnablement.derivatives',
  },
  {
    requirement: 'requireSufficientLiquidityQuestion',
    icon: 'wallet',
    label: 'investments.stockDetails.permissionEnablement.liquidity',
  },
  {
    requirement: 'requireTradingExperienceQuestion',
    icon: 'education',
    label: 'investments.stockDetails.permissionEnablement.tradingExperience',
  },
];

export type PermissionEnablementModalProps = {
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * The component does not call onDismiss along with this, so hiding the drawer after the press is
   * left to the parent.
   */
  onPressCta: () => void;
  /**
   * Undefined gives no rows, while the description and button remain; with two of the flags true,
   * two rows appear.
   */
  requirements: EnablementRequirements | undefined;
};

/** Names what the customer has to enable before a purchase, and leads there. */
export function PermissionEnablementModal({
  isVisible,
  onDismiss,
  onPressCta,
  requirements,
}: PermissionEnablementModalProps) {
  const t = useTranslation();

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('investments.stockDetails.permissionEnablement.title')}
      onDismiss={onDismiss}
      contentContainerStyle={styles.content}
      primaryBtn={{ label: t('investments.stockDetails.permissionEnablement.cta'), onPress: onPressCta }}
    >
      <Text type="Label1LightBlack">{t('investments.stockDetails.permissionEnablement.description')}</Text>
      {ROWS.filter(({ requirement }) => requirements?.[requirement]).map(({ requirement, icon, label }) => (
        <View key={requirement} style={styles.row}>
          <Icon name={icon} size={ICON_SIZE} color={Colors.Primary.brand} />
          <View style={styles.label}>
            <Text type="Label1MediumBlack">{t(label)}</Text>
          </View>
        </View>
      ))}
    </ScrollViewDrawer>
  );
}

/**
 * The label takes the width left beside the icon, so a long text wraps there instead of running
 * past the edge.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  label: { flex: 1 },
});
