/*
 * Shows the basket templates of one source under a coloured header, with a row of categories to
 * narrow them and a link to the other source. The templates come from the shared hook; the chosen
 * category is local state and filters them on the device, without a new query. Placeholders, error
 * block, empty message and rows are picked from whether templates or an error are there. A press
 * on a row opens the detail screen with the source and the template's name.
 */
import '#/domain/investments/baskets/texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TagToggle } from '#/components/toggle/TagToggle';
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { ListItem } from '#/designKit/listItem/ListItem';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { Theme } from '#/designKit/theme/Theme';
import { AssetBasketsInfoDrawer } from '../../plans/gates/AssetBasketsInfoDrawer';
import { useBasketTemplates } from '../common/useBasketTemplates';
import { AssetBasketListItem } from './AssetBasketListItem';
import { AssetBasketListLoadingItem } from './AssetBasketListLoadingItem';
import type { AssetBasketTypePresetData } from './presetData';
import { replaceBasketList } from './replaceBasketList';
import { useAssetBasketTemplateCategoryTranslation } from './useAssetBasketTemplateCategoryTranslation';

/**
 * Shares one state with the real category values, so it must differ from all of them.
 */
const ALL = 'ALL';
/**
 * Used just as React keys; their number sets how many loading rows are drawn.
 */
const PLACEHOLDERS = ['first', 'second', 'third', 'fourth'];

/**
 * The preset supplies texts, picture and the other source, while source drives the query. The two
 * are passed separately, so the caller has to keep them matching.
 */
type Props = {
  assetBasketTypePresetData: AssetBasketTypePresetData;
  source: InvestmentBasketTemplateSource;
};

/** The templates of one source. */
export function AssetBasketList({ assetBasketTypePresetData: preset, source }: Props) {
  const t = useTranslation();
  const translateCategory = useAssetBasketTemplateCategoryTranslation();
  const { data: templates, hasError, refetch } = useBasketTemplates(source);
  // False once there are templates or an error. A refetch that keeps the old templates therefore
  // doesn't bring the placeholders back.
  const isLoading = !templates && !hasError;
  const refresh = usePullToRefresh([refetch]);
  const [category, setCategory] = useState(ALL);
  const [isInfoVisible, setIsInfoVisible] = useState(false);

  // A Set keeps the first of each value in the order met, so templates in categories A, B, A give
  // the tags A, B. Before the templates arrive it is built from undefined, which gives an empty
  // list.
  const categories = [...new Set(templates?.map((template) => template.category))];
  // Stays undefined until there are templates, which is how the code below tells loading from an
  // empty result.
  const shown = templates?.filter((template) => category === ALL || template.category === category);

  // Stands until there are templates. After a failure without templates these rows are still
  // built, but the error block is drawn in their place.
  let content = PLACEHOLDERS.map((key) => <AssetBasketListLoadingItem key={key} />);
  // An empty array is truthy, so a source without templates replaces the placeholders with no
  // rows, and the empty message further down takes over.
  if (shown) {
    // The name serves as key and, with the source, as the detail screen's way to find the template
    // again, so it has to be unique within a source.
    content = shown.map((template) => (
      <AssetBasketListItem
        key={template.name}
        template={template}
        onPress={() =>
          NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketDetailScreen, {
            source,
            name: template.name,
          })
        }
      />
    ));
  }

  // Once loaded, the tags need more than one category: with a single one, its tag would show the
  // same rows as the tag for all. The link to the other source waits for loading to end but also
  // appears after a failure, so the customer can still move on. The drawer's button is hidden, and
  // both of its handlers simply close it.
  return (
    <>
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.header}>
            <View style={styles.description}>
              <Text type="BodyMediumWhite">{t(preset.description)}</Text>
            </View>
            <Illustration imageType={preset.picture} imageSize="MODULE" style={styles.picture} />
          </View>
          <View style={styles.sheet}>
            {/* Nearly every list has categories, so their row stands before they are known. */}
            {(isLoading || categories.length > 1) && (
              <TagToggle
                options={[
                  { label: t('investments.assetBasket.list.all'), value: ALL },
                  ...categories.map((value) => ({ label: translateCategory({ source, category: value }), value })),
                ]}
                selected={category}
                onChange={setCategory}
                showBorder={false}
              />
            )}
            <View style={styles.band}>
              <Text type="Label2LightGrey700" role="heading">
                {t(preset.header)}
              </Text>
              <IconButton
                icon="moreInfo"
                size={16}
                padding={0}
                pressableType="opacity"
                aria-label={t('investments.assetBasket.list.about')}
                onPress={() => setIsInfoVisible(true)}
              />
            </View>
            {hasError && !templates ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : content}
            {templates?.length === 0 && (
              <NoItemsView
                imageType="noResult"
                title={t('investments.assetBasket.list.empty.title')}
                description={t('investments.assetBasket.list.empty.description')}
              />
            )}
            {!isLoading && (
              <ListItem
                title={t(`investments.assetBasket.list.otherSource.${preset.otherSource}`)}
                titleDefaultFontType="BodyMediumBlack"
                rightIcon="chevronForward"
                onPress={() => replaceBasketList(preset.otherSource)}
              />
            )}
          </View>
        </ScrollView>
      </PullToRefresh>
      <AssetBasketsInfoDrawer
        isVisible={isInfoVisible}
        onDismiss={() => setIsInfoVisible(false)}
        showCtaButton={false}
        onPressCtaButton={() => setIsInfoVisible(false)}
      />
    </>
  );
}

/**
 * Fixed, because the picture is positioned absolutely and adds no height of its own.
 */
const HEADER_HEIGHT = 180;

/**
 * The sheet is pulled up by Spacings.L so that its rounded corners lie over the brand colour of
 * the header. The picture's bottom offset is the same Spacings.L, which rests it on the sheet's
 * upper edge; change the two together. flexGrow on page and sheet lets the white reach the bottom
 * when the list is short.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: Colors.Primary.brand },
  header: { height: HEADER_HEIGHT, justifyContent: 'center', paddingLeft: Spacings.L, overflow: 'hidden' },
  description: { width: '55%' },
  picture: { position: 'absolute', right: 0, bottom: Spacings.L },
  sheet: {
    flexGrow: 1,
    marginTop: -Spacings.L,
    paddingTop: Spacings.S,
    paddingBottom: SAFE_AREA_BOTTOM_PADDING,
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacings.S,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.grey100,
  },
});
