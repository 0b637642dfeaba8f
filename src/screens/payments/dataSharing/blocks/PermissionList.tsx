import '../texts';
import { StyleSheet, View } from 'react-native';
import type { PermissionCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ConsentSection } from './ConsentSection';

export function PermissionList({ title, permissions }: { title: string; permissions: readonly PermissionCode[] }) {
  const t = useTranslation();
  return (
    <ConsentSection title={title}>
      {permissions.map((permission) => (
        <View key={permission} style={styles.row}>
          <Icon name="tick" size={16} color={Colors.Primary.brand} mt="XXS" />
          <View style={styles.words}>
            <Text type="Label1MediumBlack">{t(`common.iads.permission.${permission}.title`)}</Text>
            <Text type="Label2LightGrey700">{t(`common.iads.permission.${permission}.description`)}</Text>
          </View>
        </View>
      ))}
    </ConsentSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.SM, paddingVertical: Spacings.S },
  words: { flex: 1 },
});
