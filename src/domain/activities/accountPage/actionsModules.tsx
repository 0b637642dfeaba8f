/*
 * Draws the white card of action buttons on an account's screen, with optional content below the
 * row. One component takes a ready list; the other turns up to three named places into such a list
 * and renders the first, so the looks are settled once. Both pass `onLayout` to the card, for
 * callers that need its size.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { ActionButton, type ActionButtonProps } from '#/components/pressableCard/ActionButton';
import { isDefined } from '#/components/strings/isDefined';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = Pick<ViewProps, 'onLayout'> & { buttons?: readonly ActionButtonProps[] };

export function AccountActionsModuleV2({
  buttons = [],
  bottomComponent,
  onLayout,
}: Props & { bottomComponent?: ReactNode }) {
  const styles = useStyles();
  // Labels serve as keys, so they must differ within a card. Each button gets an equal share of
  // the row, a third of it when there are three. Without bottom content its wrapper is left out
  // too, and with it the margin.
  return (
    <View style={styles.card} onLayout={onLayout}>
      <View style={styles.row}>
        {buttons.map((button) => (
          <View key={button.label} style={styles.share}>
            <ActionButton {...button} />
          </View>
        ))}
      </View>
      {bottomComponent ? <View style={styles.bottom}>{bottomComponent}</View> : null}
    </View>
  );
}

type Places = { leftButton?: ActionButtonProps; middleButton?: ActionButtonProps; rightButton?: ActionButtonProps };

/**
 * For callers that name their buttons by place. A list of `buttons`, even an empty one, goes before those.
 * Nothing uses it yet.
 */
export function AccountActionsModule({ buttons, leftButton, middleButton, rightButton, onLayout }: Props & Places) {
  // Places without a button drop out here, so left and right alone share the row in halves.
  const placed = [leftButton, middleButton, rightButton].filter(isDefined);
  return <AccountActionsModuleV2 buttons={buttons ?? placed} onLayout={onLayout} />;
}

/**
 * The minimum height holds the card open even when it has no buttons.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  card: {
    minHeight: getResponsiveValue(92),
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.S,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    ...Shadows.moduleShadow,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  share: { flex: 1 },
  bottom: { marginTop: Spacings.S },
}));
