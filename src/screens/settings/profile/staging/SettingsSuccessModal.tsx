import { useTranslation } from '#/core/texts/useTranslation';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';

type Props = {
  title: string;
  description?: string;
  isVisible: boolean;
  onPressMainBtn: () => void;
  onCloseModal: () => void;
};

export function SettingsSuccessModal({ title, description, isVisible, onPressMainBtn, onCloseModal }: Props) {
  const t = useTranslation();

  return (
    <SuccessMenuModal
      isVisible={isVisible}
      menuTitle={title}
      menuDescription={description}
      primaryButton={{ label: t('common.cta.done'), onPress: onPressMainBtn }}
      onClose={onCloseModal}
    />
  );
}
