/*
 * Draws one reward as a row, with a button below the words when its code is not empty after
 * stripping. The button learns from the surrounding RewardChoiceFrame, through useRewardChoice,
 * what is joined, what is full and whether a submission is running. It hands its own code back
 * through choose. Outside such a frame the row stands without a button.
 */
import '#/domain/rewards/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { stripRegistrationInvitationCode } from '#/domain/rewards/campaigns/formatCampaign';
import { CampaignImage } from '../../thumbs/CampaignImage';
import { useRewardChoice } from './RewardChoiceFrame';

type Wording = string | null | undefined;

export type RewardOption = {
  invitationCode?: Wording;
  title?: Wording;
  description?: Wording;
  image?: { url: string } | null;
};

const PICTURE_SIZE = 40;

/** One reward. Where there are several, it has the button that joins its campaign. */
export function InvitationCodeEnrollDrawerItem({ config }: { config: RewardOption }) {
  const code = stripRegistrationInvitationCode(config.invitationCode);
  return (
    <View style={styles.row}>
      {config.image && <CampaignImage source={{ uri: config.image.url }} style={styles.picture} />}
      <View style={styles.words}>
        <Text type="Label1BoldBlack">{config.title}</Text>
        {config.description ? <Text type="Label2LightGrey700">{config.description}</Text> : null}
        {code ? <ChooseButton code={code} /> : null}
      </View>
    </View>
  );
}

function ChooseButton({ code }: { code: string }) {
  const t = useTranslation();
  const choice = useRewardChoice();
  if (!choice) return null;

  const { enrolledCodes, fullCodes, tryAgain } = choice;
  // Without the joined codes no row can tell its own state, so the retry takes the place of the
  // join button in each of them.
  if (tryAgain) {
    return (
      <View style={styles.button}>
        <Button size="SM" type="secondary" {...tryAgain} />
      </View>
    );
  }
  // Codes that are still unknown count as not joined here. The button stays disabled until they
  // arrive, so nobody can join a second time meanwhile.
  const isJoined = enrolledCodes?.includes(code) ?? false;
  // Joined goes before full: whoever joined before the quota ran out still reads that they have
  // joined.
  const isFull = !isJoined && fullCodes.has(code);
  const openLabel = isFull ? 'discover.rewards.campaigns.enrolment.noQuota' : 'discover.featured.rewardOptions.join';
  // The submission is shared by the whole frame, so while one reward is being joined the buttons
  // of the others show loading too.
  return (
    <View style={styles.button}>
      <Button
        size="SM"
        type={isJoined ? 'secondary' : 'primary'}
        label={t(isJoined ? 'discover.featured.rewardOptions.joined' : openLabel)}
        isDisabled={isJoined || isFull || !enrolledCodes}
        isLoading={choice.isSubmitting}
        onPress={() => choice.choose(code)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.SM },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: Theme.borderRadius.m },
  words: { flex: 1, gap: Spacings.XXS },
  button: { alignSelf: 'flex-start', marginTop: Spacings.S },
});
