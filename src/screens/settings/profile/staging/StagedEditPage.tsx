import '#/domain/customer/texts';
import '../texts';
import type { ReactNode } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { StagingProfile } from '#/domain/customer/customerSlice';
import { ConfirmUsCitizenPopupAlert } from './ConfirmUsCitizenPopupAlert';
import { commitCurrentStagingProfile } from './commitActions';
import { EditSettingsContainer } from './EditSettingsContainer';
import { FormColumn } from './FormColumn';
import { SettingsConfirmModal } from './SettingsConfirmModal';
import { SettingsSuccessModal } from './SettingsSuccessModal';
import type { StagedEditOptions } from './useStagedEdit';
import { useStagedEdit } from './useStagedEdit';

type Props = StagedEditOptions & {
  title: string;
  pageTitle: string;
  pageDescription: string;
  /** Stages the change. Without it there is nothing to save yet. */
  onSave: (() => unknown) | undefined | false;
  /** Another phone or window has changed what the form began with, which is to begin anew. */
  onOutdated?: () => unknown;
  getValue: (profile: StagingProfile) => string | undefined;
  notice: string;
  children: ReactNode;
};

/** A form whose change is staged, confirmed and committed. */
export function StagedEditPage({
  onSave,
  onOutdated,
  getValue,
  notice,
  children,
  entryRoute,
  onCommitted,
  onDone,
  ...texts
}: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const edit = useStagedEdit({ entryRoute, onCommitted, onDone });

  async function orStartAnew(work: unknown) {
    try {
      await work;
    } catch (error) {
      if (ErrorService.getErrorCode(error) === GqlErrorCodes.AnswersChanged) {
        edit.closeConfirmation();
        void onOutdated?.();
      }
      throw error;
    }
  }

  return (
    <>
      <EditSettingsContainer
        {...texts}
        keyboardShouldPersistTaps="handled"
        primaryBtn={{
          label: t('settings.save'),
          isDisabled: !onSave,
          isLoading: edit.isLoading && !edit.isConfirming,
          onPress: onSave ? () => orStartAnew(onSave()) : undefined,
        }}
      >
        <FormColumn>{children}</FormColumn>
      </EditSettingsContainer>
      <SettingsConfirmModal
        title={t('settings.edit.confirm.title')}
        notice={notice}
        getValue={getValue}
        onConfirm={() => orStartAnew(dispatch(commitCurrentStagingProfile()))}
      />
      <ConfirmUsCitizenPopupAlert />
      <SettingsSuccessModal
        isVisible={edit.isCommitted}
        title={t('settings.edit.success.title')}
        description={t('settings.edit.success.description')}
        onPressMainBtn={edit.finish}
        onCloseModal={edit.finish}
      />
    </>
  );
}
