/*
 * Lays the hub's buttons out in an area that scrolls sideways. The feature flag picks the form of
 * the button, the number of rows and the gaps. The height of buttonSize is the least height of a
 * row, while its width goes to the buttons themselves.
 */
import { StyleSheet, View } from 'react-native';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';
import { useIsRewardsHub2Enabled } from '../useIsRewardsHub2Enabled';
import type { ActionButton } from './ActionButton';
import { OverviewButton, OverviewButtonV2 } from './OverviewButton';

type Props = { buttons: readonly ActionButton[]; buttonSize: { width: number; height: number } };

/** One row in the second hub, two in the first. */
function splitIntoRows<Button>(buttons: readonly Button[], isInOneRow: boolean): (readonly Button[])[] {
  // Rounding up gives the odd button to the first row: 6 buttons make 3 and 3, 5 make 3 and 2.
  // Without buttons the rows are still returned, but empty.
  const half = Math.ceil(buttons.length / 2);
  return isInOneRow ? [buttons] : [buttons.slice(0, half), buttons.slice(half)];
}

export function OverviewButtons({ buttons, buttonSize }: Props) {
  const isSecondHub = useIsRewardsHub2Enabled();
  const ButtonComponent = isSecondHub ? OverviewButtonV2 : OverviewButton;
  return (
    <SidewaysScrollView
      style={isSecondHub && styles.withShadows}
      contentContainerStyle={[styles.content, isSecondHub && styles.shadowRoom]}
    >
      <View style={styles.rows}>
        {splitIntoRows(buttons, isSecondHub).map((row, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a row has no name of its own
            key={index}
            style={[styles.row, { minHeight: buttonSize.height, gap: isSecondHub ? Spacings.S : Spacings.M }]}
          >
            {row.map((button) => (
              <ButtonComponent key={button.name} {...button} width={buttonSize.width} />
            ))}
          </View>
        ))}
      </View>
    </SidewaysScrollView>
  );
}

/**
 * The negative margin of withShadows cancels the padding of shadowRoom: shadows get Spacings.S
 * above and below inside the content, and the neighbours do not move. The two values have to
 * change together.
 */
const styles = StyleSheet.create({
  withShadows: { overflow: 'visible', marginVertical: -Spacings.S },
  content: { paddingHorizontal: Spacings.L },
  shadowRoom: { paddingVertical: Spacings.S },
  rows: { gap: Spacings.M },
  row: { flexDirection: 'row' },
});
