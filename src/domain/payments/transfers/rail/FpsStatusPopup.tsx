import './texts';
import { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { controlsOf } from './railGates';

type Props = { isVisible: boolean; fpsStatusColor?: PaymentRailStatusColorCodeEnum; onCancel: () => void };

/** Says that FPS is disturbed, and what still works. */
export function FpsStatusPopup({ isVisible, fpsStatusColor = PaymentRailStatusColorCodeEnum.Black, onCancel }: Props) {
  const t = useTranslation();
  const { bankAccount, kiv2Kiv } = controlsOf(fpsStatusColor);
  const stillOpen = (bankAccount && 'bankAccount') || (kiv2Kiv && 'kiv2Kiv') || 'none';

  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('payment.fpsStatus.title')}
      description={t(`payment.fpsStatus.description.${stillOpen}`)}
      primaryButton={{ label: t('common.cta.close'), onPress: onCancel }}
      onCancel={onCancel}
    />
  );
}
