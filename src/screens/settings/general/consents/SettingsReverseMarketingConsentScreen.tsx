/*
 * Turns the reverse marketing consent on or off through a staged edit. Flipping the switch stages
 * a mutation with the document's version, or with null to withdraw. The staged edit then drives
 * the rest: it opens the confirmation sheet, confirming commits it, and a committed edit opens the
 * success modal, whose buttons finish it. The text of the consent is shown below the switch.
 */
import '../texts';
import './texts';
import { useState } from 'react';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { ReverseMarketingConsentContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useVersionedDocument } from '#/components/legalDocument/useVersionedDocument';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { Switch } from '#/components/toggle/Switch';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ConfirmUsCitizenPopupAlert } from '../../profile/staging/ConfirmUsCitizenPopupAlert';
import { CustomerLoader, FRESH_READ } from '../../profile/staging/CustomerLoader';
import { commitCurrentStagingProfile } from '../../profile/staging/commitActions';
import { SettingsSuccessModal } from '../../profile/staging/SettingsSuccessModal';
import { stageEdit } from '../../profile/staging/stageEdit';
import { useStagedEdit } from '../../profile/staging/useStagedEdit';
import type { CustomerReverseConsentVersionQuery } from './consents.generated';
import { UpdateCustomerReverseConsentDocument, useCustomerReverseConsentVersionQuery } from './consents.generated';

const DOCUMENT = VersionedDocumentTypes.ReverseMarketingConsent;

/** Null withdraws the consent. */
const updateCustomerReverseConsent = (version: string | null) =>
  stageEdit(
    { mutation: UpdateCustomerReverseConsentDocument, variables: { input: { version } } },
    (data) => data.updateCustomerReverseConsent,
  );

/**
 * Loads the customer first, so the inner component can derive its starting position from a
 * customer that is present.
 */
export function SettingsReverseMarketingConsentScreen() {
  const query = useCustomerReverseConsentVersionQuery(FRESH_READ);
  return (
    <CustomerLoader query={query}>
      {(customer) => <SettingsReverseMarketingConsentComponent customer={customer} />}
    </CustomerLoader>
  );
}

function SettingsReverseMarketingConsentComponent({ customer }: Pick<CustomerReverseConsentVersionQuery, 'customer'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const document = useVersionedDocument(DOCUMENT);
  // Holds the progress of the edit. This component keeps no flags of its own: the sheet, the
  // loading state, the success modal and the switch all read from here.
  const edit = useStagedEdit();
  // A stored version means the consent is given; null means it is not. This is the state before
  // the edit, and the switch handler goes by it and ignores the value the switch reports.
  const wasOn = Boolean(customer.reverseConsentVersion);
  // Undefined while the document loads or when it lacks this section. With the consent off, the
  // switch then stays disabled, so a missing document cannot turn giving consent into a null
  // version, which would mean withdrawal. With the consent on, the switch works without the
  // document.
  const section = document?.sections.find(
    ({ sys }) => sys.id === ReverseMarketingConsentContentfulSectionIds.reverseMarketingConsent,
  );

  // The switch keeps its old position while the edit is staged or being confirmed and turns only
  // once it is committed. With wasOn true it shows on, flipping it stages null, and after the
  // commit it shows off. Closing the sheet therefore needs no switch state to be put back.
  return (
    <SettingsPage title={t('settings.menu.reverseConsent')}>
      <SettingsCard>
        <SettingsRow
          icon="travel"
          title={t('settings.reverseMarketingConsent.switch')}
          end={
            <Switch
              aria-label={t('settings.reverseMarketingConsent.switch')}
              value={edit.isCommitted ? !wasOn : wasOn}
              // A consent is given to the text that is on show. Withdrawing it needs none.
              disabled={edit.isLoading || !(wasOn || section)}
              onValueChange={() => dispatch(updateCustomerReverseConsent(wasOn ? null : (document?.version ?? null)))}
            />
          }
        />
      </SettingsCard>
      <Markdown>{section?.content}</Markdown>
      <ConfirmModal
        isVisible={edit.isConfirming}
        isLoading={edit.isLoading}
        value={!wasOn}
        onConfirm={() => dispatch(commitCurrentStagingProfile())}
        onClose={edit.closeConfirmation}
      />
      <ConfirmUsCitizenPopupAlert />
      <SettingsSuccessModal
        isVisible={edit.isCommitted}
        title={t('settings.marketing.success')}
        description={t('settings.editSettings.successMenu.description')}
        onPressMainBtn={edit.finish}
        onCloseModal={edit.finish}
      />
    </SettingsPage>
  );
}

type ConfirmProps = {
  isVisible: boolean;
  isLoading: boolean;
  /**
   * The state the consent will have after confirming, not the present one: true gives it, false
   * withdraws it.
   */
  value: boolean;
  onConfirm: () => void;
  onClose: () => void;
};

/**
 * Asks for confirmation in both directions, but withdrawing also needs a ticked checkbox. With
 * value false and nothing ticked the confirm button is disabled; with value true there is no
 * checkbox and the button is enabled at once.
 */
function ConfirmModal({ value, onConfirm, ...sheet }: ConfirmProps) {
  const t = useTranslation();
  // Cleared after the sheet closes, so an earlier tick does not carry over to the next withdrawal.
  const [isTicked, setIsTicked] = useState(false);

  // The spread passes on isVisible, isLoading and onClose; value and onConfirm are taken out
  // because they are translated into other props here.
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...sheet}
      afterClose={() => setIsTicked(false)}
      menuTitle={t('settings.reverseMarketingConsent.confirmMenu.title')}
      menuDescription={t('settings.reverseMarketingConsent.confirmMenu.description')}
      keyValues={[
        {
          isBigField: true,
          keyTitle: t('settings.reverseMarketingConsent.confirmMenu.keyTitle'),
          value: t(`settings.reverseMarketingConsent.confirmMenu.value.${value ? 'on' : 'off'}`),
        },
      ]}
      checkbox={
        value
          ? undefined
          : {
              label: t('settings.reverseMarketingConsent.confirmMenu.checkbox'),
              defaultChecked: isTicked,
              onChange: setIsTicked,
            }
      }
      primaryButton={{ label: t('common.cta.confirm'), isDisabled: !value && !isTicked, onPress: onConfirm }}
    />
  );
}
