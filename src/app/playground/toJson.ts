/** An error keeps its name and message where `JSON.stringify` drops them, so it is copied first. */
export const toJson = (value: unknown, indent?: number) =>
  JSON.stringify(value instanceof Error ? { ...value, name: value.name, message: value.message } : value, null, indent);
