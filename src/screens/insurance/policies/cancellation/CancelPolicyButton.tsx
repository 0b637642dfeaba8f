import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button, type ButtonProps } from '#/designKit/button/Button';

export function CancelPolicyButton({ label, ...button }: Partial<ButtonProps>) {
  const t = useTranslation();
  return <Button type="secondary" size="SM" label={label ?? t('insurance.common.cancelPolicyButton')} {...button} />;
}
