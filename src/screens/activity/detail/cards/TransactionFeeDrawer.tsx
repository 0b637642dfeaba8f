import '#/domain/activities/detail/texts';
import { useLaunchUrlWithPopup } from '#/components/hooks/useLaunchUrlWithPopup';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';

export function TransactionFeeDrawer({ isVisible, onDismiss }: { isVisible: boolean; onDismiss: () => void }) {
  const t = useTranslation();
  const { onPressCta, popupAlert } = useLaunchUrlWithPopup(
    t('transactions.activityDetail.fees.termsAndConditions.button.link'),
  );

  return (
    <>
      <ScrollViewDrawer
        isVisible={isVisible}
        onDismiss={onDismiss}
        title={t('transactions.activityDetail.fields.fees')}
        primaryBtn={{
          label: t('transactions.activityDetail.fees.termsAndConditions.button.label'),
          onPress: onPressCta,
        }}
      >
        <Text type="BodyLightGrey700" mx="L">
          {t('transactions.activityDetail.fees.overseasFee.description')}
        </Text>
      </ScrollViewDrawer>
      {popupAlert}
    </>
  );
}
