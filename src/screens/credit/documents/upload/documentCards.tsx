/*
 * Draws the cards of the selection page: one for a document still to be provided and one for a
 * document already there. Both fill the same frame, which sets icon, title and pill, and list
 * their files in the same rows. The cards keep no state; what is shown follows from the
 * requirement, and changes go back through its update function or the two callbacks.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DocumentType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Pill, type PillProps, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import {
  documentSubTypeToLabel,
  documentTypeToLabel,
  reuploadReasonToLabel,
} from '#/domain/credit/documents/documentLabels';
import { getDocumentTypeDetails } from '#/domain/credit/documents/getDocumentTypeDetails';
import type { Requirement } from './useCreditDocumentUploadData';

/**
 * The pill may be false so that callers can write a condition with && in place.
 */
type CardProps = { type: DocumentType; subtitle?: string; pill?: PillProps | false; children?: ReactNode };

function DocumentCard({ type, subtitle, pill, children }: CardProps) {
  const t = useTranslation();
  // Address proof has a fixed icon. Other types take that of their first detail, and 'file' if
  // there are no details.
  const icon = type === 'ADDRESS_PROOF' ? 'home' : (getDocumentTypeDetails(type)?.[0]?.icon ?? 'file');
  return (
    <Card disableShadow>
      <View role="group" aria-label={t(documentTypeToLabel(type))} style={styles.card}>
        <View style={styles.row}>
          <IconCircle icon={icon} color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
          <View style={styles.grow}>
            <Text type="H4MediumBlack">{t(documentTypeToLabel(type))}</Text>
            {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
          </View>
          {pill && <Pill {...pill} />}
        </View>
        {children}
      </View>
    </Card>
  );
}

/**
 * Without onRemove the row has no cross, which is how files already sent are shown.
 */
function FileRow({ name, onRemove }: { name: string; onRemove?: () => void }) {
  const t = useTranslation();
  return (
    <View style={[styles.row, styles.file]}>
      <KivIcon name="file" size={Spacings.ML} color={Colors.Supporting.grey700} />
      <View style={styles.grow}>
        <Text type="Label1LightBlack" numberOfLines={1} ellipsizeMode="middle">
          {name}
        </Text>
      </View>
      {onRemove && (
        <IconButton
          icon="close"
          size={Spacings.M}
          aria-label={t('lending.documentUpload.selection.remove', { name })}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

/** A document that the bank has already. */
export function UploadedDocumentItem({ type, fileNames }: { type: DocumentType; fileNames: readonly string[] }) {
  const t = useTranslation();
  // The name is the key of the row, so repeated names are reduced to one: a.pdf, a.pdf and b.pdf
  // give two rows.
  return (
    <DocumentCard type={type} pill={{ type: PillType.POSITIVE, text: t('lending.documentUpload.selection.uploaded') }}>
      {[...new Set(fileNames)].map((name) => (
        <FileRow key={name} name={name} />
      ))}
    </DocumentCard>
  );
}

type ItemProps = { requirement: Requirement; historyType: string; onChoose: () => void; onAddFile: () => void };

/**
 * The card has three main states. With nothing chosen it offers the choice of a paper, and sharing
 * files if the requirement allows it. With files it lists them and offers to add more, even when
 * complete. When skipped it shows one row that stands for the files above, and removing that row
 * sets isSkipped back to false.
 */
export function DocumentSubTypeItemV2({ requirement, historyType, onChoose, onAddFile }: ItemProps) {
  const t = useTranslation();
  const { document, subType, files, isSkipped, isComplete, canShareFiles, update } = requirement;
  const { documentType, documentSubTypes, reuploadReasons } = document;
  // Codes without a label are dropped, and the set keeps a label that two codes share from being
  // shown twice, which would also repeat a key.
  const reasons = new Set(
    reuploadReasons.flatMap((code) => reuploadReasonToLabel(code, documentType, historyType) ?? []),
  );
  // Before any file is added the subtitle names all the papers that would do, joined as "x / y".
  // With files it names only the chosen one.
  const papers = (files.length > 0 ? [subType] : documentSubTypes).map((paper) => t(documentSubTypeToLabel(paper)));

  // isComplete swaps the reasons for a refusal and the choosing buttons for the "ready" pill.
  // Removing a file filters by object identity and passes on a new array, leaving the
  // requirement's own list unchanged.
  return (
    <DocumentCard
      type={documentType}
      subtitle={isSkipped ? undefined : papers.join(' / ')}
      pill={isComplete && { type: PillType.POSITIVE, text: t('lending.documentUpload.selection.ready') }}
    >
      {!isComplete && reuploadReasons.length > 0 && (
        <View style={styles.refusal}>
          <Text type="Label2BoldBlack">{t('lending.documentUpload.selection.again')}</Text>
          {Array.from(reasons, (reason) => (
            <Text key={reason} type="Label1LightBlack">
              {t(reason)}
            </Text>
          ))}
        </View>
      )}
      {files.map((file) => (
        <FileRow
          key={file.uri}
          name={file.fileName}
          onRemove={() => update({ files: files.filter((other) => other !== file) })}
        />
      ))}
      {isSkipped && (
        <FileRow
          name={t('lending.documentUpload.selection.sameAsAbove')}
          onRemove={() => update({ isSkipped: false })}
        />
      )}
      {files.length > 0 && (
        <Button size="SM" type="secondary" label={t('lending.documentUpload.selection.addFile')} onPress={onAddFile} />
      )}
      {!isComplete && (
        <Button size="SM" type="secondary" label={t('lending.documentUpload.selection.choose')} onPress={onChoose} />
      )}
      {!isComplete && canShareFiles && (
        <Button
          size="SM"
          type="tertiary"
          label={t('lending.documentUpload.selection.sameFiles')}
          onPress={() => update({ isSkipped: true })}
        />
      )}
    </DocumentCard>
  );
}

/**
 * minHeight keeps rows without a cross from falling below 44, so they don't shrink to the height
 * of their text.
 */
const styles = StyleSheet.create({
  card: { gap: Spacings.SM, padding: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  grow: { flex: 1 },
  file: {
    minHeight: 44,
    paddingLeft: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
  refusal: { padding: Spacings.SM, borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Supporting.lightAmber },
});
