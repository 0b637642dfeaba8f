import './texts';
import { type ComponentProps, useEffect, useState } from 'react';
import type { ScreenFallbacks } from '#/core/navigation/lazyScreen';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { restart } from '#/platform/restart/restart';
import { FallbackPage } from './FallbackPage';

// Most screens arrive sooner, and a wheel that flashes makes them feel slower.
const WHEEL_DELAY = 400;

function Loading({ hasBar = false }: ComponentProps<ScreenFallbacks['Loading']>) {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), WHEEL_DELAY);
    return () => clearTimeout(timer);
  }, []);

  if (!isSlow && !hasBar) return null;
  return <FallbackPage>{isSlow && <LoadingWheel size={48} />}</FallbackPage>;
}

function Failed({ cause, onRetry }: ComponentProps<ScreenFallbacks['Failed']>) {
  const t = useTranslation();
  const isBroken = cause === 'render';

  if (cause === 'oldVersion') {
    return (
      <FallbackPage testID="ScreenFailed">
        <ErrorBlock
          customImage="appUpdate"
          titleWhenOnline={t('app.newVersion.title')}
          descriptionWhenOnline={t('app.newVersion.description')}
          retryLabel={t('app.newVersion.reload')}
          onRetryPress={restart}
        />
      </FallbackPage>
    );
  }

  return (
    <FallbackPage testID="ScreenFailed">
      <ErrorBlock
        titleWhenOnline={isBroken ? t('app.screen.renderFailed.title') : undefined}
        descriptionWhenOnline={t(isBroken ? 'app.screen.renderFailed.description' : 'app.screen.loadFailed')}
        onRetryPress={onRetry}
      />
    </FallbackPage>
  );
}

export const screenFallbacks: ScreenFallbacks = { Loading, Failed };
