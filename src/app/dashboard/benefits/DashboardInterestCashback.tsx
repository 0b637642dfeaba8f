/*
 * Shows the customer's benefits on the dashboard as two or three tiles side by side. The rewards
 * hub flag and the kind of identity card decide how many, and the dark dashboard theme decides the
 * dividers or frames. Until the dashboard data is there, a single skeleton of the expected height
 * holds the place. The tiles mount after that, so their own hooks start then and may show
 * skeletons of their own.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Divider } from '#/designKit/divider/Divider';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { MaskedBorder } from '#/platform/masked/Masked';
import { useIsRewardsHub2Enabled } from '#/screens/rewards/hub/useIsRewardsHub2Enabled';
import '#/domain/customer/customerSlice';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { useDashboardTheme } from '../home/useDashboardTheme';
import { useIsNarrow } from '../home/useSideMargin';
import { CashbackBenefitIndicator, InterestBenefitIndicator, KivPickBenefitIndicator } from './BenefitIndicators';
import { BENEFIT_GRADIENT } from './benefitLook';

/**
 * Height of the pair, used for both its skeleton and its minimum height, so the content below
 * keeps its place when the tiles appear.
 */
const BENEFIT_INDICATOR_HEIGHT = 84;
const BENEFIT_INDICATOR_KIV_PICK_BOX_HEIGHT = 104;
/** On a narrow phone, where the interest takes a line more. Its room is kept while it loads. */
const NARROW_BOX_HEIGHT = 116;

/**
 * Gives 116 on a narrow phone and 104 otherwise. The skeleton and the row of three both read it,
 * so a change here reaches both.
 */
const useBoxHeight = () => (useIsNarrow() ? NARROW_BOX_HEIGHT : BENEFIT_INDICATOR_KIV_PICK_BOX_HEIGHT);

/** What the customer's money and spending earn. Holders of a mainland identity card have no KivPicks. */
export function DashboardInterestCashback() {
  const t = useTranslation();
  const isKivPlus = useDashboardTheme() === 'dark';
  const isCnidHolder = useTypedSelector(({ customer }) => customer.isCnidHolder);
  // Both conditions must hold: with the hub off, or for a holder of such a card, the pair is
  // shown.
  const hasKivPicks = useIsRewardsHub2Enabled() && !isCnidHolder;
  const isLoading = useIsLoadingDashboardData();
  const boxHeight = useBoxHeight();
  const height = hasKivPicks ? boxHeight : BENEFIT_INDICATOR_HEIGHT;
  // Both components take the same props, so the choice can be made once, before rendering.
  const Tiles = hasKivPicks ? ThreeTiles : TwoTiles;

  return (
    <View role="region" aria-label={t('dashboard.benefits')}>
      {isLoading ? (
        <RectangleLoadingSkeleton width="100%" height={height} borderRadius="l" />
      ) : (
        <Tiles isKivPlus={isKivPlus} />
      )}
    </View>
  );
}

/**
 * The two tiles lie on one shared gradient, clipped to the rounded corners of the row. The divider
 * stands at the bottom edge, and its taller variant reaches below that edge, where the row cuts it
 * off.
 */
function TwoTiles({ isKivPlus }: { isKivPlus: boolean }) {
  return (
    <SafeLinearGradient colors={BENEFIT_GRADIENT} style={styles.pair}>
      <InterestBenefitIndicator />
      <View style={isKivPlus ? styles.longDivider : styles.divider}>
        <Divider direction="vertical" type={isKivPlus ? 'kivPlus' : 'light'} />
      </View>
      <CashbackBenefitIndicator />
    </SafeLinearGradient>
  );
}

/**
 * The minimum height is set on the row, and the frames stretch to it. With an enlarged font the
 * tallest tile sets the height for all three.
 */
function ThreeTiles({ isKivPlus }: { isKivPlus: boolean }) {
  const Frame = isKivPlus ? KivPlusFrame : PlainFrame;
  return (
    <View style={[styles.trio, { minHeight: useBoxHeight() }]}>
      <Frame>
        <InterestBenefitIndicator />
      </Frame>
      <Frame>
        <CashbackBenefitIndicator />
      </Frame>
      <Frame>
        <KivPickBenefitIndicator />
      </Frame>
    </View>
  );
}

const PlainFrame = ({ children }: { children: ReactNode }) => <View style={styles.tile}>{children}</View>;

/**
 * The border is drawn after the content and lies over the tile, so the tile's own gradient can't
 * cover it.
 */
function KivPlusFrame({ children }: { children: ReactNode }) {
  return (
    <View style={[styles.tile, styles.framed]}>
      {children}
      <View style={styles.frame}>
        <MaskedBorder colors={Gradients.KivPlus.Stroke} borderWidth={FRAME_WIDTH} borderRadius={FRAME_RADIUS} />
      </View>
    </View>
  );
}

/**
 * `styles` reads this while the module loads, so it has to stay above the style sheet. The width
 * serves both as the border's thickness and as the padding that keeps the content clear of it.
 */
const FRAME_WIDTH = 1;
const FRAME_RADIUS = 16;

/**
 * The framed tile adds the border on both sides to its minimum height: 104 + 2 * 1 = 106, which
 * leaves 104 for the content. The frame ignores touches; otherwise it would take the presses meant
 * for the tile beneath it.
 */
const styles = StyleSheet.create({
  pair: {
    minHeight: BENEFIT_INDICATOR_HEIGHT,
    flexDirection: 'row',
    marginTop: -Spacings.S,
    marginBottom: Spacings.L,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.l,
  },
  divider: { height: 40, flexDirection: 'row', alignSelf: 'flex-end' },
  longDivider: { height: 60, flexDirection: 'row', alignSelf: 'flex-end', marginBottom: -Spacings.S },
  trio: { flexDirection: 'row', gap: Spacings.S },
  // A row, so that an enlarged text stretches its tile and the others with it.
  tile: {
    flex: 1,
    flexDirection: 'row',
    minHeight: BENEFIT_INDICATOR_KIV_PICK_BOX_HEIGHT,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  framed: { minHeight: BENEFIT_INDICATOR_KIV_PICK_BOX_HEIGHT + 2 * FRAME_WIDTH, padding: FRAME_WIDTH },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
