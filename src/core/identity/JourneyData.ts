/** A reply of the identity provider. A flow keeps it unread and hands it to the journey's next step. */
export type JourneyData = Readonly<Record<string, unknown>>;

declare module '#/core/state/authSlice' {
  interface IdentityTypes {
    journeyData: JourneyData;
  }
}
