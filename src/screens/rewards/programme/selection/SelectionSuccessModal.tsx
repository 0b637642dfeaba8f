/*
 * Tells the customer what the card earns from now on, and ends once. The done button and the
 * modal's own closing both run end, which calls onClose and then onDismiss.
 */
import './texts';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CvpProgramType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { useProgrammeText } from './useProgrammeText';

/**
 * Half of this is the corner radius, which makes the badge a circle.
 */
const BADGE_SIZE = 48;

type Props = { cvpType: CvpProgramType; isVisible: boolean; onClose: () => void; onDismiss: () => void };

export function SelectionSuccessModal({ cvpType, isVisible, onClose, onDismiss }: Props) {
  const t = useTranslation();
  const textOf = useProgrammeText();
  // A ref changes at once, without waiting for a render, so a second call right after the first
  // already sees it. It is never set back: one mounted instance ends once, and a later success
  // needs a fresh mount.
  const isOver = useRef(false);

  // The button and the closing that follows it are one ending.
  function end() {
    if (isOver.current) return;
    // Set before the callbacks, so that end does nothing if onClose leads the modal to call it
    // again.
    isOver.current = true;
    onClose();
    onDismiss();
  }

  return (
    <CustomMenuModal
      isVisible={isVisible}
      theme="Trust"
      hideCancelButton
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.done'), onPress: end }}
      onClose={end}
    >
      <View style={styles.body}>
        <View style={styles.badge}>
          <Icon name="tick" size={24} color={Colors.Primary.white} />
        </View>
        <Text type="H3MediumBlack" role="heading" textAlign="center" mt="M" mb="L" mx="L">
          {t('cards.cvp3.selection.confirmation.successMsg') + textOf(cvpType, 'label')}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Primary.black,
  },
});
