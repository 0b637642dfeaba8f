import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Spacings } from '#/designKit/theme/Spacings';

export function InsuranceDocumentItem({ title, documentId }: { title: string; documentId: string }) {
  return (
    <ListItem
      title={title}
      rightIcon="chevronForward"
      titleDefaultFontType="Label1MediumBlack"
      containerStyle={styles.row}
      onPress={() => NavigationService.navigateWithParams(Routes.InsuranceDocumentScreen, { title, documentId })}
    />
  );
}

const styles = StyleSheet.create({ row: { marginLeft: 0, marginRight: 0, paddingVertical: Spacings.SM } });
