import {
  Component,
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { afterPaint } from '#/platform/frame/afterPaint';
import { useIsOnline } from '#/platform/network/useIsOnline';
import { isFromOldVersion } from '#/platform/pageCode/isFromOldVersion';

export interface ScreenFallbacks {
  /** `hasBar`: the screen's bar stands there from the first frame on. */
  Loading: ComponentType<{ hasBar?: boolean }>;
  Failed: ComponentType<{ cause: FailureCause; onRetry: () => void }>;
}

/** `load`: the screen's code did not arrive. `oldVersion`: nor will it. `render`: it broke while it was drawn. */
type FailureCause = 'load' | 'oldVersion' | 'render';

/** The root hands in how waiting and failure look, since the kit lies above this layer. */
export const ScreenFallbacksContext = createContext<ScreenFallbacks>({ Loading: () => null, Failed: () => null });

const LOAD_TIMEOUT = 30_000;

function logFailure(error: unknown) {
  Logger.error(error instanceof Error ? error : String(error), {}, { squad: Squad.FEAS, journey: Journey.SHARED });
}

/** Keeps an error in one screen from taking the app down. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logFailure(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ScreenFallbacksContext.Consumer>
        {({ Failed }) => <Failed cause="render" onRetry={() => this.setState({ hasFailed: false })} />}
      </ScreenFallbacksContext.Consumer>
    );
  }
}

interface Opening {
  prefetch?: () => Promise<void>;
  /** Drawing it takes a slow phone long enough to seem stuck, so a page with its bar answers the press first. */
  isHeavy?: boolean;
}

interface ScreenSource<Props> extends Opening {
  loaded?: ComponentType<Props>;
  preload(): Promise<void>;
}

/** Fetching a screen's code keeps the thread busy, so its queries get a turn to leave first. */
async function loadToShow<Props>({ prefetch, isHeavy, preload }: ScreenSource<Props>) {
  if (prefetch) {
    await prefetch().catch(logFailure);
    await new Promise((resolve) => setTimeout(resolve));
  }
  await Promise.all([preload(), isHeavy && afterPaint()]);
}

function LoadedScreen<Props extends object>({ source, props }: { source: ScreenSource<Props>; props: Props }) {
  const { Loading, Failed } = use(ScreenFallbacksContext);
  const [{ Screen, failure }, setProgress] = useState<{ Screen?: ComponentType<Props>; failure?: FailureCause }>({
    Screen: source.isHeavy ? undefined : source.loaded,
  });
  const isOnline = useIsOnline();
  const retry = () => setProgress({});

  const retryIfFailed = useEffectEvent(() => failure && retry());
  useEffect(() => {
    if (isOnline) retryIfFailed();
  }, [isOnline]);

  useEffect(() => {
    if (Screen || failure) return;
    const timer = setTimeout(() => setProgress({ failure: 'load' }), LOAD_TIMEOUT);
    loadToShow(source).then(
      () => setProgress({ Screen: source.loaded }),
      async (error: unknown) => {
        logFailure(error);
        setProgress({ failure: (await isFromOldVersion(error)) ? 'oldVersion' : 'load' });
      },
    );
    return () => clearTimeout(timer);
  }, [source, Screen, failure]);

  if (failure) return <Failed cause={failure} onRetry={retry} />;
  if (!Screen) return <Loading hasBar={source.isHeavy} />;
  return (
    <ScreenBoundary>
      <Screen {...props} />
    </ScreenBoundary>
  );
}

export type LazyScreen<Props> = ComponentType<Props> & { preload(): Promise<void> };

/**
 * A component that loads when it is first shown. Unlike React's `lazy` it can try again after a lost
 * connection, and it shows the screen the moment that it is there.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  opening: Opening = {},
): LazyScreen<Props> {
  const source: ScreenSource<Props> = {
    ...opening,
    async preload() {
      source.loaded ??= await load();
    },
  };
  return Object.assign((props: Props) => <LoadedScreen source={source} props={props} />, { preload: source.preload });
}
