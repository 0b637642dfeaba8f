import '#/domain/remit/progress/texts';
import '#/domain/payments/texts';
import { getRecipientName } from '#/domain/remit/getRecipientName';
import { ProTip } from '../instructions/ProTip';
import { RemitInstructionListDrawer } from '../instructions/RemitInstructionListDrawer';
import './texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import { IconInitials } from '#/components/initials/IconInitials';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { PayeeGone } from '#/domain/payments/payees/PayeeGone';
import { useEnterRemitFlowValidation } from '#/domain/remit/gate/useEnterRemitFlowValidation';
import { openInstruction } from '#/domain/remit/instructions/savedInstructions';
import type { RemitRecipient } from '#/domain/remit/remitSlice';
import {
  convertSavedRecipientToRecipientDetail,
  type RequirementGroups,
} from '#/domain/remit/requirements/requirementFields';
import { describeRecipient } from '#/domain/remit/requirements/requirementRows';
import { useRequirementLanguage } from '#/domain/remit/requirements/useRequirements';
import { useGetInternationalRecipientFormsQuery } from './recipients.generated';
import { usePayeeLockNotice } from './usePayeeLockNotice';
import { useDeleteRecipient } from './useRemitRecipients';

export function RecipientDetail({ route }: ScreenProps<'RemitRecipientDetail'>) {
  const { id, entryPoint } = route.params;
  const language = useRequirementLanguage();
  const query = useGetInternationalRecipientFormsQuery({
    variables: { language },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
  });
  const {
    data: found,
    isLoading,
    hasError,
    refetch,
  } = useQueryState(query, (data) => data.internationalRecipients.find((each) => each.id === id));
  useRefetchOnReturn(refetch);
  // A recipient who has just been deleted stays behind the sheet that says so.
  const [recipient, setRecipient] = useState(found);
  if (found && found !== recipient) setRecipient(found);

  if (recipient) return <RecipientPage recipient={recipient} groups={recipient.fields} entryPoint={entryPoint} />;
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  return query.data && !hasError ? <PayeeGone /> : <FullscreenError withNavbar refetch={refetch} />;
}

function RecipientPage({
  recipient,
  groups,
  entryPoint,
}: {
  recipient: RemitRecipient;
  groups: RequirementGroups;
  entryPoint: RouteName;
}) {
  const t = useTranslation();
  const dt = useDynamicTranslation();
  const { id, currency } = recipient;
  const name = getRecipientName(recipient);
  const canSchedule = useIsCustomerFeatureFlagEnabled('enable_recurring_remit');
  const gate = useEnterRemitFlowValidation({ toAccountId: id, buyCurrency: currency });
  const instructions = useIsVisible();
  const { checkUnlocked, lockNotice } = usePayeeLockNotice();
  const { deleteRecipient } = useDeleteRecipient();
  const { askToConfirm, changeModals } = useConfirmedChange();
  const rows = describeRecipient(t, dt, currency, groups, convertSavedRecipientToRecipientDetail(recipient)).filter(
    ({ value }) => value,
  );

  function edit() {
    if (checkUnlocked())
      NavigationService.navigateWithParams(Routes.RemitStack, {
        screen: 'AddRemitRecipient',
        params: { recipientId: id, isEditMode: true, isRecurringMode: false },
      });
  }

  const askToDelete = () =>
    askToConfirm({
      title: t('remit.recipient.delete.title', { name }),
      cancelLabel: t('common.cta.keep'),
      description: t('remit.recipient.delete.description'),
      send: () => deleteRecipient(id),
      success: { title: t('remit.recipient.delete.success'), onClose: () => NavigationService.popTo(entryPoint) },
    });

  return (
    <>
      <IconCardScrollPage
        isInset
        icon={{ iconComponent: <IconInitials name={name} size="LG" /> }}
        topNavBar={{
          leftComponent: BackButtonProps,
          centerComponent: t('remit.field.recipient'),
          rightComponent: { icon: 'trash', label: t('payment.payee.detail.delete'), onPress: askToDelete },
        }}
        bottomContent={
          <View style={styles.cards}>
            <Card disableShadow py="S">
              <KeyValueItems keyValues={rows.map((row) => ({ ...row, multipleLines: true }))} />
            </Card>
            {canSchedule && <ProTip text={t('remit.recipient.tip')} />}
          </View>
        }
      >
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {name}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center">{`${currency} · ${recipient.accountSummary}`}</Text>
        <View style={styles.actions}>
          <ActionButton
            label={t('remit.field.send')}
            icon="Remit"
            isLoading={gate.isLoading}
            onPress={() => gate.enterRemitFlow()}
          />
          {canSchedule && (
            <ActionButton label={t('remit.recipient.scheduled')} icon="recurring" onPress={instructions.show} />
          )}
          <ActionButton label={t('common.cta.edit')} icon="edit" onPress={edit} />
        </View>
      </IconCardScrollPage>
      <RemitInstructionListDrawer
        isVisible={instructions.isVisible}
        onCancel={instructions.hide}
        recipientId={id}
        onPress={() => {
          instructions.hide();
          void gate.enterInstructionFlow();
        }}
        onPressRemitInstruction={(instruction) => {
          instructions.hide();
          openInstruction(instruction);
        }}
      />
      {gate.modals}
      {changeModals}
      {lockNotice}
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: Spacings.M, padding: Spacings.M },
  actions: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: Spacings.L },
});
