import '../texts';
import { useNamedSnapshot } from '#/components/hooks/useNamedSnapshot';
import { useTranslation } from '#/core/texts/useTranslation';

/** Another `code` is captured anew, so that a shared picture never asks for an earlier amount. */
export function useGetQRCodeFileName(code: string) {
  const t = useTranslation();
  return useNamedSnapshot((key) => t('payment.qrCode.share.imageName', { key }), code);
}
