import { sleep } from '~/base/helpers/sleep';

const PAUSE = 2000;

/** Loads what tells customers of failures: nobody could tell them of its own, so it never gives up. */
export const keepTrying = async <Result>(load: () => Promise<Result>): Promise<Result> => {
  try {
    return await load();
  } catch {
    await sleep(PAUSE);
    return keepTrying(load);
  }
};
