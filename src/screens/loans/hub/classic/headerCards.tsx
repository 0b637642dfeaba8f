/*
 * Provides two white cards for the hub's header, one for a loan offer and one for an application
 * under way. The offer card takes its wording from a hook and opens the offer on a press. The
 * tracker turns the status of the application into a stage, which picks the title and button text
 * and sets how far the three steps are coloured. Its button leads to the documents of that
 * application.
 */
import '../texts';
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GradientCircle } from '#/components/gradientShapes/GradientCircle';
import { GradientLine } from '#/components/gradientShapes/GradientLine';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { LoanProductType } from '#/domain/credit/lendingTypes';
import { navigateToLoanDocuments } from '#/domain/credit/navigation/borrowingNavigation';
import type { LoanNoticeStatus } from '../../common/state/LoanNoticeStatus';
import type { LoanOfferFragment } from '../../offer/latestOffer.generated';
import { openLoanOffer } from '../../offer/openLoanOffer';
import { useLoanOfferTranslations } from '../useLoanOfferTranslations';
import { stageOf } from '../usePendingLoan';

export function LoanOfferCard({ loanOffer }: { loanOffer: LoanOfferFragment }) {
  const { title, description, buttonLabel } = useLoanOfferTranslations(loanOffer);
  return (
    <View style={styles.card}>
      <Image aria-hidden source={getImage('borrowingHubBannerLoanOffer')} style={styles.gift} />
      <View style={styles.heading}>
        <Text type="H4BoldBlack">{title}</Text>
      </View>
      <View style={styles.description}>
        <Text type="Label2LightGrey700">{description}</Text>
      </View>
      <View style={styles.action}>
        <Button size="SM" label={buttonLabel} onPress={() => openLoanOffer(loanOffer)} />
      </View>
    </View>
  );
}

/**
 * The order is the order of progress, as positions in this list are compared below. The names are
 * also the ends of the text keys.
 */
const STEPS = ['applied', 'documents', 'review'] as const;
/**
 * The same grey twice makes a gradient without any visible change, for steps that haven't been
 * reached.
 */
const AHEAD: GradientColors = [Colors.Supporting.grey400, Colors.Supporting.grey400];
/**
 * Also the width of the column for the joining lines, which keeps them centred under the circles.
 */
const MARK_SIZE = 20;

type TrackerProps = { locId: string; status: LoanNoticeStatus; loanProductType: LoanProductType };

export function LoanApplicationTracker({ locId, status, loanProductType }: TrackerProps) {
  const t = useTranslation();
  const stage = stageOf(status);
  // Any stage other than review counts as documents, so the result is 1 or 2 and the first step is
  // always behind the customer.
  const reached = STEPS.indexOf(stage === 'review' ? 'review' : 'documents');
  // At documents, places 0 and 1 are coloured and 2 is grey. At review all three are coloured.
  const colorsAt = (place: number) => (place <= reached ? Gradients.Main.Credit : AHEAD);

  // Each step but the first draws the line leading up to it, in its own colour. At documents this
  // gives a tick, a dot and an empty grey circle, with the second line grey too. At review there
  // are two ticks and a dot.
  return (
    <View style={styles.card}>
      <Text type="H4BoldBlack" mb="S">
        {t(`lending.hub.header.${stage}.title`)}
      </Text>
      {STEPS.map((step, place) => (
        <View key={step}>
          {place > 0 && (
            <View style={styles.joint}>
              <GradientLine colors={colorsAt(place)} height={8} />
            </View>
          )}
          <View style={styles.step}>
            <View>
              <GradientCircle colors={colorsAt(place)} size={MARK_SIZE} />
              <View style={styles.inMark}>
                {place < reached && <Icon name="tick" size={12} color={Colors.Accounts.borrow} />}
                {place === reached && <CircleView size={10} backgroundColor={Colors.Accounts.borrow} />}
              </View>
            </View>
            <Text type={place === reached ? 'Label2MediumBlack' : 'Label2LightGrey700'}>
              {t(`loanOnCard.loanHub.tracker.${step}`)}
            </Text>
          </View>
        </View>
      ))}
      <View style={styles.action}>
        <Button
          size="SM"
          label={t(`lending.hub.header.${stage}.button`)}
          onPress={() => navigateToLoanDocuments(locId, loanProductType)}
        />
      </View>
    </View>
  );
}

/**
 * The picture lies outside the flow, so the texts are narrowed to leave it room: of 300 inside the
 * padding, the description takes 180 and leaves 120 for a picture of 72.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginTop: Spacings.M,
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  gift: { position: 'absolute', right: Spacings.ML, bottom: Spacings.ML, width: 72, height: 72 },
  heading: { width: '70%' },
  description: { width: '60%' },
  action: { alignItems: 'flex-start', marginTop: Spacings.SM },
  inMark: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  joint: { width: MARK_SIZE, alignItems: 'center' },
  step: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
