import { runInThisContext } from 'node:vm';

/** For tests: runs the work with the phone's clock in the zone, for example "America/Nuuk". */
export const inTimeZone = <Result>(zone: string, work: () => Result): Result => {
  // A test sees a copy of the environment; only the runner's own one moves the clock.
  const { env } = runInThisContext('process') as NodeJS.Process;
  const usual = env.TZ;
  env.TZ = zone;
  try {
    return work();
  } finally {
    if (usual === undefined) {
      delete env.TZ;
    } else {
      env.TZ = usual;
    }
  }
};
