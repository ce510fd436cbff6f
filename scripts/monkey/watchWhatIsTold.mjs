import { runInPage } from './lookAt.mjs';

/** Whatever the language: that the bank hasn't answered yet, and where to look. */
const advice = /har ikke svaret endnu|har inte svarat än|har ikke svart ennå|hevur ikki svarað enn/;

const read = () => {
  const isShown = (id) =>
    [...document.querySelectorAll(`[data-testid="${id}"]:not([inert] *)`)].some((element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
    );
  return {
    outcome: window.bank.outcome,
    hasReceipt: isShown('swipeToApproveSuccessButtonId'),
    hasDialog: isShown('accept'),
    // biome-ignore lint/performance/useDomNodeTextContent: what can't be seen tells nothing
    text: document.body.innerText,
  };
};

/**
 * Gives a function to call after each press. It tells of a receipt for what the bank hasn't confirmed,
 * and of a failure that may be none: whoever isn't told to look first pays twice.
 */
export const watchWhatIsTold = (page) => {
  let before = {};
  return async () => {
    const seen = await runInPage(page, read);
    const isNew = (name) => seen[name] && !before[name];
    const { outcome, text } = seen;
    const faults = [];
    if (isNew('hasReceipt') && outcome && outcome !== 'done') {
      faults.push(`a receipt for what is ${outcome}`);
    }
    if (isNew('hasDialog') && outcome === 'signed, but not confirmed' && !advice.test(text)) {
      faults.push(`no advice to look before ordering again: ${text.slice(-300)}`);
    }
    if (isNew('hasDialog') && before.hasReceipt) {
      faults.push(`a dialog above a receipt: ${text.slice(-300)}`);
    }
    before = seen;
    return faults;
  };
};
