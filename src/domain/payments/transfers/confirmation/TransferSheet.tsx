/*
 * Shows the confirmation modal around the caller's headline and rows, and holds one piece of
 * state: whether the risk has been accepted. For a suspicious payee the checkbox sets it and the
 * main button waits for it; for others the button is enabled from the start. The caller owns
 * visibility, loading and the transfer itself.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { StepNote } from '#/components/flowController/StepNote';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal, type CustomMenuProps } from '#/designKit/blurModal/CustomMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = Pick<CustomMenuProps, 'isVisible' | 'isLoading' | 'onClose' | 'topElement' | 'footerComponent'> & {
  headline: ReactNode;
  keyValues: readonly KeyValueItemType[];
  isLater: boolean;
  isSuspicious?: boolean;
  onConfirm: () => void;
};

/** Asks to confirm a transfer. One to a payee on the watch list goes only once the risk is accepted. */
export function TransferSheet({ headline, keyValues, isLater, isSuspicious, onConfirm, ...sheet }: Props) {
  const t = useTranslation();
  const [isRiskAccepted, setIsRiskAccepted] = useState(false);
  // Each opening has to ask again, so acceptance is dropped once the sheet is hidden, even if the
  // component stays mounted. React allows setting state during rendering if a condition ends it:
  // the next pass finds `false` and stops.
  if (isRiskAccepted && !sheet.isVisible) setIsRiskAccepted(false);

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...sheet}
      title={t('payment.confirmMenu.title')}
      isFooterBlurred={false}
      primaryBtn={{
        label: t(isLater ? 'payment.confirmMenu.schedule' : 'payment.confirmMenu.send'),
        isLoading: sheet.isLoading,
        isDisabled: isSuspicious && !isRiskAccepted,
        onPress: onConfirm,
      }}
    >
      {headline}
      {isSuspicious && (
        <View style={styles.warning}>
          <StepNote isVisible type="red" title={t('payment.suspicious.title')}>
            <Checkbox
              checked={isRiskAccepted}
              onChange={setIsRiskAccepted}
              containerStyle={styles.checkbox}
              text={t('payment.confirmMenu.acceptRisk')}
            />
          </StepNote>
        </View>
      )}
      <KeyValueItems keyValues={keyValues} />
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  checkbox: { marginTop: Spacings.S },
  warning: { paddingHorizontal: Spacings.L, marginBottom: Spacings.M },
});
