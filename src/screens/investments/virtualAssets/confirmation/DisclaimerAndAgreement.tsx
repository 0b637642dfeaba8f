/*
 * Shows the checkbox for accepting the terms, with a link to them inside its label. It keeps no
 * state: the parent holds the tick and decides what a press does.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  hasAcceptedTnc: boolean;
  setHasAcceptedTnc: (hasAccepted: boolean) => void;
  onTNCLinkPress: () => void;
  /** In place of a plain tick. */
  onCheckboxPress?: () => void;
};

/**
 * When onCheckboxPress is given, a press calls it and leaves the tick as it is. ConfirmationSheet
 * passes it while the terms aren't accepted, so ticking leads through the drawer, and drops it
 * afterwards, so unticking works at once.
 */
export function DisclaimerAndAgreement({ hasAcceptedTnc, setHasAcceptedTnc, onTNCLinkPress, onCheckboxPress }: Props) {
  const t = useTranslation();
  // Takes the place of the tnc placeholder in the translated sentence, so each language can put
  // the link where it belongs.
  const tnc = (
    <TextLink
      text={t('investments.va.order.confirmation.disclaimer.checkbox.description.link.tnc')}
      type="Label1MediumBlack"
      onPress={onTNCLinkPress}
    />
  );

  return (
    <View style={styles.row}>
      <Checkbox
        checked={hasAcceptedTnc}
        onChange={(isChecked) => (onCheckboxPress ? onCheckboxPress() : setHasAcceptedTnc(isChecked))}
        contentComponent={
          <Text type="Label1LightBlack" testID="lbl_tnc_acknowledge">
            {translateWithJsx(t('investments.va.order.confirmation.disclaimer.checkbox.description.withDrawer'), {
              tnc,
            })}
          </Text>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: Spacings.L, marginTop: Spacings.M } });
