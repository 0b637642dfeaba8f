/*
 * Renders the terms of a fund order as a footer and as a drawer that has to be scrolled through
 * before agreeing. Both draw their text from TncContent, so the wording cannot drift apart.
 * Neither keeps state: the box and the drawer report what was pressed, and the caller decides what
 * is ticked or visible.
 */
import '#/domain/investments/orders/orderTexts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollToAgreeDrawer } from '#/designKit/scrollViewDrawer/ScrollToAgreeDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type TncContentProps = { fontType?: FontType };

/**
 * The default font is the one for the drawer. The footer passes a smaller style of its own, which
 * a caller's fontType still overrides because the props are spread after it.
 */
function TncContent({ fontType = 'Label1LightBlack' }: TncContentProps) {
  const t = useTranslation();
  return <Text type={fontType}>{t('mutualFunds.order.tnc.content')}</Text>;
}

/**
 * The box is drawn as isChecked says, so a press has no visible effect until the caller passes a
 * new value. This lets the caller open the terms first instead of ticking at once.
 */
type CheckboxVariantProps = {
  checkboxLabel: string;
  isChecked: boolean;
  onCheckboxPress: () => void;
  checkboxLabelTestID?: string;
};

/**
 * Either the box or the text. The presence of the checkboxVariantProps key picks the branch, not
 * its value.
 */
export type OrderConfirmationFooterProps = { checkboxVariantProps: CheckboxVariantProps } | TncContentProps;

/** The terms of an order: a box to tick, or the text itself. */
export const OrderConfirmationFooter = (props: OrderConfirmationFooterProps) =>
  'checkboxVariantProps' in props ? (
    <CheckboxOrderConfirmationFooter {...props.checkboxVariantProps} />
  ) : (
    <Text type="Label2LightBlack" mx="L">
      <TncContent fontType="Label2LightBlack" {...props} />
    </Text>
  );

function CheckboxOrderConfirmationFooter({
  checkboxLabel,
  isChecked,
  onCheckboxPress,
  checkboxLabelTestID,
}: CheckboxVariantProps) {
  return (
    <View style={styles.checkbox}>
      <Checkbox
        text={checkboxLabel}
        checked={isChecked}
        onChange={onCheckboxPress}
        checkboxLabelTestID={checkboxLabelTestID}
      />
    </View>
  );
}

export type OrderConfirmationTncDrawerProps = TncContentProps & {
  drawerTitle: string;
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  agreeButtonTestID?: string;
};

/**
 * Agreeing and dismissing are separate callbacks, and the caller has to hide the drawer after
 * either of them, since isVisible is just passed through.
 */
export function OrderConfirmationTncDrawer({
  drawerTitle,
  isVisible,
  onDismiss,
  onConfirm,
  agreeButtonTestID,
  ...content
}: OrderConfirmationTncDrawerProps) {
  const t = useTranslation();
  return (
    <ScrollToAgreeDrawer
      title={drawerTitle}
      isVisible={isVisible}
      onDismiss={onDismiss}
      onConfirm={onConfirm}
      agreeButtonTestID={agreeButtonTestID}
      scrollToContinueLabel={t('investments.order.confirmation.tnc.checkbox.drawer.cta.scrollToContinue')}
      agreeLabel={t('investments.order.confirmation.tnc.checkbox.drawer.cta.agree')}
    >
      <TncContent {...content} />
    </ScrollToAgreeDrawer>
  );
}

const styles = StyleSheet.create({ checkbox: { marginHorizontal: Spacings.L } });
