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

export interface ScreenFallbacks {
  /** `hasBar`: the screen's bar stands there from the first frame on. */
  Loading: ComponentType<{ hasBar?: boolean }>;
  /** `load`: the screen's code did not arrive. `render`: it broke while it was drawn. */
  Failed: ComponentType<{ cause: 'load' | 'render'; onRetry: () => void }>;
}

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
  const [{ Screen, hasFailed }, setProgress] = useState({
    Screen: source.isHeavy ? undefined : source.loaded,
    hasFailed: false,
  });
  const isOnline = useIsOnline();
  const retry = () => setProgress({ Screen: undefined, hasFailed: false });

  const retryIfFailed = useEffectEvent(() => hasFailed && retry());
  useEffect(() => {
    if (isOnline) retryIfFailed();
  }, [isOnline]);

  useEffect(() => {
    if (Screen || hasFailed) return;
    const fail = () => setProgress({ Screen: undefined, hasFailed: true });
    const timer = setTimeout(fail, LOAD_TIMEOUT);
    loadToShow(source).then(
      () => setProgress({ Screen: source.loaded, hasFailed: false }),
      (error: unknown) => {
        logFailure(error);
        fail();
      },
    );
    return () => clearTimeout(timer);
  }, [source, Screen, hasFailed]);

  if (hasFailed) return <Failed cause="load" onRetry={retry} />;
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
