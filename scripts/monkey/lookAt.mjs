/**
 * What a customer sees and can touch now. Runs in the page, so it can use nothing from outside.
 * Names of controls stay the same whatever numbers they show.
 */
const look = () => {
  const isSeen = (element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  /** The middle of what the window shows of an element, if nothing lies above it. */
  const findPoint = (element) => {
    const box = element.getBoundingClientRect();
    const x = (Math.max(box.left, 0) + Math.min(box.right, innerWidth)) / 2;
    const y = (Math.max(box.top, 0) + Math.min(box.bottom, innerHeight)) / 2;
    const isFree = isSeen(element) && element.contains(document.elementFromPoint(x, y));
    return isFree ? { x, y } : undefined;
  };

  const kinds = {
    handle: '[data-testid="swipeToApproveHandle"]',
    field: 'input:not([type=checkbox], [type=radio], [type=file]), textarea',
    frame: 'iframe',
    button: 'button, a, input, [role=button], [role=link], [role=tab], [role=switch]',
  };

  // biome-ignore lint/performance/useDomNodeTextContent: what can't be seen names nothing
  const getName = ({ dataset, ariaLabel, innerText, placeholder, tagName }) =>
    (dataset.testid || ariaLabel || innerText || placeholder || tagName)
      .replace(/\s+/g, ' ')
      .replace(/\d+/g, '#')
      .slice(0, 50);

  const controls = [...document.querySelectorAll(Object.values(kinds).join())].flatMap(
    (element) => {
      const isEnabled = !element.disabled && element.ariaDisabled !== 'true';
      const point = isEnabled && findPoint(element);
      const [kind] = Object.entries(kinds).find(([, selector]) => element.matches(selector));
      return point ? [{ ...point, kind, name: getName(element) }] : [];
    },
  );
  const scenes = [...document.querySelectorAll('[data-testid$="Scene" i]')].filter(isSeen);
  const titles = [...document.querySelectorAll('[role=heading]')].filter(findPoint);
  // The icons of the tabs are animations, too, and show beneath sheets.
  const spinners = 'svg:has([id^="__lottie"]):not([inert] *, [data-testid^="N5"] *)';
  const animations = [...document.querySelectorAll(spinners)].filter(isSeen);
  const scene = scenes.at(-1)?.dataset.testid;
  return {
    scene,
    place: [scene, titles.length > 0 && getName(titles[0])].filter(Boolean).join(' '),
    controls,
    isBusy: animations.some((animation) => animation.getBoundingClientRect().width <= 50),
  };
};

/** Runs a function in the page, or in the next one if the way back has just led out of this one. */
export const runInPage = async (page, run, input) => {
  try {
    return await page.evaluate(run, input);
  } catch (error) {
    if (!error.message.includes('because of a navigation')) {
      throw error;
    }
    await page.waitForLoadState();
    return runInPage(page, run, input);
  }
};

export const lookAt = (page) => runInPage(page, look);

/** Whether the customer has still to log in. */
export const isDoor = ({ scene }) => /^(Login|PinLogin|ActivatePin|Terms|Onboarding)/.test(scene);

/** Of the tabs, which are there once the customer is in. */
export const isTab = ({ name }) => name === 'N#HomeTab';
