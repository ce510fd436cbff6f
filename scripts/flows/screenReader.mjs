import assert from 'node:assert/strict';

/** The page itself, and the lines of a text once more. */
const unspoken = new Set(['RootWebArea', 'InlineTextBox']);

const getProperty = ({ properties = [] }, name) =>
  properties.find((property) => property.name === name)?.value.value;

const press = function press() {
  this.focus();
  this.click();
};

/**
 * A customer who sees nothing: knows only what the browser tells screen readers, and presses as they do.
 * Texts are a part of what is read out, or a pattern.
 */
export const startScreenReader = async (page) => {
  const session = await page.context().newCDPSession(page);

  const readNodes = async () => {
    const { nodes } = await session.send('Accessibility.getFullAXTree');
    const byId = new Map(nodes.map((node) => [node.nodeId, node]));
    return nodes
      .filter(({ ignored, name, role }) => !ignored && name?.value && !unspoken.has(role.value))
      .map((node) => {
        const around = [];
        for (let next = node; next; next = byId.get(next.parentId)) {
          around.push(next);
        }
        const isSpoken = around.some((other) => (getProperty(other, 'live') ?? 'off') !== 'off');
        return {
          role: node.role.value,
          // Amounts have spaces at which no line breaks.
          name: node.name.value.replace(/\s+/g, ' '),
          element: node.backendDOMNodeId,
          isDisabled: Boolean(getProperty(node, 'disabled')),
          isHeard: isSpoken || Boolean(getProperty(node, 'focused')),
        };
      });
  };

  /** Reads again until it is there. */
  const find = async (text, isWanted) => {
    const matches = ({ name }) => (text instanceof RegExp ? text.test(name) : name.includes(text));
    let nodes = [];
    for (let attempt = 0; attempt < 150; attempt += 1) {
      nodes = await readNodes();
      const found = nodes.find((node) => matches(node) && isWanted(node));
      if (found) {
        return found;
      }
      await page.waitForTimeout(200);
    }
    const lines = nodes.map(({ role, name, isHeard }) => `${isHeard ? '>' : ' '} ${role} ${name}`);
    return assert.fail(`Nobody reads out ${text}, only:\n${lines.join('\n')}`);
  };

  return {
    /** What is said without being looked for: what has the focus, and what speaks up by itself. */
    hear: (text) => find(text, ({ isHeard }) => isHeard),
    read: (text) => find(text, () => true),
    press: async (role, text) => {
      const { element } = await find(text, (node) => node.role === role && !node.isDisabled);
      const { object } = await session.send('DOM.resolveNode', { backendNodeId: element });
      await session.send('Runtime.callFunctionOn', {
        objectId: object.objectId,
        functionDeclaration: press.toString(),
      });
    },
  };
};
