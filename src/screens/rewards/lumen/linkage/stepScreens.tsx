/*
 * Draws the steps that come before a result: the introduction, the consent, the found or missing
 * membership, and the terms. Each step gets its data and its onNextPress from outside and decides
 * nothing about what follows. The consent, confirmation and not-found steps are laid out by
 * StepPage, while the terms go through LumenVersionedDocument. Steps that exist for both linking
 * and creating share one component and differ by a branch or a section id.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { LumenContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import {
  VersionedDocumentScreen,
  type VersionedDocumentScreenProps,
} from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ExclusiveOffers } from '../entry/ExclusiveOffers';
import { BenefitSection } from './BenefitSection';
import type { FoundMembership } from './useViewTransition';

/**
 * Common to the steps with a button. LumenAccountLinkageConfirmation hands isLoading on to its
 * button, as that press starts a request.
 */
type StepProps = { onNextPress: () => void; isLoading?: boolean };
type CustomerInfo = { icon: KivIconName; label: string };

/**
 * The rows carry no id, so their index is the key. That holds as long as the list is fixed and its
 * rows keep no state of their own.
 */
export const CustomerInfoList = ({ items }: { items: readonly CustomerInfo[] }) => (
  <NonScrollableList
    data={items}
    keyExtractor={({ index }) => index}
    gap={Spacings.M}
    style={styles.infoList}
    renderItem={({ item: { icon, label } }) => (
      <View style={styles.info}>
        <KivIcon name={icon} size={24} color={Colors.Supporting.grey700} />
        <Text type="Label1BoldGrey700">{label}</Text>
      </View>
    )}
  />
);

/**
 * The button and the children take their types from the template, so a change there reaches every
 * StepPage without a second edit.
 */
type StepPageProps = Pick<UserInputTemplateProps, 'primaryBtn' | 'children'> & {
  picture: ImageType;
  title: string;
  /**
   * Without it no text element is rendered, so the gap between the titles leaves no empty space.
   * The confirmation step relies on this.
   */
  description?: string;
};

/**
 * Centres a picture, a heading and an optional description, then places the step's own content
 * below them. The children sit inside a column that centres its items, so content that should fill
 * the width has to stretch itself, as infoList and box do.
 */
const StepPage = ({ picture, title, description, primaryBtn, children }: StepPageProps) => (
  <UserInputTemplate disableEnteringAnimation isFooterBlurred={false} primaryBtn={primaryBtn}>
    <View style={styles.column}>
      <Illustration imageType={picture} style={styles.picture} />
      <View style={styles.titles}>
        <Text type="H3BoldBlack" role="heading" textAlign="center">
          {title}
        </Text>
        {description ? (
          <Text type="BodyLightGrey700" textAlign="center">
            {description}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  </UserInputTemplate>
);

/**
 * Built directly on UserInputTemplate and not on StepPage, because it has no picture and its
 * content is not centred.
 */
export function LumenAccountLinkageEntry({ onNextPress }: StepProps) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      disableEnteringAnimation
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.continue'), onPress: onNextPress }}
    >
      <View style={styles.entry}>
        <Text type="H2BoldBlack" role="heading">
          {t('cards.lumen.accountLinkage.entry.title')}
        </Text>
        <BenefitSection />
        <ExclusiveOffers />
      </View>
    </UserInputTemplate>
  );
}

/**
 * The branch selects the title and description, for example
 * 'cards.lumen.createAccount.authorization.title'. The button label uses the accountLinkage key
 * for both branches, so a change to that text shows in both. The description presents the three
 * rows as the details passed to Lumen, and for linking as the only ones, so the rows must stay in
 * step with what is really shared.
 */
function Authorization({ branch, onNextPress }: StepProps & { branch: 'accountLinkage' | 'createAccount' }) {
  const t = useTranslation();
  return (
    <StepPage
      picture="LumenLinkage"
      title={t(`cards.lumen.${branch}.authorization.title`)}
      description={t(`cards.lumen.${branch}.authorization.description`)}
      primaryBtn={{ label: t('cards.lumen.accountLinkage.cta.allow'), onPress: onNextPress }}
    >
      <CustomerInfoList
        items={[
          { icon: 'user', label: t('cards.lumen.customerInfo.name') },
          { icon: 'mobile', label: t('cards.lumen.customerInfo.phone') },
          { icon: 'email', label: t('cards.lumen.customerInfo.email') },
        ]}
      />
    </StepPage>
  );
}

export const LumenAccountLinkageAuthorization = (props: StepProps) => (
  <Authorization branch="accountLinkage" {...props} />
);
export const LumenCreateAccountAuthorization = (props: StepProps) => (
  <Authorization branch="createAccount" {...props} />
);

/**
 * The membership is required, so this step can only be rendered once a search has found one.
 */
export function LumenAccountLinkageConfirmation({
  membership,
  isLoading,
  onNextPress,
}: StepProps & { membership: FoundMembership }) {
  const t = useTranslation();
  // The masked forms are the ones shown, enough for customers to recognise themselves. The phone
  // row is left out when there is no masked number, while the other two rows are rendered
  // regardless.
  const { maskedMembershipId, maskedName, maskedPhoneNumber } = membership;
  return (
    <StepPage
      picture="LumenPending"
      title={t('cards.lumen.accountLinkage.confirmation.title')}
      primaryBtn={{ label: t('cards.lumen.accountLinkage.cta.link'), isLoading, onPress: onNextPress }}
    >
      <View style={styles.box}>
        <KeyValueField keyTitle={t('cards.lumen.field.customer.lumenMembershipId')} value={maskedMembershipId} />
        <KeyValueField keyTitle={t('cards.lumen.field.customer.name')} value={maskedName} />
        {maskedPhoneNumber ? (
          <KeyValueField keyTitle={t('cards.lumen.field.customer.phone')} value={maskedPhoneNumber} />
        ) : null}
      </View>
    </StepPage>
  );
}

/**
 * Here the button means creating a membership, so onNextPress should lead into the createAccount
 * steps.
 */
export function LumenMembershipNotFound({ onNextPress }: StepProps) {
  const t = useTranslation();
  return (
    <StepPage
      picture="LumenPending"
      title={t('cards.lumen.accountLinkage.notFound.title')}
      description={t('cards.lumen.accountLinkage.notFound.description')}
      primaryBtn={{ label: t('cards.lumen.accountLinkage.notFound.create'), onPress: onNextPress }}
    />
  );
}

/**
 * Every prop of the document screen is optional here, because LumenVersionedDocument fills in the
 * ones these terms have in common.
 */
type TermsProps = Partial<VersionedDocumentScreenProps> & { sectionId?: string };

/**
 * The caller's props are spread last, so they win over the defaults: passing hasTopBar brings the
 * bar back, for instance. A documentId passed in would likewise replace the one taken from
 * sectionId.
 */
const LumenVersionedDocument = ({ sectionId = '', ...props }: TermsProps) => (
  <VersionedDocumentScreen
    versionedDocumentType={VersionedDocumentTypes.TermsAndConditionsKivCredit}
    documentId={sectionId}
    hasTopBar={false}
    hasProgressButton
    {...props}
  />
);

/**
 * In these three wrappers the spread comes first and sectionId last, the reverse of
 * LumenVersionedDocument. A sectionId in the props therefore cannot replace the section the
 * wrapper stands for.
 */
export const LumenAccountLinkageTerms = (props: TermsProps) => (
  <LumenVersionedDocument {...props} sectionId={LumenContentfulSectionIds.accountLinkageTnC} />
);
export const LumenCreateAccountTerms = (props: TermsProps) => (
  <LumenVersionedDocument {...props} sectionId={LumenContentfulSectionIds.createAccountLumenTnC} />
);
export const LumenCreateAccountKivTerms = (props: TermsProps) => (
  <LumenVersionedDocument {...props} sectionId={LumenContentfulSectionIds.createAccountKivTnC} />
);

/**
 * The column centres its children, which would shrink them to the width of their content. infoList
 * and box set alignSelf to 'stretch' to take the full width again.
 */
const styles = StyleSheet.create({
  entry: { gap: Spacings.L, paddingHorizontal: Spacings.XL, paddingTop: Spacings.ML },
  column: { alignItems: 'center', gap: Spacings.L, paddingHorizontal: Spacings.XL },
  titles: { gap: Spacings.S },
  picture: { width: 190, height: 190 },
  infoList: { alignSelf: 'stretch', marginHorizontal: Spacings.ML },
  info: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  box: {
    alignSelf: 'stretch',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.XXL,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.background,
  },
});
