/*
 * Puts the loading placeholders on one page, from single shapes to whole rows, charts and cards.
 * Nothing here loads data or changes state, so the placeholders stay up for as long as the page is
 * shown. The one text is the header of LoadingInformation, given in English and Chinese.
 */
import { Rect } from 'react-native-svg';
import { IconCardLoadingContent } from '#/components/skeletons/IconCardLoadingContent';
import { LoadingInformation } from '#/components/skeletons/LoadingInformation';
import { RectangleLoadingBase } from '#/components/skeletons/RectangleLoadingBase';
import { Gradient } from '#/designKit/card/Gradient';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { ContentLoader } from '#/designKit/skeleton/ContentLoader';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { LoadingBarChartSkeleton } from '#/designKit/skeleton/LoadingBarChartSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Theme } from '#/designKit/theme/Theme';
import { Specimen, useSample } from '../Specimen';

export function Skeletons() {
  const sample = useSample();
  // The activity row is rendered twice to show how neighbouring rows stack. In the last specimen
  // the Rect takes its percentages from the loader's drawing area, which is 80 high, and its rx
  // uses the same theme radius as the Gradient around it. Change both radii together, or the
  // corners of the two shapes no longer line up.
  return (
    <>
      <Specimen name="Rectangle, circle">
        <RectangleLoadingBase width="100%" height={103} />
        <RectangleLoadingSkeleton width="80%" height={12} borderRadius="circular" />
        <CircleLoadingSkeleton radius={20} />
      </Specimen>
      <Specimen name="LoadingActivityItemSkeleton" height={130}>
        <LoadingActivityItemSkeleton />
        <LoadingActivityItemSkeleton />
      </Specimen>
      <Specimen name="LoadingBarChartSkeleton">
        <LoadingBarChartSkeleton />
      </Specimen>
      <Specimen name="LoadingInformation">
        <LoadingInformation headerTitle={sample('Details', '詳情')} />
      </Specimen>
      <Specimen name="IconCardLoadingContent" height={114}>
        <IconCardLoadingContent />
      </Specimen>
      <Specimen name="ContentLoader">
        <Gradient gradient="BrandDebit" style={{ borderRadius: Theme.borderRadius.l }}>
          <ContentLoader width="100%" height={80} opacity={0.76}>
            <Rect width="100%" height="100%" fill="none" rx={Theme.borderRadius.l} />
          </ContentLoader>
        </Gradient>
      </Specimen>
    </>
  );
}
