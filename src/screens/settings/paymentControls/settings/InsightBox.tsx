import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InfoDrawer } from './InfoDrawer';

type Props = { title: string; description: string; buttonLabel: string };

export function InsightBox({ title, description, buttonLabel }: Props) {
  const drawer = useIsVisible();
  if (!title.trim()) return null;

  return (
    <Card disableShadow>
      <View style={styles.row}>
        <View style={styles.title}>
          <Text type="Label1LightBlack">{title}</Text>
        </View>
        <Button type="secondary" size="SM" label={buttonLabel} onPress={drawer.show} />
      </View>
      <InfoDrawer drawer={drawer} title={title} description={description} />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, padding: Spacings.M },
  title: { flex: 1 },
});
