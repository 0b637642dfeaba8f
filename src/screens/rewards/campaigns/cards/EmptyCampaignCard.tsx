/*
 * Wraps the design kit's empty state in a white rounded card, with an optional button and spacing
 * the caller can adjust.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import type { NoItemsProps } from '#/designKit/emptyState/NoItemsWrapper';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Theme } from '#/designKit/theme/Theme';

/**
 * Merged key by key: a caller's `paddingTop` replaces that one value and leaves the other three. A
 * key passed as undefined still overwrites its default.
 */
const DEFAULT_SPACING: SpacingProps = {
  marginVertical: 'L',
  marginHorizontal: 'S',
  paddingTop: 'L',
  paddingBottom: 'XXL',
};

type Props = SpacingProps & Pick<NoItemsProps, 'buttonProps'> & { title: string };

/** Stands where a list of campaigns has none. */
export function EmptyCampaignCard({ title, buttonProps, ...spacing }: Props) {
  return (
    <View testID="EmptyCampaignCard" style={[styles.card, getSpacingStyle({ ...DEFAULT_SPACING, ...spacing })]}>
      <NoItemsAnimatedView animationType="NoActivity" imageSize="MODULE" title={title} buttonProps={buttonProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
