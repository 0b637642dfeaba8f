/*
 * Shows a heading, a carousel of plans and, when there is a handler for it, a button at the foot.
 * The selection belongs to the caller: selectedQuote goes down to the carousel, and
 * setSelectedQuote receives the value of the card that was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import { PlanSelectCarousel } from './PlanSelectCarousel';
import type { PlanSelectItemProps } from './PlanSelectItemProps';
import { ViewAllButton } from './ViewAllButton';

export type PlanSelectModuleProps = {
  title: string;
  subtitle: string;
  planSelectItems: readonly PlanSelectItemProps[];
  /**
   * When left out, no card is marked as selected and the carousel does not scroll by itself.
   */
  selectedQuote?: Plan;
  setSelectedQuote: (planId: Plan) => void;
  /**
   * This handler decides whether the button exists; a footerButtonText alone does not bring it up.
   */
  onFooterButtonPress?: () => void;
  footerButtonText?: string;
  /** Of the footer's button only. */
  isDisabled?: boolean;
};

export function PlanSelectModule(props: PlanSelectModuleProps) {
  const { planSelectItems, selectedQuote, setSelectedQuote, onFooterButtonPress } = props;
  // The title is also the accessible name of the radio group in the carousel.
  return (
    <View style={styles.module}>
      <View style={styles.header}>
        <Text type="H3MediumBlack" role="heading">
          {props.title}
        </Text>
        <Text type="Label1LightGrey700">{props.subtitle}</Text>
      </View>
      <PlanSelectCarousel
        aria-label={props.title}
        planSelectItems={planSelectItems}
        selectedValue={selectedQuote}
        onSelect={setSelectedQuote}
      />
      {onFooterButtonPress && (
        <ViewAllButton onPress={onFooterButtonPress} text={props.footerButtonText} isDisabled={props.isDisabled} />
      )}
    </View>
  );
}

/**
 * The module has no horizontal padding of its own. The header brings its own, so the carousel can
 * run to the edges.
 */
const styles = StyleSheet.create({
  module: {
    gap: Spacings.L,
    paddingVertical: Spacings.L,
    borderRadius: Spacings.L,
    backgroundColor: Colors.Primary.white,
    ...Shadows.moduleShadow,
  },
  header: { gap: Spacings.XS, paddingHorizontal: Spacings.L },
});
