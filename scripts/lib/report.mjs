import { oneCheck } from './checks.mjs';

/** Runs checks, prints one line for each, and the sum in the end. Failures say more, and so does a note. */
export const runChecks = async (checks) => {
  const sum = { passed: 0, failed: 0 };
  const start = performance.now();

  const runCheck = async ([name, check]) => {
    const { passed, failed, output, note } = await check().catch((error) =>
      oneCheck(false, error.stack ?? String(error)),
    );
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    sum.passed += passed;
    sum.failed += failed;
    console.log(
      failed > 0
        ? `\n✗ ${name}: ${failed} failed, ${passed} passed\n${output}\n`
        : `✓ ${name}: ${passed} passed (after ${seconds} s)`,
    );
    if (note) {
      console.log(`\n${note}\n`);
    }
  };

  await Promise.all(checks.map(runCheck));
  console.log(`${sum.passed} passed, ${sum.failed} failed`);
  process.exitCode = sum.failed > 0 ? 1 : 0;
};
