/*
 * Lays out the steps of a campaign as rows of a badge, texts and an optional picture. The list
 * works out which step is next and which rows have neighbours, and StepRow hands this to
 * ProgressItemBadge along with the wording. Only the dots use the neighbour flags, for their
 * connectors; the coins do not receive them.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ProgressItemBadge } from './ProgressItemBadge';
import type { RewardDenomination } from './RewardDenomination';
import { useCaption } from './useCaption';
import './texts';

/** The pixel size at which the steps' pictures are asked for. */
export const IMAGE_REQUEST_SIZE = 220;

type RewardStep = {
  /**
   * Serves as the React key, so it must be unique within the list.
   */
  id: string;
  title: string;
  description?: string;
  denomination: RewardDenomination;
  amount?: number | string | null;
  earned: boolean;
  /** It can no longer be earned. */
  dimmed?: boolean;
  imageUrl?: string;
};

/** The steps of a campaign from top to bottom. The first that is still to earn is marked. */
export function RewardProgressList({ steps }: { steps: readonly RewardStep[] }) {
  // Earned steps need not come first: with earned, open, earned, open the second is next. If no
  // step is left to earn, this is undefined and no row is marked.
  const next = steps.find(({ earned, dimmed }) => !earned && !dimmed);
  return steps.map((step, index) => (
    <StepRow
      key={step.id}
      step={step}
      isNext={step === next}
      hasPrevious={index > 0}
      hasNext={index < steps.length - 1}
    />
  ));
}

type StepRowProps = { step: RewardStep; isNext: boolean; hasPrevious: boolean; hasNext: boolean };

function StepRow({ step, ...place }: StepRowProps) {
  const t = useTranslation();
  const { title, description, denomination, amount, earned, dimmed = false, imageUrl } = step;
  const caption = useCaption(denomination);
  // The width is appended as a query, so imageUrl must come without one of its own. An empty
  // description or imageUrl leaves its element out.
  return (
    <View style={styles.row}>
      <ProgressItemBadge
        {...place}
        denomination={denomination}
        amount={amount}
        earned={earned}
        dimmed={dimmed}
        caption={caption}
        nextText={t('discover.rewards.progress.next')}
      />
      <View style={styles.texts}>
        <Text type={dimmed ? 'Label1MediumGrey700' : 'Label1MediumBlack'}>{title}</Text>
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
      {imageUrl ? (
        <Image
          aria-hidden
          source={{ uri: `${imageUrl}?w=${IMAGE_REQUEST_SIZE}` }}
          resizeMode="contain"
          style={styles.image}
        />
      ) : null}
    </View>
  );
}

/**
 * The picture is as high as a normal badge, so it does not make the row taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, paddingVertical: Spacings.SM },
  texts: { flex: 1, gap: Spacings.XXS },
  image: { width: 68, height: 46 },
});
