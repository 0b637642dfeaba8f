import '#/domain/remit/progress/texts';
import './texts';
import '../texts';
import '../requirements/texts';
import { PageNote } from '#/components/groundPage/PageNote';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { ScheduleRow } from '#/domain/payments/transfers/schedule/ScheduleRow';
import { getRecipientName } from '#/domain/remit/getRecipientName';
import { SavedRecipientListItem } from '../recipients/SavedRecipientListItem';
import { DynamicForm } from '../requirements/DynamicForm';
import { LoadingFields } from '../requirements/LoadingFields';
import type { RemitForm } from './useRemitForm';

type DrawerProps = { form: RemitForm; isVisible: boolean; hide: () => void };

function SelectRecipientDrawer({ form, isVisible, hide }: DrawerProps) {
  const t = useTranslation();
  const { recipients, money } = form;
  const closing = (action: () => void) => () => {
    hide();
    action();
  };
  return (
    <ScrollViewDrawer
      title={t('remit.input.chooseRecipient')}
      isVisible={isVisible}
      onDismiss={hide}
      secondaryBtn={{ label: t('remit.recipient.add'), onPress: closing(form.onPressCreateRecipient) }}
    >
      {recipients.length === 0 && (
        <EmptyCardBody
          animationType="NoPayee"
          description={t('remit.input.noRecipient', { currency: money.targetCurrency })}
        />
      )}
      <DividedRows>
        {recipients.map((recipient) => (
          <SavedRecipientListItem
            key={recipient.id}
            recipient={recipient}
            onPress={closing(() => form.onSelectRecipient(recipient))}
          />
        ))}
      </DividedRows>
    </ScrollViewDrawer>
  );
}

/** Who gets the money, and what the bank needs to know of this transfer to them. */
export function RecipientFields({ form }: { form: RemitForm }) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const { recipient, details, money } = form;

  return (
    <>
      <Card disableShadow>
        <ScheduleRow
          icon="user"
          label={t('remit.field.recipient')}
          value={recipient ? `${getRecipientName(recipient)}\n${recipient.accountSummary}` : t('remit.input.choose')}
          onPress={drawer.show}
        />
      </Card>
      <PageNote
        isVisible={details.needsNewDetails}
        type="yellow"
        description={t('remit.input.needsDetails')}
        primaryBtn={{ label: t('common.cta.edit'), onPress: form.editRecipient }}
      />
      <PageNote
        isVisible={details.form.hasFailed}
        type="yellow"
        description={t('remit.form.failed')}
        primaryBtn={{ label: t('common.tryAgain'), onPress: details.form.retry }}
      />
      {details.isAwaited && !money.live.hasFailed && <LoadingFields />}
      {details.form.groups && (
        <DynamicForm groups={details.form.groups} details={details.options} onChange={details.setOption} />
      )}
      <SelectRecipientDrawer form={form} isVisible={drawer.isVisible} hide={drawer.hide} />
      {form.lockNotice}
    </>
  );
}
