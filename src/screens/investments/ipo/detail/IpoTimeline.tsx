import './texts';
import { StyleSheet, View } from 'react-native';
import { Steps } from '#/components/steps/Steps';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import { type IpoItem, isCompletedByStatus } from '../ipoStatuses';
import { useIpoDates } from '../useIpoDates';
import { SectionHeader } from './SectionHeader';

const MARK_SIZE = 24;

const StepMark = ({ isCompleted }: { isCompleted: boolean }) =>
  isCompleted ? <Icon name="tickCircle" size={MARK_SIZE} color={Colors.Primary.brand} /> : <View style={styles.open} />;

export function IpoTimeline({ item: { status, ipo } }: { item: IpoItem }) {
  const t = useTranslation();
  const { formatDateOnly, formatTimeAndDate } = useIpoDates();
  const momentOf = (instant: string) => t('investments.ipo.timeline.moment', formatTimeAndDate(instant));

  const steps = [
    {
      status: InvestmentIpoStatus.Available,
      title: t('investments.ipo.timeline.open'),
      content: momentOf(ipo.applicationStartDatetime),
    },
    {
      status: InvestmentIpoStatus.Applied,
      title: t('investments.ipo.timeline.applied'),
      content: isCompletedByStatus(status, InvestmentIpoStatus.Applied)
        ? t('investments.ipo.timeline.applied.done')
        : t('investments.ipo.timeline.applied.todo'),
    },
    {
      status: InvestmentIpoStatus.ClosedProcessing,
      title: t('investments.ipo.timeline.closed'),
      content: momentOf(ipo.deadlineDatetime),
    },
    {
      status: InvestmentIpoStatus.PostAllotment,
      title: t('investments.ipo.timeline.allotment'),
      content: formatDateOnly(ipo.allotmentDate),
    },
    {
      status: InvestmentIpoStatus.Listed,
      title: t('investments.ipo.timeline.listing'),
      content: formatDateOnly(ipo.listingDate),
    },
  ];

  return (
    <View>
      <SectionHeader title={t('investments.ipo.detail.timeline')} />
      <View style={styles.steps}>
        <Steps
          items={steps.map(({ status: step, title, content }) => ({
            icon: <StepMark isCompleted={isCompletedByStatus(status, step)} />,
            title,
            content,
          }))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { marginHorizontal: Spacings.L },
  open: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey300,
    borderRadius: MARK_SIZE / 2,
  },
});
