import '../texts';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { setTermsAndConditionsAcceptance } from '#/domain/rewards/zephyr/cashbackSlice';
import type { ZephyrInputType } from '../membership/zephyrMembership';

export type SuccessModalRef = { isOpen: () => void };
type Props = { ref: Ref<SuccessModalRef>; onConfirm: () => void; inputType: ZephyrInputType };

const MARK_SIZE = 56;

/** Each linking asks for the terms anew, so their acceptance ends with it. */
export function SuccessModal({ ref, onConfirm, inputType }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { isVisible, show, hide } = useIsVisible();
  useImperativeHandle(ref, () => ({ isOpen: show }));

  function close() {
    if (!isVisible) return;
    dispatch(setTermsAndConditionsAcceptance(false));
    hide();
    onConfirm();
  }

  return (
    <CustomMenuModal
      theme="Trust"
      isVisible={isVisible}
      hideCancelButton
      onClose={close}
      primaryBtn={{ label: t('common.cta.done'), onPress: close }}
    >
      <View style={styles.content}>
        <View style={styles.mark}>
          <KivIcon name="tick" size={24} color={Colors.Primary.white} />
        </View>
        <Text type="H3BoldBlack" role="heading" textAlign="center" mx="L" mb="L">
          {t(`cards.zephyr.confirmation.${inputType}Account.successMsg`)}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    backgroundColor: Colors.Primary.black,
  },
});
