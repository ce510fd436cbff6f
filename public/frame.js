// Shows the app in a frame that looks like a phone. The outer page keeps the history for both:
// entries that belong to the frame are lost when the page is loaded again.
(() => {
  const showPhone = () => {
    // The last tag hides the rest of this document, so that the app doesn't run out here as well.
    document.write(
      '<link rel="stylesheet" href="/frame.css" />' +
        '<div class="phone"><iframe id="phone"></iframe></div><plaintext hidden>',
    );
    const phone = document.getElementById('phone');
    phone.title = document.title;
    phone.addEventListener('load', () => phone.contentWindow.focus());
    phone.contentWindow.location.replace(location.href);

    addEventListener('popstate', ({ state }) => phone.contentWindow.returnTo?.(state));
  };

  const shareHistory = (outer) => {
    const replaceHere = history.replaceState.bind(history);

    history.pushState = (state, title, address) => {
      replaceHere(state, title, address);
      outer.history.pushState(state, title, location.href);
    };
    history.replaceState = (state, title, address) => {
      replaceHere(state, title, address);
      outer.history.replaceState(state, title, location.href);
    };
    history.go = (steps) => outer.history.go(steps);
    history.back = () => outer.history.back();
    history.forward = () => outer.history.forward();

    window.returnTo = (state) => {
      replaceHere(state, '', outer.location.href);
      dispatchEvent(new PopStateEvent('popstate', { state }));
    };
    replaceHere(outer.history.state, '', outer.location.href);
  };

  if (self === top) {
    showPhone();
  } else if (window.frameElement?.id === 'phone') {
    shareHistory(parent);
  }
})();
