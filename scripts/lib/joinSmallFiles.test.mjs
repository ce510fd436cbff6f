/*
 * Hands joinSmallFiles made-up graphs and compares what each screen loads before it can run. The
 * result is read by following imports, as a browser would have to, so the tests don't depend on
 * which import joins two modules.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { joinSmallFiles } from './joinSmallFiles.mjs';

/** A graph as the bundler makes it: `later` are the modules that one loads when it needs them. */
const createGraph = (modules) => ({
  dependencies: new Map(
    Object.entries(modules).map(([path, { now = [], later = [], size = 100 }]) => [
      path,
      {
        path,
        output: [{ data: { code: 'x'.repeat(size) } }],
        dependencies: new Map(
          [...now.map((to) => [to, null]), ...later.map((to) => [to, 'async'])].map(
            ([to, asyncType]) => [to, { absolutePath: to, data: { data: { asyncType } } }],
          ),
        ),
      },
    ]),
  ),
});

/**
 * Follows only imports without an asyncType. The set grows while it is walked, so indirect imports
 * are reached too, and a circle of joined modules still ends.
 */
const loadedWith = (graph, start) => {
  const modules = new Set([start]);
  for (const path of modules) {
    for (const { absolutePath, data } of graph.dependencies.get(path).dependencies.values()) {
      if (!data.data.asyncType) {
        modules.add(absolutePath);
      }
    }
  }
  return modules;
};

// Row and pin have two users each and 100 characters, so they are joined. Place and atlas have the
// same users, map and tour, and make one group of 90,100, above the limit of 16,000.
test('screens load small shared modules together, and a large one only where it is needed', () => {
  const graph = createGraph({
    '/src/entry': { later: ['/src/cards', '/src/loans', '/src/map', '/src/tour'] },
    '/src/cards': { now: ['/src/row', '/src/pin'] },
    '/src/loans': { now: ['/src/row'] },
    '/src/map': { now: ['/src/pin', '/src/place'] },
    '/src/row': {},
    '/src/pin': {},
    '/src/place': { now: ['/src/atlas'] },
    '/src/atlas': { size: 90_000 },
    '/src/tour': { now: ['/src/place'] },
  });
  const joined = joinSmallFiles('/src/entry', graph);
  for (const screen of ['/src/cards', '/src/loans']) {
    // Loans never names pin: it comes through row, which now imports it.
    assert.deepEqual([...loadedWith(joined, screen)].sort(), [screen, '/src/pin', '/src/row']);
  }
  assert.deepEqual([...loadedWith(joined, '/src/entry')], ['/src/entry']);
  assert.ok(loadedWith(joined, '/src/tour').has('/src/atlas'));
});
