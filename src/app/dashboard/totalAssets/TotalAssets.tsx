/*
 * Builds the expandable block of the dashboard's headline: a toggle button, two lines with the
 * total balance and total assets, and the carousel of summary cards. The collapsed flag lives here
 * and goes to both the button and Collapsible, so they change together. The theme is passed down
 * for the texts, icons and dots that lie directly on the dashboard's background.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSideMargin } from '#/app/dashboard/home/useSideMargin';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { TotalAssetsTooltip } from '#/domain/accounts/balance/TotalAssetsTooltip';
import { AccountListCard } from './AccountListCard';
import { CardsCarousel } from './CardsCarousel';
import { CashFlowSummaryCard } from './CashFlowSummaryCard';
import { Collapsible } from './Collapsible';
import { SpendingSummaryCard } from './SpendingSummaryCard';
import { TOTAL_BALANCE_HEIGHT, TotalBalance } from './TotalBalance';
import { ViewAccountsButton } from './ViewAccountsButton';
import '#/domain/accounts/balance/texts';

/**
 * These are only element descriptions; the components mount, and run their queries, when
 * Collapsible renders the carousel. Being constant, the elements also stay the same between
 * renders of TotalAssets.
 */
const CARDS = [
  { key: 'AccountListCard', content: <AccountListCard /> },
  { key: 'SpendingSummaryCard', content: <SpendingSummaryCard /> },
  { key: 'CashFlowSummaryCard', content: <CashFlowSummaryCard /> },
];

type Props = { theme: SurfaceTheme; isLoading: boolean; balance?: number; assets?: number };

/** What the headline is made of. It starts collapsed, and its cards ask the bank for nothing until it is opened. */
export function TotalAssets({ theme, isLoading, balance, assets }: Props) {
  const t = useTranslation();
  // Closing unmounts the carousel once the animation is over, so the block opens again on the
  // first card.
  const [isCollapsed, setIsCollapsed] = useState(true);
  const tooltip = useIsVisible();
  // The two lines are inset by XS more than the cards, which use the bare side margin.
  const marginHorizontal = useSideMargin() + Spacings.XS;
  // Shared by both totals, so they load together and look alike. The const assertion keeps the
  // font names as literals, which the font props require.
  const total = { theme, isLoading, fontType: 'H4BoldBlack', currencyFontType: 'Label1LightGrey700' } as const;

  return (
    <View>
      <ViewAccountsButton theme={theme} isCollapsed={isCollapsed} onPress={() => setIsCollapsed(!isCollapsed)} />

      <Collapsible isCollapsed={isCollapsed}>
        <View style={{ marginHorizontal }}>
          <TotalLine theme={theme} label={t('accounts.general.liveBalance.totalBalance')}>
            <TotalBalance {...total} totalAmount={balance} />
          </TotalLine>
          <TotalAssetsTooltip isVisible={tooltip.isVisible} hideTooltip={tooltip.hide}>
            <TotalLine theme={theme} label={t('accounts.general.liveBalance.totalAsset')} onInfoPress={tooltip.show}>
              <TotalBalance {...total} totalAmount={assets} />
            </TotalLine>
          </TotalAssetsTooltip>
        </View>
        <CardsCarousel theme={theme} cards={CARDS} />
      </Collapsible>
    </View>
  );
}

type LineProps = { theme: SurfaceTheme; label: string; onInfoPress?: () => void; children: ReactNode };

/**
 * The info icon appears only if a handler is given, which here is the total assets line. Its
 * accessibility label is the title of the tooltip it opens.
 */
function TotalLine({ theme, label, onInfoPress, children }: LineProps) {
  const t = useTranslation();
  const isDark = theme === 'dark';

  return (
    <View style={styles.line}>
      <Text type={isDark ? 'Label1LightGrey200' : 'Label1LightGrey700'}>{label}</Text>
      {onInfoPress && (
        <TouchableIcon
          iconName="moreInfo"
          accessibilityLabel={t('accounts.general.liveBalance.totalAsset.tooltip.title')}
          size={16}
          color={isDark ? Colors.Supporting.grey200 : Colors.Supporting.grey700}
          onPress={onInfoPress}
        />
      )}
      <View style={styles.amount}>{children}</View>
    </View>
  );
}

/**
 * The line is as high as TotalBalance's skeleton, so nothing moves when the amount replaces it.
 * The auto margin holds the amount at the right edge, with or without an icon.
 */
const styles = StyleSheet.create({
  line: { height: TOTAL_BALANCE_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  amount: { marginLeft: 'auto' },
});
