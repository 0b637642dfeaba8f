/*
 * Lists the documents still to be provided and those already dealt with, with one button below.
 * While requirements remain, that button submits and stays disabled until they are complete. With
 * none left the same page turns into a closing message, and the button goes back. File names for
 * the second group come from the upload process, matched by document type.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DocumentUploadProcessFragment } from '#/domain/credit/documents/documents.generated';
import type { RequiredDocument } from '#/domain/credit/documents/requiredDocuments';
import { LendingStep } from '#/domain/credit/LendingPage';
import { LocApplicationHistoryType } from '#/domain/credit/locApplication';
import { DocumentSubTypeItemV2, UploadedDocumentItem } from './documentCards';
import type { Requirement } from './useCreditDocumentUploadData';

type Props = {
  process: DocumentUploadProcessFragment | undefined;
  requirements: readonly Requirement[];
  uploaded: readonly RequiredDocument[];
  isComplete: boolean;
  onChoose: (index: number) => void;
  onAddFile: (index: number) => void;
  onSubmit: () => void;
};

export function DocumentRequiredSelectionV2({ process, requirements, uploaded, isComplete, ...actions }: Props) {
  const t = useTranslation();
  const isOver = requirements.length === 0;
  // The latest entry decides which reasons for a refusal are shown. Without a process, or with an
  // empty history, it counts as a pending re-upload.
  const historyType = process?.history.at(-1)?.type ?? LocApplicationHistoryType.REUPLOAD_PENDING;
  // A file may serve several document types and is then listed under each. With file a for income
  // and file b for income and address, address proof gives [b]. Returning [] from flatMap drops
  // the files that don't match.
  const fileNamesOf = ({ documentType }: RequiredDocument) =>
    process?.files.flatMap(({ documentTypes, fileName }) => (documentTypes.includes(documentType) ? fileName : [])) ??
    [];
  // Inactive documents are never missing, so they keep their card even with no file names to list.
  const isMissing = (document: RequiredDocument) => document.active && fileNamesOf(document).length === 0;
  // What was never sent is no longer waited for once the application has ended.
  const outcome = uploaded.some(isMissing) ? 'ended' : 'nothing';

  // The index passed to onChoose and onAddFile is the place in requirements, which the caller uses
  // to look up the same entry, so the list mustn't be filtered or sorted here.
  return (
    <LendingStep
      subtitle={t(
        isOver ? `lending.documentUpload.selection.${outcome}.title` : 'lending.documentUpload.selection.title',
      )}
      description={t(
        isOver
          ? `lending.documentUpload.selection.${outcome}.description`
          : 'lending.documentUpload.selection.description',
      )}
      primaryBtn={
        isOver
          ? { label: t('common.cta.done'), onPress: NavigationService.goBack }
          : { label: t('lending.documentUpload.selection.submit'), isDisabled: !isComplete, onPress: actions.onSubmit }
      }
    >
      <View style={styles.list}>
        {requirements.map((requirement, index) => (
          <DocumentSubTypeItemV2
            key={keyOf(requirement.document)}
            requirement={requirement}
            historyType={historyType}
            onChoose={() => actions.onChoose(index)}
            onAddFile={() => actions.onAddFile(index)}
          />
        ))}
        {uploaded
          .filter((document) => !isMissing(document))
          .map((document) => (
            <UploadedDocumentItem
              key={keyOf(document)}
              type={document.documentType}
              fileNames={fileNamesOf(document)}
            />
          ))}
      </View>
    </LendingStep>
  );
}

/**
 * The type alone may occur twice, so the sub types are joined to it: type A with b and c gives
 * "A,b,c".
 */
const keyOf = ({ documentType, documentSubTypes }: RequiredDocument) => [documentType, ...documentSubTypes].join();

const styles = StyleSheet.create({ list: { gap: Spacings.M, padding: Spacings.L } });
