import type { RouteName } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';

export type ErrorDefinition = {
  readonly titleTransKey: TextKey;
  readonly descriptionTransKey: TextKey;
  readonly primaryBtnTransKey?: TextKey;
  /** For a text that asks the customer to get in touch at once. */
  readonly offersHotline?: boolean;
  readonly navigateBackOnClose?: boolean;
  readonly completeAppToAppOnClose?: boolean;
  readonly navigateRouteOnClose?: RouteName;
};

/** The alerts of a domain, by error code. */
export type TErrorsMap<Code extends string = string> = Readonly<Record<Code, ErrorDefinition>>;
