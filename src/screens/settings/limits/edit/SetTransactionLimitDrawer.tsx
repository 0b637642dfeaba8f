/*
 * Shows what is about to change and asks the customer to confirm it. The caller owns the whole
 * process; the drawer passes the button and the dismissal on, and shows the loading state, a note
 * and the error it is given. After an error the same button serves to try again.
 */
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import '#/core/errors/texts';

type Props = {
  isVisible: boolean;
  isLoading: boolean;
  title: string;
  keyValues: readonly KeyValueItemType[];
  note?: string;
  errorCode?: string;
  onConfirm: () => void;
  onDismiss: () => void;
};

/**
 * What isn't picked out here, the title and the visibility, goes straight to the drawer.
 */
export function SetTransactionLimitDrawer({
  isLoading,
  keyValues,
  note,
  errorCode,
  onConfirm,
  onDismiss,
  ...drawer
}: Props) {
  const t = useTranslation();
  // A code without a definition gets the generic title and description, so the customer sees a
  // message for any error code.
  const error = ErrorService.getErrorDefinitionByCode(errorCode ?? '');

  // Dismissal is ignored while the request runs, so that its outcome still finds the drawer open.
  return (
    <ScrollViewDrawer
      {...drawer}
      onDismiss={() => !isLoading && onDismiss()}
      primaryBtn={{ label: t('common.cta.confirm'), isLoading, onPress: onConfirm }}
    >
      <KeyValueItems keyValues={keyValues} />
      {note ? (
        <Text type="Label2LightGrey700" px="L" my="M">
          {note}
        </Text>
      ) : null}
      {errorCode ? (
        <Text type="Label1MediumNegative" role="alert" px="L" my="S">
          {t(error?.titleTransKey ?? 'common.general.errorDialog.genericTitle')}
          {'\n'}
          {t(error?.descriptionTransKey ?? 'common.general.errorDialog.genericDescription')}
        </Text>
      ) : null}
    </ScrollViewDrawer>
  );
}
