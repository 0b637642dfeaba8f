import type { ComponentProps } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import '../texts';

type Props = Pick<ComponentProps<typeof Button>, 'onPress' | 'isDisabled' | 'type'> & { title?: string };

export function BottomButton({ title, ...button }: Props) {
  const t = useTranslation();
  return <Button label={title ?? t('contactService.contactus.topic.select.goButton.title')} {...button} />;
}
