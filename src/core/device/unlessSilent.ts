/** The answer, or nothing in place of one that doesn't come in time: some services on a phone neither answer nor fail. */
export function unlessSilent<Answer>(answer: Promise<Answer>, patience = 5000): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), patience);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}

/** The answer, or a failure in its place: for what can't go on without it. What still comes later may count. */
export async function failIfSilent<Answer>(answer: Promise<Answer>, patience = 15_000): Promise<Answer> {
  const given = await unlessSilent(
    answer.then((value) => ({ value })),
    patience,
  );
  if (!given) throw new Error('A service does not answer.');
  return given.value;
}
