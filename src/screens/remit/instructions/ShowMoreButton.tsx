import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';

export function ShowMoreButton({ isOpen, onChange }: { isOpen: boolean; onChange: (isOpen: boolean) => void }) {
  const t = useTranslation();
  return (
    <Button
      type="tertiary"
      size="SM"
      my="XS"
      label={t(isOpen ? 'remit.showLess' : 'remit.showMore')}
      rightIcon={isOpen ? 'chevronUp' : 'chevronDown'}
      aria-expanded={isOpen}
      onPress={() => onChange(!isOpen)}
    />
  );
}
