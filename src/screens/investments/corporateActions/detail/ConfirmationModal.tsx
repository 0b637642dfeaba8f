import './texts';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';

type Props = {
  isVisible: boolean;
  isLoading: boolean;
  keyValues: readonly KeyValueItemType[];
  onConfirm: () => void;
  onDismiss: () => void;
};

/** The election as it will be sent. It stays while it is on its way. */
export function ConfirmationModal({ isVisible, isLoading, keyValues, onConfirm, onDismiss }: Props) {
  const t = useTranslation();

  return (
    <ScrollViewDrawer
      title={t('investments.voluntaryCorporateActions.details.confirmationModal.title')}
      isVisible={isVisible}
      onDismiss={() => !isLoading && onDismiss()}
      primaryBtn={{ label: t('common.cta.confirm'), isLoading, onPress: onConfirm }}
    >
      <KeyValueItems keyValues={keyValues} />
    </ScrollViewDrawer>
  );
}
