import type { ComponentType } from 'react';
import type { ActivityKindName, ActivityOf, ComponentsByKind, RecordProps } from './ActivityRecord';

/** A kind without an entry gets the fallback, and so does one that this version has never heard of. */
export function renderByKind<Name extends ActivityKindName>(
  components: ComponentsByKind,
  Fallback: ComponentType<RecordProps>,
  data: ActivityOf<Name> & { __typename: Name },
) {
  const Component: ComponentType<RecordProps<Name>> | undefined = components[data.__typename];
  return Component ? <Component data={data} /> : <Fallback data={data} />;
}
