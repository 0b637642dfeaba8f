/*
 * Draws the closing screens of the linking and creating flows, all on ConfirmationTemplate. They
 * hold no state: the handlers come in as props and go straight to the buttons. The two failure
 * screens share Fail and differ only in the branch that picks their texts. The bare import of
 * '../texts' runs the module that defines the keys looked up here.
 */
import '../texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

const TOP_PADDING = 100;

type SuccessProps = { onNextPress: () => void };
type FailProps = SuccessProps & {
  /** The customer goes on with something else, with or without a membership. */
  continueOnFail?: boolean;
  /**
   * Needed only when continueOnFail is not set, since the second button is dropped otherwise.
   */
  onCancel: () => void;
};

export function LumenAccountLinkageSuccess({ onNextPress }: SuccessProps) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      isFooterBlurred={false}
      extraTopPadding={TOP_PADDING}
      headerDisplay={{
        title: t('cards.lumen.accountLinkage.success.title'),
        iconName: 'tick',
        description: t('cards.lumen.accountLinkage.success.description'),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onNextPress }}
    />
  );
}

/**
 * The membership number falls back to an empty string, so the field below gets a string even
 * before a number is known.
 */
export function LumenCreateAccountSuccess({
  onNextPress,
  membershipId = '',
}: SuccessProps & { membershipId?: string }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      isFooterBlurred={false}
      extraTopPadding={48}
      headerDisplay={{
        title: t('cards.lumen.createAccount.success.title'),
        iconName: 'tick',
        description: t('cards.lumen.createAccount.success.description'),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onNextPress }}
    >
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.Category
          categories={[{ keyTitle: t('cards.lumen.field.customer.lumenMembershipId'), value: membershipId }]}
        />
      </ConfirmationFieldGroup>
    </ConfirmationTemplate>
  );
}

/**
 * The branch is spliced into the text keys, so 'createAccount' gives
 * 'cards.lumen.createAccount.fail.title'. A new branch needs its own fail.title, fail.description
 * and cta.contactUs. continueOnFail swaps the main label and removes the cancel button, but
 * onNextPress is called either way, so the caller must pass a handler that suits the label shown.
 */
function Fail({
  branch,
  continueOnFail,
  onNextPress,
  onCancel,
}: FailProps & { branch: 'accountLinkage' | 'createAccount' }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      isFooterBlurred={false}
      extraTopPadding={TOP_PADDING}
      headerDisplay={{
        title: t(`cards.lumen.${branch}.fail.title`),
        iconName: 'moreInfo',
        description: t(`cards.lumen.${branch}.fail.description`),
      }}
      primaryBtn={{
        label: t(continueOnFail ? 'discover.accountLinkage.lumen.cta.skip' : `cards.lumen.${branch}.cta.contactUs`),
        onPress: onNextPress,
      }}
      secondaryBtn={continueOnFail ? undefined : { label: t('common.cta.cancel'), type: 'tertiary', onPress: onCancel }}
    />
  );
}

export const LumenAccountLinkageFail = (props: FailProps) => <Fail branch="accountLinkage" {...props} />;
export const LumenCreateAccountFail = (props: FailProps) => <Fail branch="createAccount" {...props} />;
