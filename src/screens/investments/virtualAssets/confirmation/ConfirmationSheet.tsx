/*
 * Lets the customer confirm an order once its terms are accepted. The sheet and the terms drawer
 * take turns: opening the terms hides the sheet, and closing them brings it back. Whether the
 * terms are accepted is kept here and shared with the checkbox, the drawer and the confirm button.
 */
import './texts';
import { useState } from 'react';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { DisclaimerAndAgreement } from './DisclaimerAndAgreement';
import { VADisclaimer } from './VADisclaimer';
import { VATncDrawer } from './VATncDrawer';

type Props = {
  isVisible: boolean;
  isSubmitting: boolean;
  details: { keyValueItems: readonly KeyValueItemType[] };
  /** The bank has yet to say what it costs. */
  isIncomplete?: boolean;
  /**
   * This and isLimitOrder aren't read here: they are gathered in kind and spread into VATncDrawer.
   * A prop added to this type but not destructured would go there too.
   */
  isRecurringOrder: boolean;
  isLimitOrder: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/** The order as the bank has priced it, its terms, and the button that sends it. */
export function ConfirmationSheet({
  isVisible,
  isSubmitting,
  details,
  isIncomplete = false,
  onClose,
  onConfirm,
  ...kind
}: Props) {
  const t = useTranslation();
  const terms = useIsVisible();
  const [hasAcceptedTnc, setHasAcceptedTnc] = useState(false);

  // Each order has its own terms.
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Runs during render, so React renders again before the old tick is shown. Storing the new
  // visibility first ends the loop, as the next pass finds both equal. Acceptance is reset on
  // opening and not on closing.
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) setHasAcceptedTnc(false);
  }

  return (
    <>
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        title={t('investments.va.order.confirmation.title')}
        isVisible={isVisible && !terms.isVisible}
        isLoading={isSubmitting}
        onClose={onClose}
        primaryBtn={{ label: t('common.cta.confirm'), isDisabled: !hasAcceptedTnc || isIncomplete, onPress: onConfirm }}
      >
        <KeyValueItems keyValues={details.keyValueItems} />
        <VADisclaimer />
        <DisclaimerAndAgreement
          hasAcceptedTnc={hasAcceptedTnc}
          setHasAcceptedTnc={setHasAcceptedTnc}
          onTNCLinkPress={terms.show}
          onCheckboxPress={hasAcceptedTnc ? undefined : terms.show}
        />
      </CustomMenuModal>
      <VATncDrawer
        {...kind}
        isVisible={isVisible && terms.isVisible}
        onDismiss={terms.hide}
        onConfirm={() => {
          // Accepting ticks the box and returns to the sheet; the order itself still waits for the
          // confirm button.
          setHasAcceptedTnc(true);
          terms.hide();
        }}
      />
    </>
  );
}
