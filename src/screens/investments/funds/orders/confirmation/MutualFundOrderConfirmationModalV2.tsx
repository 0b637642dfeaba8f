/*
 * Shows a fund order for review and keeps its confirm button disabled until the terms have been
 * agreed to. The confirmation modal, the terms drawer and the documents drawer are siblings, each
 * with its own visibility. The agreement is local state: the terms drawer sets it, a second press
 * on the box takes it back, and closing the review clears it. Whether the review is open, and what
 * confirming does, is up to the caller.
 */
import '../texts';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useReopenDrawerOnNavigationFocus } from '#/designKit/scrollViewDrawer/useReopenDrawerOnNavigationFocus';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  OrderConfirmationModal,
  type OrderConfirmationModalProps,
} from '#/domain/investments/orders/OrderConfirmationModal';
import type { FundProductDetailsFragment } from '../../common/fundProduct.generated';
import { FundDocumentsDrawer } from '../../documents/FundDocumentsDrawer';
import { OrderConfirmationFooter, OrderConfirmationTncDrawer } from './OrderConfirmationTnc';
import { TradingRules } from './TradingRules';

/**
 * The primary button is not among the props taken over, because it is built here from
 * confirmLabel, isConfirming and the agreement.
 */
export type MutualFundOrderConfirmationModalProps = Pick<
  OrderConfirmationModalProps,
  'isVisible' | 'title' | 'headline' | 'sections' | 'closeModal'
> & {
  /**
   * Only its isin and documents are read here. What the review says about the order comes in
   * through sections.
   */
  product: FundProductDetailsFragment;
  fundName: string;
  confirmLabel: string;
  isConfirming: boolean;
  onConfirm: () => void;
};

/** The order as it will be sent, how it is carried out, and its terms, which have to be accepted each time. */
export function MutualFundOrderConfirmationModalV2({
  product,
  fundName,
  sections = [],
  confirmLabel,
  isConfirming,
  onConfirm,
  ...modal
}: MutualFundOrderConfirmationModalProps) {
  const t = useTranslation();
  const [hasAgreed, setHasAgreed] = useState(false);
  // Cleared while rendering, so a review that is opened again does not start with the old tick.
  // The condition is false on the next pass, which keeps this from looping. It looks at the
  // caller's isVisible and not at the focus, so the agreement outlasts a visit to a document.
  if (hasAgreed && !modal.isVisible) setHasAgreed(false);
  const terms = useIsVisible();
  const documents = useIsVisible();

  // Drawers lie above all screens, so these make way for a document, and come back after it.
  const isInFront = useIsFocused();
  // The hook is given the state of the documents drawer and the means to show it again, so its ref
  // and onNavigateAway have to go to that same drawer below.
  const { scrollViewDrawerRef, onNavigateAway } = useReopenDrawerOnNavigationFocus(documents.isVisible, documents.show);

  // The caller's props are spread first, so that isVisible can be narrowed afterwards to the time
  // when this screen has the focus. The explanation of how the order works comes after the
  // caller's own sections.
  return (
    <>
      <OrderConfirmationModal
        {...modal}
        isVisible={modal.isVisible && isInFront}
        sections={[
          ...sections,
          {
            title: t('mutualFunds.order.confirmation.howItWorks'),
            isCollapsible: true,
            element: (
              <View style={styles.rules}>
                <TradingRules />
              </View>
            ),
          },
        ]}
        primaryBtn={{ label: confirmLabel, isLoading: isConfirming, isDisabled: !hasAgreed, onPress: onConfirm }}
      >
        <Text type="Label2LightGrey700" mx="L" mt="M">
          {t('mutualFunds.order.confirmation.estimate')}
        </Text>
        <View style={styles.documents}>
          <Button
            type="tertiary"
            size="SM"
            label={t('mutualFunds.order.confirmation.documents')}
            isDisabled={isConfirming}
            onPress={documents.show}
          />
        </View>
        <OrderConfirmationFooter
          checkboxVariantProps={{
            checkboxLabel: t('mutualFunds.order.tnc.checkbox'),
            isChecked: hasAgreed,
            // Agreeing means reading: the tick comes from the end of the text.
            onCheckboxPress: () => (hasAgreed ? setHasAgreed(false) : terms.show()),
          }}
        />
      </OrderConfirmationModal>
      <OrderConfirmationTncDrawer
        drawerTitle={t('mutualFunds.order.tnc.title')}
        isVisible={terms.isVisible}
        onDismiss={terms.hide}
        onConfirm={() => {
          // The one place where the agreement is given. Dismissing the drawer merely hides it and
          // leaves the box as it was.
          setHasAgreed(true);
          terms.hide();
        }}
      />
      <FundDocumentsDrawer
        ref={scrollViewDrawerRef}
        isVisible={documents.isVisible}
        isin={product.isin}
        fundName={fundName}
        documents={product.documents}
        onDismiss={documents.hide}
        onNavigateAway={onNavigateAway}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rules: { paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
  documents: { alignItems: 'flex-start', marginVertical: Spacings.S, paddingHorizontal: Spacings.SM },
});
