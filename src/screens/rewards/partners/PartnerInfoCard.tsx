import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Card, type CardProps } from '#/designKit/card/Card';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';

const Frame = (props: CardProps) => <Card borderRadius={20} disableShadow fullWidth px="L" {...props} />;

export const PartnerLoadingInfoCard = () => (
  <Frame testID="LoadingInfoCard" py="L">
    <View style={styles.skeletons}>
      <RectangleLoadingSkeleton width={150} height={24} borderRadius="circular" />
      <RectangleLoadingSkeleton width={100} height={12} borderRadius="circular" />
    </View>
  </Frame>
);

type MembershipProps = { testID: string; title: string; membershipNumber: string; button?: ButtonRecord };

export const PartnerMembershipInfoCard = ({ testID, title, membershipNumber, button }: MembershipProps) => (
  <Frame testID={testID} py="M">
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text type="Label1LightBlack">{title}</Text>
        <Text type="Label1BoldBlack" mt="XS" hasTabularFigures>
          {membershipNumber}
        </Text>
      </View>
      {button && <Button type="secondary" size="SM" {...button} />}
    </View>
  </Frame>
);

type InvitationProps = { testID: string; title: string; link: string; picture: ImageType; onPress: () => void };

export const PartnerInvitationCard = ({ testID, title, link, picture, onPress }: InvitationProps) => (
  <Frame testID={testID} py="M" onPress={onPress}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text type="H4MediumBlack" mt="S" mb="M">
          {title}
        </Text>
        <Text type="Label1LightBlack" textDecorationLine="underline">
          {link}
        </Text>
      </View>
      <Illustration imageType={picture} style={styles.picture} />
    </View>
  </Frame>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  texts: { flex: 1 },
  picture: { width: 112, height: 96 },
  skeletons: { gap: Spacings.S, marginBottom: 30, opacity: 0.6 },
});
