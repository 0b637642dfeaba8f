/*
 * Renders the hub's row of action buttons, with page dots under it and the menus that two of the
 * buttons open. A table maps each key to what its press does, and a key without an action gets no
 * button. Most buttons navigate straight away. “Move money” needs the cash account's id, so one
 * visibility flag stands for the customer's wish and the props decide whether that shows as a busy
 * button, an error popup or the menu of currencies. “More” opens a drawer whose items come from
 * useMoreMenuItems.
 */
import '#/core/errors/texts';
import '../texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CoreViewsContext } from '#/core/views/CoreViewsContext';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { MoreSubMenuItems } from './MoreSubMenuItems';
import { useMoreMenuItems } from './useMoreMenuItems';
import { usePagination } from './usePagination';

/**
 * The order here is the order of the buttons, as the row is built from this object's values. Each
 * value is also the end of a text key, 'investments.hub.home.action.…', so a new or renamed key
 * needs its text too.
 */
export const ActionButtonKey = {
  ipo: 'ipo',
  moveMoney: 'moveMoney',
  trade: 'trade',
  systematicInvestmentPlan: 'systematicInvestmentPlan',
  profile: 'profile',
  corporateActions: 'corporateActions',
  documents: 'documents',
  more: 'more',
} as const;
export type ActionButtonKey = (typeof ActionButtonKey)[keyof typeof ActionButtonKey];

/**
 * The Record type makes a missing icon a compile error when a key is added.
 */
const ICONS: Record<ActionButtonKey, KivIconName> = {
  ipo: 'IPO',
  moveMoney: 'moneyMove',
  trade: 'Stocks',
  systematicInvestmentPlan: 'recurringPayment',
  profile: 'user',
  corporateActions: 'promotions',
  documents: 'file',
  more: 'moreHz',
};

type Props = {
  /** Unknown until the cash has been read. */
  tmAccountId: string | undefined;
  /**
   * The status of the query that tmAccountId comes from. The two are read together: no id while
   * loading means wait, no id otherwise means failure.
   */
  cash: QueryStatus;
  availableIpoCount: number;
  /**
   * Passed on to the “More” menu, whose stock transfer item asks it before it navigates.
   */
  canTransferOut: () => Promise<boolean>;
};

export function HomeActionPanel({ tmAccountId, cash, availableIpoCount, canTransferOut }: Props) {
  const t = useTranslation();
  const { ErrorPopup } = use(CoreViewsContext);
  const { getResponsiveValue } = useDimensions();
  const hasIpos = useIsCustomerFeatureFlagEnabled('invest_ipo');
  // The number of pages is the measured row width divided by the screen width, rounded up. Before
  // the first layout it is 0, and an empty view holds the dots' place. On a 390 wide screen a row
  // of 390 gives 1 page and no dots, and a row of 975 gives 3.
  const pagination = usePagination();
  const moreMenu = useIsVisible();
  // Says that the customer wants the cash menu, not that it is on screen. It stays set while the
  // cash loads or is retried, so the menu opens without another press; only closing the menu or
  // the popup clears it.
  const cashMenu = useIsVisible();
  const moreMenuItems = useMoreMenuItems(canTransferOut);
  // Pressed, but no account to show yet. With the cash still loading this makes the button busy;
  // otherwise it shows the error popup.
  const isWaitingForCash = cashMenu.isVisible && !tmAccountId;

  // An undefined entry leaves the button out of the row. Only the offerings can be missing, when
  // their flag is off.
  const actions: Record<ActionButtonKey, (() => void) | undefined> = {
    ipo: hasIpos ? () => NavigationService.navigateWithParams(Routes.InvestmentsIpoHub) : undefined,
    moveMoney() {
      cashMenu.show();
      // After an earlier failure the press itself tries again. If the account is known, a failed
      // refetch doesn't matter here and the menu opens with the id at hand.
      if (cash.hasError && !tmAccountId) void cash.refetch();
    },
    trade: () => NavigationService.navigateWithParams(Routes.InvestmentsSearchStocks),
    systematicInvestmentPlan: () => NavigationService.navigateWithParams(Routes.InvestmentRulesV2),
    profile: () => NavigationService.navigateWithParams(Routes.InvestmentsProfileHub),
    corporateActions: () => NavigationService.navigateWithParams(Routes.InvestmentsVoluntaryCorporateActionsHub),
    documents: () => NavigationService.navigateWithParams(Routes.InvestmentsDocumentHubScreen),
    more: moreMenu.show,
  };
  // Drops the keys without an action before the row is laid out, so that the first and last
  // paddings go to buttons that are there. Without the offerings, “Move money” is at index 0 and
  // gets the first one.
  const shown = Object.values(ActionButtonKey).flatMap((key) => {
    const onPress = actions[key];
    return onPress ? [{ key, onPress }] : [];
  });

  return (
    <View style={styles.panel}>
      <SidewaysScrollView ref={pagination.scrollViewRef} scrollEventThrottle={16} onScroll={pagination.onScroll}>
        <View style={styles.row} onLayout={pagination.onContentLayout}>
          {shown.map(({ key, onPress }, index) => (
            <View
              key={key}
              style={[
                { width: getResponsiveValue(70), paddingHorizontal: getResponsiveValue(2) },
                index === 0 && styles.first,
                index === shown.length - 1 && styles.last,
              ]}
            >
              <ActionButton
                icon={ICONS[key]}
                label={t(`investments.hub.home.action.${key}`)}
                isLoading={key === ActionButtonKey.moveMoney && isWaitingForCash && cash.isLoading}
                onPress={onPress}
              />
              {key === ActionButtonKey.ipo && availableIpoCount > 0 && (
                <CountBadge count={availableIpoCount} style={styles.badge} />
              )}
            </View>
          ))}
        </View>
      </SidewaysScrollView>
      {pagination.numPages !== 1 && (
        <View style={styles.dots}>
          {pagination.numPages > 1 && (
            <CarouselPagination
              count={pagination.numPages}
              index={pagination.paginationIndex}
              variant="dark"
              onSelect={pagination.onPaginationDotPress}
            />
          )}
        </View>
      )}
      {tmAccountId && (
        <MoreMenuModal
          isVisible={cashMenu.isVisible}
          title={t('investments.hub.home.moveMoney.title')}
          onClose={cashMenu.hide}
          menuItems={[CurrencyCode.HKD, CurrencyCode.USD].map((currencyCode) => ({
            name: t('investments.portfolio.portfolioValue.ICA.currency', { currency: currencyCode }),
            // The menu is rendered only when there is an id, so the route gets a real one. Both
            // currencies lead to the same account and differ only in the currency code.
            onPress: () =>
              NavigationService.navigateWithParams(Routes.InvestmentsCashAccountDetails, { currencyCode, tmAccountId }),
          }))}
        />
      )}
      <ErrorPopup
        isVisible={isWaitingForCash && !cash.isLoading}
        title={t('investments.hub.home.moveMoney.failed')}
        description={t('common.general.errorDialog.genericDescription')}
        primaryButton={{ label: t('common.tryAgain'), onPress: () => void cash.refetch() }}
        secondaryButton={{ label: t('common.cta.close'), onPress: cashMenu.hide }}
        onDismiss={cashMenu.hide}
      />
      <ScrollViewDrawer
        isVisible={moreMenu.isVisible}
        title={t('investments.hub.home.more.title')}
        onDismiss={moreMenu.hide}
      >
        <MoreSubMenuItems moreMenuItems={moreMenuItems} moreMenuManager={moreMenu} />
      </ScrollViewDrawer>
    </View>
  );
}

/**
 * The badge lies over its button, so it takes no touches itself; otherwise a tap on the count
 * would not reach the button.
 */
const styles = StyleSheet.create({
  panel: { marginTop: Spacings.M },
  // The badge stands out at the top, and a list that scrolls cuts off what does.
  row: { flexDirection: 'row', paddingHorizontal: Spacings.S, paddingTop: Spacings.XS },
  first: { paddingLeft: Spacings.S },
  last: { paddingRight: Spacings.S },
  badge: { top: -4, right: 14, pointerEvents: 'none' },
  // Their place is kept while the row is measured.
  dots: { marginTop: Spacings.SM, minHeight: 8 },
});
