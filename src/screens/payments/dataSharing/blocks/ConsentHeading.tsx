/*
 * Stacks logo, title and description in a centred column at the head of a consent page.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { IADSBankLogo } from './IADSBankLogo';

type Props = { logoId: string; title: string; description: string };

/**
 * If the logo cannot be loaded, `IADSBankLogo` renders nothing and the title moves up, with no gap
 * left for it.
 */
export function ConsentHeading({ logoId, title, description }: Props) {
  return (
    <View style={styles.column}>
      <IADSBankLogo clientId={logoId} type="large" />
      <Text type="H3BoldBlack" role="heading" textAlign="center">
        {title}
      </Text>
      <Text type="Label1LightGrey700" textAlign="center">
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: Spacings.S } });
