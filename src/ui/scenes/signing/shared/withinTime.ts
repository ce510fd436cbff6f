/** Fails if the answer doesn't come within so many milliseconds. */
export const withinTime = async <Answer>(longestWait: number, answer: Promise<Answer>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), longestWait);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
};
