import { Card } from '#/designKit/card/Card';
import './texts';
import type { ComponentProps } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PayeesListComponentV2 } from '../lists/PayeesListComponentV2';
import { RegisteredPayeeEntryLabelButton } from '../lists/RegisteredPayeeEntryLabelButton';
import { RegisteredPayeeLimitDrawer } from '../lists/RegisteredPayeeLimitDrawer';

type Props = Pick<ComponentProps<typeof PayeesListComponentV2>, 'payees' | 'banks' | 'busyWith' | 'onPressPayee'>;

/** Under a step's inputs; nothing for a customer without such payees. */
export function SavedPayeesSection(props: Props) {
  const t = useTranslation();
  const limitDrawer = useIsVisible();
  if (props.payees.length === 0) return null;

  return (
    <Card disableShadow pt="M" pb="S">
      <RegisteredPayeeEntryLabelButton
        title={t('payment.choosePayee.saved')}
        titleFontType="Label1MediumGrey700"
        onPress={limitDrawer.show}
      />
      <PayeesListComponentV2 {...props} />
      <RegisteredPayeeLimitDrawer drawer={limitDrawer} />
    </Card>
  );
}
