import './texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { CreditRepaymentPlanType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Pager } from '#/designKit/tabView/Pager';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { CARD_HEIGHT, CalculatorCard, CarouselCalculatorLoadingSkeleton } from './CalculatorCard';
import { useCreditRepaymentPlansQuery } from './calculator.generated';

export function RepaymentCalculatorScreen() {
  const t = useTranslation();
  const styles = useStyles();
  const { width } = useDimensions();
  const [index, setIndex] = useState(0);
  const { data, isLoading, hasError, refetch } = useQueryState(
    useCreditRepaymentPlansQuery({ fetchPolicy: 'network-only' }),
    (answer) => answer.creditAccount,
  );
  const plans = data?.repaymentPlans ?? [];
  const shown = plans[index];
  const pages = plans.map((plan) => ({ key: plan.type, content: <CalculatorCard plan={plan} /> }));

  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  return (
    <FlowWrapper hasHeader leftComponent={BackButtonProps} centerComponent={t('lending.repaymentCalculator.title')}>
      <ScrollView style={styles.page} contentContainerStyle={styles.area}>
        {isLoading && <CarouselCalculatorLoadingSkeleton />}
        {!isLoading && !shown && <RepaymentCalculatorIntro />}
        {!isLoading && data && shown && (
          <>
            <Pager
              pages={pages}
              index={index}
              onIndexChange={setIndex}
              width={width}
              tabIndex={0}
              style={styles.carousel}
            />
            <View style={styles.dots}>
              <CarouselPagination count={plans.length} index={index} onSelect={setIndex} />
            </View>
            <View style={styles.explanation}>
              <Text type="BodyLightBlack" textAlign="center" aria-live="polite">
                {t(
                  shown.type === CreditRepaymentPlanType.InFull && shown.totalInterest > 0
                    ? 'lending.repaymentCalculator.IN_FULL.late'
                    : `lending.repaymentCalculator.${shown.type}.explanation`,
                )}
              </Text>
              <Text type="Label2LightGrey700" textAlign="center">
                {t('lending.repaymentCalculator.assumptions', { rate: `${Decimal.mul(data.interestRate, 100)}%` })}
              </Text>
            </View>
          </>
        )}
      </ScrollView>
    </FlowWrapper>
  );
}

function RepaymentCalculatorIntro() {
  const t = useTranslation();
  return (
    <NoItemsAnimatedView
      animationType="NoRule"
      imageSize="FULL_PAGE"
      title={t('lending.repaymentCalculator.intro.title')}
      description={t('lending.repaymentCalculator.intro.description')}
    />
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue: r }) => ({
  page: { backgroundColor: Colors.Primary.white },
  area: { paddingTop: r(26, 'height'), paddingBottom: r(39, 'height') },
  carousel: { flexGrow: 0, flexShrink: 0, flexBasis: CARD_HEIGHT, height: CARD_HEIGHT, marginBottom: r(12) },
  dots: { alignItems: 'center', marginBottom: r(24) },
  explanation: { gap: Spacings.M, paddingHorizontal: Spacings.L },
}));
