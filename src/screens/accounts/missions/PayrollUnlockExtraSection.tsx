/*
 * Fills the payroll section with further things to do: the payroll action buttons, then rows that
 * lead to other products. The rows come from a fixed list, and the loading flag of the bonus query
 * decides whether they show a skeleton or their content.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PayrollActionButtons } from '../payroll/PayrollActionButtons';
import { ActionModuleKey, onExploreButtonPress } from '../payroll/payrollActions';
import { useCasaMissionBonusV2 } from './useCasaMissionBonusV2';

/**
 * Height of the skeleton bar that stands in for a row's icon and texts.
 */
const EXPLORE_MORE_BUTTON_LOADING_HEIGHT = 48;

/**
 * The order here is the order on screen. The item's value becomes part of the text keys, so a new
 * entry needs a title and a description under `explore.<value>`. `as const` keeps the literal
 * types, which lets the icon names pass as KivIconName.
 */
const EXPLORE_ITEMS = [
  { item: ActionModuleKey.Ramplet, prefixIcon: 'barChart' },
  { item: ActionModuleKey.TimeDeposit, prefixIcon: 'timer' },
  { item: ActionModuleKey.Investment, prefixIcon: 'investments' },
] as const;

/**
 * Reads the loading flag from the hook itself, so the parent has no props to pass.
 */
export function PayrollUnlockExtraSection() {
  const t = useTranslation();
  const { isLoading } = useCasaMissionBonusV2();
  return (
    <>
      <Divider my="M" />
      <Text type="H4BoldBlack" role="heading" mb="M">
        {t('accounts.deposit.missionBonus.payrollUnlocked.whatElseHeader')}
      </Text>
      <PayrollActionButtons />
      <Text type="H4BoldBlack" role="heading" mt="L">
        {t('accounts.deposit.missionBonus.payrollUnlocked.exploreHeader')}
      </Text>
      {EXPLORE_ITEMS.map((entry) => (
        <ExploreMoreButton key={entry.item} {...entry} loading={isLoading} />
      ))}
    </>
  );
}

/**
 * One row for both states: the pressable wrapper stays the same and its content is swapped. A
 * press calls onExploreButtonPress with the item, during loading too.
 */
function ExploreMoreButton({
  item,
  prefixIcon,
  loading,
}: {
  item: ActionModuleKey;
  prefixIcon: KivIconName;
  loading: boolean;
}) {
  const t = useTranslation();
  // Looked up before the loading check because the skeleton needs it as well: with no text on
  // screen, the title becomes the aria-label. Once loaded, the label is dropped and the visible
  // texts speak for the row.
  const title = t(`accounts.deposit.missionBonus.explore.${item}.title`);
  return (
    <PressableOpacity
      aria-label={loading ? title : undefined}
      onPress={() => onExploreButtonPress(item)}
      viewStyle={styles.row}
    >
      {loading ? (
        <RectangleLoadingSkeleton width="100%" height={EXPLORE_MORE_BUTTON_LOADING_HEIGHT} borderRadius="xl" />
      ) : (
        <>
          <Icon name={prefixIcon} size={24} color={Colors.Primary.brand} />
          <View style={styles.texts}>
            <Text type="Label1MediumBlack">{title}</Text>
            <Text type="Label2LightGrey700">{t(`accounts.deposit.missionBonus.explore.${item}.description`)}</Text>
          </View>
          <Icon name="chevronForward" size={Spacings.M} color={Colors.Primary.black} />
        </>
      )}
    </PressableOpacity>
  );
}

/**
 * The texts take the free width, so the chevron sits at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.SM },
  texts: { flex: 1 },
});
