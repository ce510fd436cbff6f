// Screens hand functions to those that they open: navigation state is never stored.
const expected = /^(Non-serializable values|\[Reanimated\] Reduced motion)/;

const { warn } = console;
console.warn = (...messages) => {
  if (!expected.test(messages[0])) {
    warn.apply(console, messages);
  }
};
