import './texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { DocumentsList, type DocumentsListProps } from './DocumentsList';

export function PolicyDocumentsModule({ policy }: DocumentsListProps) {
  const t = useTranslation();
  return (
    <Module headerTitle={t('insurance.documents.ofPolicy')} moduleBodyStyle={styles.body}>
      <DocumentsList policy={policy} />
    </Module>
  );
}

const styles = StyleSheet.create({ body: { paddingVertical: Spacings.S } });
