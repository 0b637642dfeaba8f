/*
 * Draws the pages of the upload flow: the prompt that lists what to have ready, the details of one
 * document, and the confirmation of the chosen files. The views hold no state of their own; data
 * comes in through props and presses go out through callbacks, so steps, files and uploading
 * belong to the caller. Labels, requirements and accepted kinds are looked up by document type,
 * and both the prompt and the details page show the accepted kinds through the same list
 * component.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { PickedFile } from '#/core/files/PickedFile';
import type { InvestmentDocumentType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import {
  documentTypeToLabel,
  documentTypeToRequirements,
  getDocumentTypeDetails,
} from '../../common/labels/documentTypes';
import type { InvestmentDocumentUploadEntry } from './uploadSelectedDocuments';
import '../../common/labels/documentTexts';
import './texts';

/**
 * Shared by the list icons and the file icon inside the thumbnail box.
 */
const ICON_SIZE = 22;
/**
 * Used for pictures and for the box around the file icon, so the text beside them starts at the
 * same place whatever the file is.
 */
const THUMBNAIL_SIZE = 56;

type LineProps = { icon: KivIconName; text: string; subtitle?: string };

/**
 * The text column takes the remaining width, which lets long text wrap beside the icon instead of
 * pushing past the edge. An empty subtitle is treated like a missing one.
 */
export function IconLine({ icon, text, subtitle }: LineProps) {
  return (
    <View style={styles.line}>
      <Icon name={icon} size={ICON_SIZE} />
      <View style={styles.fill}>
        <Text type="Label1LightBlack">{text}</Text>
        {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
      </View>
    </View>
  );
}

/** What the bank takes as a document of this type. */
export function InvestmentsDocumentsSubtypeList({ documentType }: { documentType: InvestmentDocumentType }) {
  const t = useTranslation();
  // `text` is a text key and doubles as the React key, so it has to be unique within one document
  // type. A type without details yields undefined instead of a list.
  return getDocumentTypeDetails(documentType)?.map(({ icon, text }) => (
    <IconLine key={text} icon={icon} text={t(text)} />
  ));
}

type PromptProps = { documents: readonly InvestmentDocumentType[]; onPressNext: () => void };

/**
 * Shows one card per requested document. The type is the React key, so the list must not contain a
 * type twice.
 */
export function InvestmentsDocumentsUploadPromptScreen({ documents, onPressNext }: PromptProps) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType="investmentsUploadDocuments" imageSize="MODULE" style={styles.centred} />}
      subtitle={t('investments.onboarding.documentsUpload.prompt.title')}
      description={t('investments.onboarding.documentsUpload.prompt.description')}
      primaryBtn={{ label: t('investments.onboarding.documentsUpload.prompt.cta'), onPress: onPressNext }}
    >
      {documents.map((type) => {
        // Can be missing for a type; the card then appears without a heading but still lists what
        // is accepted.
        const label = documentTypeToLabel(type);
        return (
          <View key={type} style={styles.card}>
            {label && <Text type="H4MediumBlack">{t(label)}</Text>}
            <InvestmentsDocumentsSubtypeList documentType={type} />
          </View>
        );
      })}
    </UserInputTemplate>
  );
}

type DetailsProps = { documentType: InvestmentDocumentType; onAddDocumentPress: () => void };

/**
 * Describes a single document before a file is picked. The button just reports the press; choosing
 * the source of the file is up to the caller.
 */
export function InvestmentsDocumentsUploadDetails({ documentType, onAddDocumentPress }: DetailsProps) {
  const t = useTranslation();
  // Title and requirements may each be absent. The `&&` below then passes the missing value on
  // instead of asking for the translation of a key that does not exist.
  const title = documentTypeToLabel(documentType);
  const requirements = documentTypeToRequirements(documentType);
  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType="investmentsUploadDocuments" imageSize="MODULE" style={styles.centred} />}
      subtitle={title && t(title)}
      description={requirements && t(requirements)}
      primaryBtn={{
        label: t('investments.onboarding.documentsUpload.details.add'),
        onPress: onAddDocumentPress,
      }}
    >
      <View style={styles.card}>
        <InvestmentsDocumentsSubtypeList documentType={documentType} />
      </View>
    </UserInputTemplate>
  );
}

type ConfirmationProps = {
  /**
   * One entry per document type, since the type is the React key. An entry without a file shows
   * its label and the add button alone.
   */
  documentsSummary: readonly InvestmentDocumentUploadEntry[];
  /**
   * A key, not finished wording: it is translated in the view, so the caller can change what the
   * button says from step to step.
   */
  ctaLabelTS: TextKey;
  onCtaPress: () => void;
  /**
   * Concerns the main button alone. Removing and replacing stay possible while it is set.
   */
  isCtaDisabled: boolean;
  /**
   * Besides the main button's own loading state, this locks the add, replace and remove buttons,
   * so the files cannot change during an upload.
   */
  isLoading: boolean;
  /**
   * Also called for replacing, so the receiver must cope with a type that already has a file.
   */
  onAddPress: (type: InvestmentDocumentType) => void;
  /**
   * Gets the very file that was on screen along with its type, so the receiver can tell which pick
   * is meant.
   */
  onRemovePress: (type: InvestmentDocumentType, file: PickedFile) => void;
};

/**
 * A file whose type starts with `image/` is previewed from its own uri: `image/jpeg` gives a
 * thumbnail, `application/pdf` the file icon. The preview is hidden from screen readers because
 * the file name next to it already says what it is.
 */
export function InvestmentsDocumentsUploadConfirmation({
  documentsSummary,
  ctaLabelTS,
  onCtaPress,
  isCtaDisabled,
  isLoading,
  onAddPress,
  onRemovePress,
}: ConfirmationProps) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      subtitle={t('investments.onboarding.documentsUpload.confirm.title')}
      description={t('investments.onboarding.documentsUpload.confirm.description')}
      primaryBtn={{ label: t(ctaLabelTS), onPress: onCtaPress, isDisabled: isCtaDisabled, isLoading }}
    >
      {documentsSummary.map(({ type, file }) => {
        const label = documentTypeToLabel(type);
        // The two halves join into a full text key: with a file `confirm.replace`, without one
        // `details.add`. The result is also put before the document label for screen readers, as
        // several cards can carry the same button text.
        const add = t(`investments.onboarding.documentsUpload.${file ? 'confirm.replace' : 'details.add'}`);
        return (
          <View key={type} style={styles.card}>
            {label && <Text type="Label2LightGrey700">{t(label)}</Text>}
            {file && (
              <View style={styles.line}>
                {file.type.startsWith('image/') ? (
                  <Image aria-hidden source={{ uri: file.uri }} style={styles.thumbnail} />
                ) : (
                  <View style={[styles.thumbnail, styles.fileIcon]}>
                    <Icon name="file" size={ICON_SIZE} color={Colors.Primary.brand} />
                  </View>
                )}
                <View style={styles.fill}>
                  <Text type="Label1MediumBlack" numberOfLines={2}>
                    {file.fileName}
                  </Text>
                </View>
                <IconButton
                  icon="close"
                  size={Spacings.M}
                  disabled={isLoading}
                  aria-label={t('investments.onboarding.documentsUpload.confirm.remove', { name: file.fileName })}
                  onPress={() => onRemovePress(type, file)}
                />
              </View>
            )}
            <Button
              type="secondary"
              size="SM"
              label={add}
              aria-label={label && `${add}: ${t(label)}`}
              isDisabled={isLoading}
              onPress={() => onAddPress(type)}
            />
          </View>
        );
      })}
    </UserInputTemplate>
  );
}

/**
 * `line` is shared by the icon rows and the file row, and `fill` gives the middle column the
 * leftover width in both.
 */
const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  fill: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  card: {
    gap: Spacings.M,
    marginTop: Spacings.M,
    marginHorizontal: Spacings.L,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  thumbnail: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: Theme.borderRadius.l },
  fileIcon: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Supporting.selection },
});
