/*
 * Frames the yearly summary as a flow page, with a close button, a title and a menu. The menu's
 * hook supplies both the handle that opens the modal and the modal itself, which is drawn next to
 * the wrapper; without that element the menu button would have nothing to show.
 */
import '../../transfer/flow/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { useMoreMenuDomesticPaymentsFlows } from '../../transfer/flow/useMoreMenuDomesticPaymentsFlows';
import { LaiseeSummary } from './LaiseeSummary';

/**
 * Defined outside the component, so it stays the same function across renders.
 */
const leave = () => NavigationService.goBack();

export function LaiseeSummaryScreen() {
  const t = useTranslation();
  // The same function serves as the way to leave and as the back handler, so both go back one
  // screen. Nothing has been entered here that could be lost.
  const { moreMenuDomesticPaymentsFlowsModalManager: menu, moreMenuDomesticPaymentsFlowModal } =
    useMoreMenuDomesticPaymentsFlows(leave, 'payment.sendLaisee.quitSendLaisee', { backHandler: leave });

  return (
    <View style={styles.page}>
      <FlowWrapper
        hasHeader
        isTransparent
        progress={0}
        leftComponent={CloseButtonProps}
        centerComponent={t('payment.payment.title.laisee')}
        rightComponent={{ icon: 'moreHz', onPress: menu.show }}
      >
        <LaiseeSummary />
      </FlowWrapper>
      {moreMenuDomesticPaymentsFlowModal}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Supporting.background } });
