import 'expo';

// The one method of ES2023 that the phones' script engine lacks.
if (!Array.prototype.toSorted) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    value(this: unknown[], compare?: (first: unknown, second: unknown) => number) {
      return [...this].sort(compare);
    },
    configurable: true,
    writable: true,
  });
}
