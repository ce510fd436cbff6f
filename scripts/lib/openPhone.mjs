export const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

/** What the notch and the home bar take of the screen. The smallest phones have neither. */
const getInsets = ({ height }) => (height < 700 ? { top: 20, bottom: 0 } : { top: 47, bottom: 34 });

/** Runs in the page. What covers something there, or lets a bar float, is an error in its console. */
const watchEdges = ({ top, bottom }) => {
  const edges = { top, bottom: innerHeight - bottom };

  const isSeen = (element) =>
    !element.closest('[inert], [aria-hidden="true"], #announcements, noscript') &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  const findTexts = () => {
    const walker = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    const texts = [];
    while (walker.nextNode()) {
      const { data, parentElement } = walker.currentNode;
      if (data.trim() && isSeen(parentElement)) {
        const range = document.createRange();
        range.selectNodeContents(walker.currentNode);
        texts.push({ name: data, element: parentElement, box: range.getBoundingClientRect() });
      }
    }
    return texts;
  };

  const findButtons = () =>
    [...document.querySelectorAll('button, [role="button"]')].filter(isSeen).map((element) => {
      const { top: upper, bottom: lower } = element.getBoundingClientRect();
      const middle = (upper + lower) / 2;
      const name = element.ariaLabel ?? element.textContent;
      return { name, element, box: { top: middle, bottom: middle } };
    });

  const look = () => {
    const scrolls = new Map([[null, { up: 0, down: 0 }]]);
    /** How far an element can be moved by all that scrolls it. */
    const readScroll = (element) => {
      if (!scrolls.has(element)) {
        const { up, down } = readScroll(element.parentElement);
        const { scrollTop, scrollHeight, clientHeight } = element;
        const isScroller = /auto|scroll/.test(getComputedStyle(element).overflowY);
        const rest = scrollHeight - clientHeight - scrollTop;
        scrolls.set(element, isScroller ? { up: up + rest, down: down + scrollTop } : { up, down });
      }
      return scrolls.get(element);
    };

    const findCover = ({ name, element, box }) => {
      const { up, down } = readScroll(element);
      if (box.bottom - up > edges.bottom + 1 && box.top - up < innerHeight - 1) {
        return [`"${name}" at ${Math.round(box.top - up)} can't be brought above the home bar`];
      }
      if (box.top + down < edges.top - 1 && box.bottom + down > 0) {
        return [`"${name}" at ${Math.round(box.top + down)} can't be brought below the notch`];
      }
      return [];
    };

    /** A bar reaches from side to side, in a colour of its own. */
    const findBar = (element) => {
      const { width, height, bottom: end } = element.getBoundingClientRect();
      if (height > 200) {
        return undefined;
      }
      const isClear = getComputedStyle(element).backgroundColor.endsWith(', 0)');
      return width >= innerWidth && !isClear ? { end } : findBar(element.parentElement);
    };
    const findGap = ({ name, element }) => {
      const { up, down } = readScroll(element);
      const gap = innerHeight - (findBar(element)?.end ?? 0);
      return up + down === 0 && gap >= 1 && gap < 60
        ? [`The bar with "${name}" floats ${Math.round(gap)} above the edge`]
        : [];
    };

    const buttons = findButtons();
    return [...[...findTexts(), ...buttons].flatMap(findCover), ...buttons.flatMap(findGap)];
  };

  let earlier = [];
  const told = new Set();
  // With a frame in between, what is still moving is elsewhere the next time, also on a busy machine.
  const lookAgain = () =>
    requestAnimationFrame(() => {
      const faults = look();
      for (const fault of faults.filter((one) => earlier.includes(one) && !told.has(one))) {
        told.add(fault);
        console.error(fault);
      }
      earlier = faults;
      setTimeout(lookAgain, 500);
    });
  lookAgain();
};

/** A page that keeps the app clear of the edges, as a phone does, and watches them. */
export const openPhone = async (context) => {
  const page = await context.newPage();
  const { top, bottom } = getInsets(page.viewportSize());
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', {
    insets: { top, topMax: top, bottom, bottomMax: bottom },
  });
  // Not in the frames of the app's pages, which it keeps clear itself.
  await page.addInitScript(`self === top && (${watchEdges})(${JSON.stringify({ top, bottom })})`);
  return page;
};
