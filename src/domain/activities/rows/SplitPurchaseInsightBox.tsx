/*
 * Draws the callout that sits beneath an activity row, its pointer aimed at the row's icon,
 * holding a gradient icon, a text and an optional button. The base component does the layout and
 * takes the pointer position from ActivityListContext. The fuller component wraps it and supplies
 * the button, whose press opens the split purchase route with the purchase as its parameters and
 * then logs a breadcrumb.
 */
import '../records/loanTexts';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import {
  HORIZONTAL_PADDING,
  type InsightsBoxType,
  InsightsBoxView,
  TRIANGLE_WIDTH,
} from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { DEFAULT_HORIZONTAL_PADDING } from '#/designKit/theme/Theme';
import type { SplitPurchaseTransaction } from '../detail/useSplitPurchase';
import { ActivityListContext } from '../list/ActivityListContext';
import { SMALL_ICON_SIZE } from './ActivityIcon';

/** The pointer's tip lands under the middle of the row's icon. */
export const POINTER_POSITION_X = DEFAULT_HORIZONTAL_PADDING + SMALL_ICON_SIZE / 2 - Spacings.M;
export const BORDER_RADIUS = 24;
/**
 * With the corner below, this runs the gradient along the diagonal, from (0, 0) to (1, 1).
 */
export const TOP_LEFT_CORNER = { x: 0, y: 0 };
export const BOTTOM_RIGHT_CORNER = { x: 1, y: 1 };

type FrameProps = { type?: InsightsBoxType; insightText?: string };

/**
 * The button is a slot, so this box can be drawn without any navigation behind it. An insightText
 * that is null or undefined gives way to the translated 'eligible' text, whereas an empty string
 * is kept as it is.
 */
export function SplitPurchaseInsightBoxBase({
  type = 'blue',
  button,
  insightText,
}: FrameProps & { button?: ReactNode }) {
  const t = useTranslation();
  const { isInCard } = use(ActivityListContext);
  // In a card, rows begin where this box does.
  const pointerX = isInCard ? SMALL_ICON_SIZE / 2 : POINTER_POSITION_X;
  // pointerX is where the tip should land, so half the triangle's width is taken off to get the
  // position passed to the box.
  return (
    <View style={styles.outer}>
      <InsightsBoxView
        isVisible
        hasPointer
        pointerPositionX={pointerX - TRIANGLE_WIDTH / 2}
        borderRadius={BORDER_RADIUS}
        type={type}
      >
        <View style={styles.row}>
          <SafeLinearGradient
            colors={Gradients.Main.Credit}
            start={TOP_LEFT_CORNER}
            end={BOTTOM_RIGHT_CORNER}
            style={styles.circle}
          >
            <Icon name="splitInstalments" size={15} color={Colors.Primary.white} />
          </SafeLinearGradient>
          <View style={styles.text}>
            <Text type="Label2LightBlack">{insightText ?? t('transactions.activityListItem.eligible')}</Text>
          </View>
          {button}
        </View>
      </InsightsBoxView>
    </View>
  );
}

type Props = FrameProps & SplitPurchaseTransaction & { showButton?: boolean; promotionId?: string };

/**
 * What remains in `purchase` after the three named props are taken out becomes the route's
 * parameters, promotionId included. A new display prop has to be destructured here too, or it
 * travels to the next screen.
 */
export function SplitPurchaseInsightBox({ type, insightText, showButton = true, ...purchase }: Props) {
  const t = useTranslation();

  function split() {
    NavigationService.navigateWithParams(Routes.SplitPurchaseLoc, purchase);
    const data = { action: 'Start', destinationScreen: Routes.SplitPurchaseLoc };
    Logger.addBreadcrumb({ category: 'LENDING', message: 'Journey - Split Purchase', data });
  }

  const label = t('transactions.activityList.splitPurchase.eligible.button');
  // With showButton false this is `false`, which React renders as nothing.
  const button = showButton && <Button type="secondary" size="SM" label={label} onPress={split} />;
  return <SplitPurchaseInsightBoxBase type={type} insightText={insightText} button={button} />;
}

/**
 * The negative top margin pulls the box up towards the row above. The outer horizontal margin,
 * Spacings.M, is the same amount POINTER_POSITION_X subtracts, so changing one without the other
 * moves the pointer off the icon. The circle's radius of 12 is half its side of 24, which makes it
 * round.
 */
const styles = StyleSheet.create({
  outer: { marginTop: -Spacings.SM, marginHorizontal: Spacings.M, marginBottom: Spacings.SM },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: Spacings.M - HORIZONTAL_PADDING,
    marginVertical: -Spacings.S,
  },
  circle: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, marginLeft: Spacings.L, marginRight: Spacings.S },
});
