import type { ParamsOf, RouteName } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import type { Setting, StopOptions } from './Stop.ts';

type Params<Name extends RouteName> = ParamsOf<Name> | ((setting: Setting) => ParamsOf<Name>);

type Opening = {
  [Name in RouteName]: undefined extends ParamsOf<Name>
    ? { route: Name; params?: Params<Name> }
    : { route: Name; params: Params<Name> };
}[RouteName];

/** What a file in `tables/` exports as `tour`: a feature's screens, and how each is opened. */
export type Tour = ((Opening | { route: 'Welcome' }) & StopOptions<RouteName, TextKey>)[];
