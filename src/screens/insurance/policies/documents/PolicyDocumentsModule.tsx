import './texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { DocumentsList } from './DocumentsList';

export function PolicyDocumentsModule({ policyId }: { policyId: string }) {
  const t = useTranslation();
  return (
    <Module headerTitle={t('insurance.documents.ofPolicy')} moduleBodyStyle={styles.body}>
      <DocumentsList policyId={policyId} />
    </Module>
  );
}

const styles = StyleSheet.create({ body: { paddingVertical: Spacings.S } });
