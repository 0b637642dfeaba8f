/** The answer, or nothing in place of one that doesn't come in time: some services on a phone neither answer nor fail. */
export function unlessSilent<Answer>(answer: Promise<Answer>, patience = 5000): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), patience);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}
