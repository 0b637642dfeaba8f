import './texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { NoticeTray } from '#/domain/cards/notices/NoticeTray';
import { useNoticeTray } from '#/domain/cards/notices/useNoticeTray';

export function NoticeTrayListScreen() {
  const t = useTranslation();
  const { noticeTrayList, isLoading } = useNoticeTray();
  // The most pressing stands first, whichever is known first.
  const isPatient = useBriefWait(isLoading, FOR_TWO_ANSWERS);
  const isWaiting = isPatient || (isLoading && noticeTrayList.length === 0);
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} centerComponent={t('lending.noticeTrayList.title')} />
      <ScrollView contentContainerStyle={styles.list}>
        {isWaiting && <LoadingAccountList count={2} sidePadding={0} />}
        {!isWaiting &&
          noticeTrayList.map((notice) => (
            <View key={notice.id} style={styles.row}>
              <NoticeTray notice={notice} sourceScreen={Routes.NoticeTrayList} />
            </View>
          ))}
        {noticeTrayList.length === 0 && !isLoading && (
          <NoItemsView imageType="noRule" title={t('lending.noticeTrayList.empty')} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: Spacings.L, backgroundColor: Colors.Supporting.background },
  list: { paddingHorizontal: Spacings.L },
  row: { paddingVertical: Spacings.SM },
});
