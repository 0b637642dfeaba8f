import './texts';
import { StyleSheet, View } from 'react-native';
import { AtomicStepper } from '#/components/progressBar/AtomicStepper';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { type IpoItem, isCompletedByStatus } from '../ipoStatuses';
import { useIpoDates } from '../useIpoDates';
import { SectionHeader } from './SectionHeader';

type Props = { item: IpoItem /** The application is on its way. */; isProcessing: boolean };

export function IpoTimeline({ item: { status, ipo }, isProcessing }: Props) {
  const t = useTranslation();
  const { formatDateOnly, formatTimeAndDate } = useIpoDates();
  const momentOf = (instant: string) => t('investments.ipo.timeline.moment', formatTimeAndDate(instant));

  const hasApplied = isCompletedByStatus(status, InvestmentIpoStatus.Applied);

  const steps = [
    {
      status: InvestmentIpoStatus.Available,
      title: t('investments.ipo.timeline.open'),
      description: momentOf(ipo.applicationStartDatetime),
    },
    {
      status: InvestmentIpoStatus.Applied,
      title: t('investments.ipo.timeline.applied'),
      description: t(`investments.ipo.timeline.applied.${hasApplied ? 'done' : isProcessing ? 'processing' : 'todo'}`),
    },
    {
      status: InvestmentIpoStatus.ClosedProcessing,
      title: t('investments.ipo.timeline.closed'),
      description: momentOf(ipo.deadlineDatetime),
    },
    {
      status: InvestmentIpoStatus.PostAllotment,
      title: t('investments.ipo.timeline.allotment'),
      description: formatDateOnly(ipo.allotmentDate),
    },
    {
      status: InvestmentIpoStatus.Listed,
      title: t('investments.ipo.timeline.listing'),
      description: formatDateOnly(ipo.listingDate),
    },
  ];

  return (
    <View>
      <SectionHeader title={t('investments.ipo.detail.timeline')} />
      <View style={styles.steps}>
        <AtomicStepper
          items={steps.map(({ status: step, ...texts }) => ({
            ...texts,
            isCompleted: isCompletedByStatus(status, step),
          }))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ steps: { marginHorizontal: Spacings.L } });
