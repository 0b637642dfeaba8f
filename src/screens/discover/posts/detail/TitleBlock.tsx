/*
 * Stacks a tag, a title and a subtitle, leaving out what is empty. The subtitle depends on the
 * title and is not shown without one, while hideTitleTag takes away the tag alone.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { tag?: string; title?: string; subtitle?: string; hideTitleTag?: boolean };

export function TitleBlock({ tag, title, subtitle, hideTitleTag }: Props) {
  return (
    <View style={styles.block}>
      {!hideTitleTag && tag ? <Text type="Label1LightGrey700">{tag}</Text> : null}
      {title ? (
        <>
          <Text type="H3BoldBlack" role="heading">
            {title}
          </Text>
          {subtitle ? <Text type="Label1LightBlack">{subtitle}</Text> : null}
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacings.XS } });
