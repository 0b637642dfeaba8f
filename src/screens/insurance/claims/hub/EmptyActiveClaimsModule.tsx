import '../texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Module } from '#/designKit/moduleContainer/Module';

export function EmptyActiveClaimsModule({
  onPress,
  isDisabled = false,
}: {
  onPress: () => void;
  isDisabled?: boolean;
}) {
  const t = useTranslation();
  return (
    <Module moduleBodyStyle={styles.body}>
      <NoItemsView
        imageType="noActivity"
        imageSize="MODULE"
        title={t('insurance.claimsHub.noActiveClaims.title')}
        description={t(
          isDisabled ? 'insurance.claimsHub.nothingToClaimOn' : 'insurance.claimsHub.noActiveClaims.description',
        )}
        buttonProps={{ label: t('insurance.common.makeClaim'), onPress, isDisabled }}
      />
    </Module>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 0 } });
