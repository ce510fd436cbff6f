// Why a screen doesn't show what a test waits for is mostly in what the app wrote to the console.
module.exports = class WrittenReporter {
  onTestResult(_test, result) {
    const beginnings = (result.console ?? []).map(({ message }) => message.split('\n', 1)[0]);
    if (result.failureMessage && beginnings.length > 0) {
      const written = [...new Set(beginnings)].map((line) => `    ${line}\n`).join('');
      result.failureMessage += `\n  The app wrote to the console:\n\n${written}`;
    }
  }
};
