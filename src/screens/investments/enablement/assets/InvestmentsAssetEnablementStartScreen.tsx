/*
 * Lists the chosen products with their eligibility and decides where the customer goes next. Two
 * queries feed it, the eligibility list and the stored profile answers, and nothing but a loader
 * or an error page shows until both are there. From them it derives which fund questions are
 * missing, which products are refused and whether anything is left to do. Those values drive both
 * the texts on the page and the route that begin takes, so the two must follow the same order of
 * cases.
 */
import { StyleSheet, View } from 'react-native';
import { CtaFooterWithExpandedContent } from '#/components/informationDrawer/CtaFooterWithExpandedContent';
import {
  InvestmentAccountProfileQuestion as Q,
  InvestmentProductEligibilityState as State,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useInvestmentProductEligibilityListQuery } from '../../common/eligibility/useInvestmentProductEligibilityList';
import { AssetStateRow } from '../../profile/eligibility/AssetStateRow';
import type { AssetsSelected } from '../../profile/hub/productSelection';
import { getApproximateTime } from '../../profile/hub/productSelection';
import type { InvestmentProfileQuestionAnswerMap } from '../../profile/questions/questionAnswerMap';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import { loggerContext, SINGLE_FUNDS_ELIGIBILITY_QUESTIONS } from './assetSteps';
import './texts';

/**
 * An answer counts only if it was given to the newest version of its question. Stored version 2
 * with latest version 3 is not current, nor is a question without a stored answer.
 */
const isCurrent = (answers: InvestmentProfileQuestionAnswerMap, question: Q) => {
  const stored = answers[question];
  return stored !== undefined && stored.version >= stored.latestVersion;
};

/** What the customer is about to enable, and what comes first. */
export function InvestmentsAssetEnablementStartScreen({ route }: ScreenProps<'InvestmentsAssetEnablementStartScreen'>) {
  const t = useTranslation();
  const { assetsSelected, originRoute } = route.params;
  const { data, loading, error, refetch } = useInvestmentProductEligibilityListQuery();
  const answers = useInvestmentProfileQuestionAnswers();
  const list = data?.investmentAccountProductEligilibityList;

  // The wheel shows only while something needed is absent. A list that is already there stays on
  // screen during its own reload, but answers that are loading always bring the wheel back.
  if (!list || answers.loading) {
    if (loading || answers.loading) return <FullscreenLoadingWheel withNavbar />;
    return <FullscreenError withNavbar refetch={refetch} />;
  }
  // Retries the query that failed. When both failed, the answers are fetched first.
  if (error || answers.error) return <FullscreenError withNavbar refetch={answers.error ? answers.refetch : refetch} />;

  const { questionAnswerMap } = answers;
  // Follows the order of the eligibility list, and a chosen product that the list does not contain
  // gets no row.
  const products = list.filter(({ product }) => assetsSelected[product]);
  // Only single funds need these answers, so any other selection leaves this empty.
  const missing = assetsSelected.SINGLE_FUNDS
    ? SINGLE_FUNDS_ELIGIBILITY_QUESTIONS.filter((question) => !isCurrent(questionAnswerMap, question))
    : [];
  // The answers that were missing may have closed what the customer chose, or be all that it needed.
  const isRefused = (name: string) =>
    products.some(({ product, state }) => product === name && state === State.Ineligible);
  // Drops the refused products before the selection is passed on. With CRYPTO_ETF and SINGLE_FUNDS
  // chosen and the funds Ineligible, only CRYPTO_ETF remains. A chosen product that is absent from
  // the list is kept.
  const open: AssetsSelected = Object.fromEntries(Object.entries(assetsSelected).filter(([name]) => !isRefused(name)));
  // Ineligible products count as settled too, since only UpgradeNeeded leaves work to do. The same
  // state is what the rows below show as PENDING.
  const isOver = missing.length === 0 && products.every(({ state }) => state !== State.UpgradeNeeded);
  // Digital assets win over missing questions, as they do in begin. The value is also part of the
  // text keys in the footer, so it must match the names used there.
  const next = assetsSelected.DIGITAL_ASSET ? 'virtualAssets' : missing.length > 0 ? 'questions' : undefined;
  const insight = isOver ? undefined : next;

  // The order of the checks matters. A finished selection leaves first, then digital assets go to
  // their own flow, then missing answers are collected, and only a selection with neither reaches
  // the enablement steps.
  function begin() {
    if (isOver) return NavigationService.popTo(originRoute ?? Routes.InvestmentsProfileHub);
    if (assetsSelected.DIGITAL_ASSET) return NavigationService.replace(Routes.InvestmentsVAOnboardScreen);
    if (missing.length > 0) {
      // The question flow gets this screen as its origin rather than the customer's own. The
      // products can then be judged again with the new answers, which is why refusals and isOver
      // are worked out on every render.
      return NavigationService.navigateWithParams(Routes.InvestmentProfileUpdateFlowScreen, {
        selectedQuestions: missing,
        originRoute: Routes.InvestmentsAssetEnablementStartScreen,
      });
    }
    // The liquidity question is skipped only for a current YES. A current NO, an outdated YES and
    // no answer at all each bring it up again, but only when CRYPTO_ETF or DERIVATIVES was chosen.
    const needsLiquidity = Boolean(assetsSelected.CRYPTO_ETF || assetsSelected.DERIVATIVES);
    return NavigationService.replace(Routes.InvestmentsAssetEnablementScreen, {
      assetsSelected: open,
      originRoute,
      requireSufficientLiquidityQuestion:
        needsLiquidity &&
        (!isCurrent(questionAnswerMap, Q.Liquidity) || questionAnswerMap[Q.Liquidity]?.answer !== 'YES'),
    });
  }

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.assetEnablement.title')} />
      <UserInputTemplate
        backgroundColor={Colors.Supporting.background}
        imageComponent={
          <Illustration imageType="investmentsInvestments" imageSize="FULL_PAGE" style={styles.picture} />
        }
        subtitle={t(`investments.assetEnablement.${isOver ? 'submitted.module' : 'start'}.title`)}
        description={
          isOver
            ? undefined
            : t('investments.assetEnablement.start.description', { minutes: getApproximateTime(assetsSelected) })
        }
        renderFooterWrapper={({ onLayout }) => (
          <CtaFooterWithExpandedContent
            onLayout={onLayout}
            title={insight && t(`investments.assetEnablement.start.${insight}.title`)}
            description={insight && t(`investments.assetEnablement.start.${insight}.description`)}
            primaryBtn={{ label: t(isOver ? 'common.cta.done' : 'common.cta.continue'), onPress: begin }}
          />
        )}
      >
        <View style={styles.rows}>
          {products.map(({ product, state }) => (
            <AssetStateRow
              key={product}
              product={product}
              state={state === State.UpgradeNeeded ? 'PENDING' : state}
              journey={loggerContext.journey}
            />
          ))}
        </View>
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { alignSelf: 'center', marginTop: Spacings.XL },
  rows: { marginTop: Spacings.M, marginHorizontal: Spacings.L },
});
