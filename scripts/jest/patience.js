const { configure, getConfig } = require('@testing-library/dom');

// The first test that opens a screen waits while it is compiled, which takes long on busy machines.
configure({
  asyncUtilTimeout: 60_000,
  // What is said is mostly shown as well, and would be found twice.
  defaultIgnore: 'script, style, #announcements *',
});

// What keeps one screen from opening mostly keeps the others of the file as well.
beforeAll(() => {
  const { asyncWrapper } = getConfig();
  configure({
    asyncWrapper: (wait) =>
      asyncWrapper(wait).catch((error) => {
        configure({ asyncUtilTimeout: 5_000 });
        throw error;
      }),
  });
});

// Tests wait for what is shown, so React may draw whenever it likes.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
