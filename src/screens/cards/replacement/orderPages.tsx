import '../settings/texts';
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { PageNote } from '#/components/groundPage/PageNote';
import { amountWithCurrency } from '#/components/numbers/money';
import { CardReplacementReasonV2 } from '#/core/graphql/schema.generated';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { DeliveryAddress, useDeliveryAddress } from './DeliveryAddress';
import { getCardTypeTranslationKey } from './getCardTypeTranslationKey';
import { isRenewalSelector } from './replacementActions';
import { useOrderedCardType } from './useOrderedCardType';
import { useReplacementData } from './useViewTransition';

export function DefaultAddressScreen({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  const { data: address, isLoading, refetch } = useDeliveryAddress();
  if (!address) return isLoading ? <CenteredLoadingWheel /> : <FullscreenError refetch={refetch} />;
  return (
    <UserInputTemplate
      centerVertically
      disableEnteringAnimation
      title={t('cards.replacement.address.title')}
      titleFontType="H3MediumBlack"
      primaryBtn={{ label: t('common.cta.next'), onPress: onPressNext }}
    >
      <DeliveryAddress address={address} entryRoute={Routes.CardReplacement} />
    </UserInputTemplate>
  );
}

function OrderRows({ children }: { children?: ReactNode }) {
  const t = useTranslation();
  const { namePattern, newNamePreference, replacementFee, replacementFeeWaived } = useReplacementData();
  const isFree = useTypedSelector(isRenewalSelector) || replacementFeeWaived;
  const cardType = useOrderedCardType();
  const label = cardType && getCardTypeTranslationKey(cardType);
  const { data: address, isLoading } = useDeliveryAddress();
  const placeholder = isLoading && <RectangleLoadingSkeleton width={120} height={LOADING_SKELETON_HEIGHT} />;

  return (
    <View style={styles.rows}>
      <KeyValueField keyTitle={t('cards.replacement.field.card')} value={label && t(label)} />
      <KeyValueField
        keyTitle={t('cards.replacement.field.name')}
        value={namePattern[newNamePreference]}
        multipleLines
      />
      {children}
      <KeyValueField keyTitle={t('cards.replacement.field.address')} value={address ?? placeholder} multipleLines />
      <KeyValueField
        keyTitle={t('cards.replacement.field.fee')}
        value={isFree ? t('cards.replacement.free') : amountWithCurrency(replacementFee, 'HKD')}
      />
    </View>
  );
}

type ConfirmationProps = { isVisible: boolean; isLoading: boolean; onConfirm: () => void; onClose: () => void };

export function ConfirmationModal({ onConfirm, ...modal }: ConfirmationProps) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...modal}
      title={t('cards.replacement.confirm.title')}
      primaryBtn={{ label: t('common.cta.confirm'), isLoading: modal.isLoading, onPress: onConfirm }}
    >
      <OrderRows />
    </CustomMenuModal>
  );
}

export function CardReplacementSuccessScreen({ onDone }: { onDone: () => void }) {
  const t = useTranslation();
  const { replacedCardInfo, reasonV2 } = useReplacementData();
  const openChat = useChatNavigation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('cards.replacement.success.title'),
        description: t('cards.replacement.success.description'),
      }}
      childrenStyle={styles.card}
      belowCard={
        // Nobody looks into a payment because its card was replaced.
        reasonV2 === CardReplacementReasonV2.Stolen && (
          <PageNote
            isVisible
            type="blue"
            title={t('cards.detail.block.promptTitle')}
            description={t('cards.detail.block.promptDescription')}
            primaryBtn={{ label: t('cards.detail.block.contactUs'), onPress: openChat }}
          />
        )
      }
      primaryBtn={{ label: t('common.cta.done'), onPress: onDone }}
    >
      <OrderRows>
        <KeyValueField keyTitle={t('cards.replacement.field.expiry')} value={replacedCardInfo?.expiry} />
      </OrderRows>
    </ConfirmationTemplate>
  );
}

const LOADING_SKELETON_HEIGHT = 8;

const styles = StyleSheet.create({
  /** The rows bring their own margins. */
  card: { paddingHorizontal: Spacings.ZERO, paddingVertical: Spacings.ZERO },
  rows: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
});
