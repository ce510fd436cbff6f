const { configure } = require('@testing-library/dom');

// The first test that opens a screen waits while it is compiled, which takes long on busy machines.
configure({
  asyncUtilTimeout: 60_000,
  // What is said is mostly shown as well, and would be found twice.
  defaultIgnore: 'script, style, #announcements *',
});

// Tests wait for what is shown, so React may draw whenever it likes.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
