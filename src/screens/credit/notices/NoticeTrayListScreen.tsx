import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { Colors } from '#/designKit/colors/Colors';
import { NoticeTray } from '#/screens/cards/hub/NoticeTray';
import { Routes } from '#/core/navigation/routes';
import { ScrollView } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { View } from 'react-native';
import { useNoticeTray } from '#/screens/cards/hub/useNoticeTray';
import { useTranslation } from '#/core/texts/useTranslation';

export function NoticeTrayListScreen() {
  const t = useTranslation();
  const { noticeTrayList } = useNoticeTray();
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} centerComponent={t('lending.noticeTrayList.title')} />
      <ScrollView contentContainerStyle={styles.list}>
        {noticeTrayList.map((notice) => (
          <View key={notice.id} style={styles.row}>
            <NoticeTray notice={notice} sourceScreen={Routes.NoticeTrayList} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: Spacings.L, backgroundColor: Colors.Supporting.background },
  list: { paddingHorizontal: Spacings.L },
  row: { paddingVertical: Spacings.SM },
});
