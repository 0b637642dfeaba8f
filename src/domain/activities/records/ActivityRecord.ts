/*
 * Derives the types for activity records from the generated GraphQL fragment, so that a kind's
 * name is enough to find its fields and the props of its components.
 */
import type { ComponentType } from 'react';
import type { ActivityRecordFragment } from './activities.generated';

export type ActivityRecord = ActivityRecordFragment;
export type ActivityKindName = ActivityRecord['__typename'];
export type ActivityOf<Name extends ActivityKindName> = Extract<ActivityRecord, { __typename: Name }>;

/** The props of a kind's row, and of its detail. */
export type RecordProps<Name extends ActivityKindName = ActivityKindName> = { data: ActivityOf<Name> };

/**
 * Kinds are optional here, so a lookup can give undefined and the caller needs a fallback.
 */
export type ComponentsByKind = { [Name in ActivityKindName]?: ComponentType<RecordProps<Name>> };
