/*
 * Lays out an account's screen: a picture fixed at the top, a navigation bar, and a scrolling
 * column with the header, the action buttons, the caller's own content and the list of activities.
 * The caller supplies the data, and props that the frame does not name itself go on to the header.
 * An error replaces the entire screen. The header reads the same hiding hook as the frame, so its
 * button also masks the amounts in the list.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import type { ActionButtonProps } from '#/components/pressableCard/ActionButton';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { ActivityListCard } from '../list/ActivityListCard';
import type { ActivityListFilter } from '../list/ActivityListFilter';
import { AccountHeader, type AccountHeaderProps } from './AccountHeader';
import { AccountActionsModuleV2 } from './actionsModules';
import { HeaderBackgroundView } from './HeaderBackgroundView';

/** Reaches below the header on the shortest phone too. */
const MIN_BACKGROUND_HEIGHT = 420;

export type AccountDetailFrameProps = AccountHeaderProps & {
  hasError: boolean;
  refetchQueries: () => Promise<unknown>;
  /** Absent while the account loads. */
  id: string | undefined;
  /**
   * Decides two things: no account id is given for finding a photo, and the activities are
   * narrowed to one currency.
   */
  isMainAccount?: boolean;
  name: string;
  backgroundPattern: BackgroundPatternType;
  avatar?: string | null;
  actionsModuleProps: readonly ActionButtonProps[];
  actionButtonModuleButtonComponent?: ReactNode;
  menuItems: readonly MenuItem[];
  /** The header may still grow, so what stands below it does not show yet. */
  isHeaderGrowing?: boolean;
  /** Stands above the account's activity. */
  children?: ReactNode;
  below?: ReactNode;
};

/**
 * What the activity filter is made from. A goal `g1` gives only its id, while a main account `m1`
 * in USD gives the id and the currency, or the page of each currency would list the activities of
 * them all. Without an id there is no filter yet.
 */
type Account = Pick<AccountDetailFrameProps, 'id' | 'isMainAccount' | 'currencyCode'>;

/** The main account's currencies share its id. */
export const activitiesOf = ({ id, isMainAccount, currencyCode }: Account): ActivityListFilter | undefined =>
  id ? { accountIds: [id], ...(isMainAccount && { currency: currencyCode }) } : undefined;

/** The frame of every account's own screen. Its cards slide up over the account's picture, which stays in place. */
export function AccountDetailFrame({
  hasError,
  refetchQueries,
  id,
  isMainAccount,
  name,
  backgroundPattern,
  avatar,
  actionsModuleProps,
  actionButtonModuleButtonComponent,
  menuItems,
  isHeaderGrowing,
  children,
  below,
  ...header
}: AccountDetailFrameProps) {
  const { height } = useDimensions();
  // One margin for the buttons and the cards, so that their edges line up.
  const paddingHorizontal = useCardMargin();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const { hasHiddenAccountBalance } = useHideAccountBalance();

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (hasError) return <FullscreenError withNavbar refetch={refetchQueries} />;

  // The picture comes first and is positioned absolutely, so the later siblings are drawn over it.
  // It takes half the window but at least 420 points: 450 of 900, yet 420 of 667. While the header
  // grows, actions and cards get `display: 'none'`, which takes them out of the layout but keeps
  // them mounted, with their state.
  return (
    <View style={styles.screen}>
      <View style={styles.background}>
        <HeaderBackgroundView
          // Only goals have photos to look for.
          accountId={isMainAccount ? undefined : id}
          avatar={avatar}
          backgroundPattern={backgroundPattern}
          height={Math.max(height / 2, MIN_BACKGROUND_HEIGHT)}
        />
      </View>
      <TopNavBar
        theme="light"
        leftComponent={BackButtonProps}
        centerComponent={name}
        rightComponent={menuItems.length > 0 && { icon: 'moreHz', onPress: openMoreMenu }}
      />
      <GeneralPullToRefresh>
        <ScrollView contentContainerStyle={styles.content}>
          <AccountHeader {...header} />
          <View style={[styles.actions, { paddingHorizontal }, isHeaderGrowing && styles.waiting]}>
            <View style={styles.strip} />
            <AccountActionsModuleV2 buttons={actionsModuleProps} bottomComponent={actionButtonModuleButtonComponent} />
          </View>
          <View style={[styles.cards, { paddingHorizontal }, isHeaderGrowing && styles.waiting]}>
            {children}
            <ActivityListCard
              filter={activitiesOf({ id, isMainAccount, currencyCode: header.currencyCode })}
              areAmountsHidden={hasHiddenAccountBalance}
              below={below}
            />
          </View>
        </ScrollView>
      </GeneralPullToRefresh>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </View>
  );
}

/**
 * One colour for screen, strip and cards, so that they look like a single sheet over the picture.
 */
const { background } = Colors.Supporting;

/**
 * The strip starts some way down the actions area, which leaves the picture visible behind its
 * upper part and plain colour behind the rest. Being absolute it takes no room, and being rendered
 * before the buttons it lies behind them. A short list needs both `flexGrow`: the content fills
 * the scroll view and the cards fill the content, so no picture shows below them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: background },
  background: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flexGrow: 1 },
  actions: { paddingBottom: Spacings.L },
  // Reaches a point further, or the picture would show through the seam.
  strip: {
    position: 'absolute',
    top: Spacings.XXL + Spacings.M,
    bottom: -1,
    left: 0,
    right: 0,
    backgroundColor: background,
  },
  cards: {
    flexGrow: 1,
    gap: Spacings.L,
    paddingBottom: Spacings.ML + iPhoneXPadding('sm'),
    backgroundColor: background,
  },
  waiting: { display: 'none' },
});
