/*
 * Draws three warnings about a payee who is linked to fraud reports: a red box, a popup with the
 * payee's details and a drawer with the longer explanation. None of them holds state: the caller
 * passes in whether each is visible and gets a callback when the customer taps or closes it. The
 * box's info button just calls `onPress`, so the caller decides what opens next.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { IdentifierKeyValueFields } from '#/domain/payments/payees/identifier/IdentifierKeyValueFields';
import type { Payee } from '#/domain/payments/payees/model/Payee';

export function SuspiciousInsightsBox({ isVisible, onPress }: { isVisible: boolean; onPress: () => void }) {
  const t = useTranslation();
  return (
    <InsightsBoxView isVisible={isVisible} type="red" hasPointer borderRadius={Spacings.XL}>
      <View style={styles.row}>
        <View style={styles.text}>
          <Text type="Label1BoldNegative">{t('payment.suspicious.insight.description')}</Text>
        </View>
        <InfoButton onPress={onPress} size={Spacings.M} color={Colors.State.negative} />
      </View>
    </InsightsBoxView>
  );
}

/**
 * `shownPayeeName` is passed apart from `payee`, so the caller decides which name the popup shows,
 * while `payee` supplies the identifier rows and `banks` goes along with it to those rows.
 */
type ModalProps = {
  isVisible: boolean;
  onCancelPress: () => void;
  payee: Payee;
  shownPayeeName: string;
  banks: readonly NamedBank[];
};

/**
 * The button and the popup's own cancel both call `onCancelPress`, so closing it either way has
 * the same effect for the caller.
 */
export function SuspiciousModal({ isVisible, onCancelPress, payee, shownPayeeName, banks }: ModalProps) {
  const t = useTranslation();
  // This element takes the place of `{scamReport}` in the description, which lets each language
  // put the bold words where its sentence needs them. The property name passed below has to match
  // that placeholder.
  const scamReport = <Text type="H4BoldNegative">{t('payment.suspicious.modal.scamReport')}</Text>;
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('payment.suspicious.modal.title')}
      onCancel={onCancelPress}
      primaryButton={{ label: t('common.alert.button.cancel'), onPress: onCancelPress }}
      centerComponent={
        <View style={styles.details}>
          <Text type="Label1LightBlack" textAlign="center" mb="S">
            {translateWithJsx(t('payment.suspicious.modal.description'), { scamReport })}
          </Text>
          <KeyValueItems
            keyValues={[{ keyTitle: t('payment.suspiciousModal.payee'), value: shownPayeeName, multipleLines: true }]}
          />
          <IdentifierKeyValueFields identifier={payee} banks={banks} />
        </View>
      }
    />
  );
}

/**
 * The title is the same text key as the popup's, so a change to that wording shows in both.
 */
export function SuspiciousInformationDrawer({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      title={t('payment.suspicious.modal.title')}
      isVisible={isVisible}
      onDismiss={hide}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Text type="BodyLightBlack" mx="L">
        {t('payment.suspicious.information')}
      </Text>
    </ScrollViewDrawer>
  );
}

/**
 * `flex: 1` gives the sentence the width that the icon leaves, so a long text wraps instead of
 * pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  text: { flex: 1 },
  details: { alignSelf: 'stretch' },
});
