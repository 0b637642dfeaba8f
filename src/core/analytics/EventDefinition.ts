export type ParameterDeclaration = { readonly key: string; readonly description: string; readonly isRequired: boolean };

type Block = { readonly parameters: readonly ParameterDeclaration[] };
type NamedBlock = Block & { readonly eventName: string };

/** One analytics event. A vendor without a block does not receive it. */
export type EventDefinition = {
  readonly eventName: string;
  readonly trigger: string;
  readonly description: string;
  readonly adjust?: (Block & { readonly eventToken: string }) | null;
  readonly amplitude?: NamedBlock | null;
  readonly appsflyer?: NamedBlock | null;
  readonly firebase?: NamedBlock | null;
  readonly moengage?: NamedBlock | null;
  readonly sfmc?: Block | null;
};

type ParameterValue = string | number | boolean | readonly string[];
export type EventParameters = Readonly<Record<string, ParameterValue | null | undefined>>;

type Declared<Definition> = Extract<Definition[keyof Definition], Block>['parameters'][number];
type KeysOf<Definition, IsRequired> = Extract<Declared<Definition>, { isRequired: IsRequired }>['key'];

export type ParametersOf<Definition> = EventParameters & Readonly<Record<KeysOf<Definition, true>, ParameterValue>>;

/**
 * A missing required parameter throws when the event is tracked. For a definition written
 * `as const satisfies EventDefinition` it does not compile in the first place.
 */
export type EventArguments<Definition> = [KeysOf<Definition, true>] extends [never]
  ? [parameters?: EventParameters]
  : [parameters: ParametersOf<Definition>];
