// Expo gives the modules that the same screens share a file of their own. With hundreds of screens
// these are hundreds of files, most of them small, and a screen would wait for dozens. Modules that
// name each other have the same users, so here the small ones are made to, and come in one file.

const smallFile = 16_000;
/** Files that so many others need are there already, whatever is opened. */
const manyUsers = 25;

/** The demo loads while the app starts, in one file, although the catalogue uses parts of it. */
const isOfDemo = (path) => path.includes('/src/mocks/');
export const isStartOfDemo = (path) => path.includes('/src/mocks/backend/apiInterceptor.');
const isForLogin = (path) =>
  /\/src\/ui\/(navigation5\/auth|scenes\/(auth|first-visit)|components\/dialog)\//.test(path);

const getImports = (graph, path) =>
  [...graph.dependencies.get(path).dependencies.values()].filter(({ absolutePath }) =>
    graph.dependencies.has(absolutePath),
  );

const isLoadedLater = ({ data }) => Boolean(data.data.asyncType);

/** A module and all that has to be there before it runs. */
const collectModules = (graph, start) => {
  const modules = new Set([start]);
  for (const path of modules) {
    for (const dependency of getImports(graph, path)) {
      if (!isLoadedLater(dependency)) {
        modules.add(dependency.absolutePath);
      }
    }
  }
  return modules;
};

/** Modules outside the first file, by who uses them. */
const groupByUsers = (graph, firstFile) => {
  const starts = new Set(
    [...graph.dependencies.keys()].flatMap((path) =>
      getImports(graph, path)
        .filter(isLoadedLater)
        .map(({ absolutePath }) => absolutePath),
    ),
  );
  const users = new Map();
  for (const start of starts) {
    for (const path of collectModules(graph, start)) {
      if (!firstFile.has(path)) {
        users.set(path, [...(users.get(path) ?? []), start]);
      }
    }
  }
  const files = new Map();
  for (const [path, starting] of users) {
    const key = starting.join();
    const file = files.get(key) ?? { users: starting, modules: [], size: 0 };
    file.modules.push(path);
    file.size += graph.dependencies.get(path).output[0].data.code.length;
    files.set(key, file);
  }
  return [...files.values()];
};

/** What a joined module imports is loaded with it, so that has to be joined or there already. */
const keepClosed = (graph, modules, isThere) => {
  const kept = new Set(modules);
  let size;
  do {
    size = kept.size;
    for (const path of kept) {
      const isClosed = getImports(graph, path).every(
        (dependency) =>
          isLoadedLater(dependency) ||
          kept.has(dependency.absolutePath) ||
          isThere.has(dependency.absolutePath),
      );
      if (!isClosed) {
        kept.delete(path);
      }
    }
  } while (kept.size < size);
  return [...kept];
};

const addImport = (graph, from, to) => {
  const module = graph.dependencies.get(from);
  const dependency = { absolutePath: to, data: { name: to, data: { asyncType: null, locs: [] } } };
  graph.dependencies.set(from, {
    ...module,
    dependencies: new Map([...module.dependencies, [`joined ${to}`, dependency]]),
  });
};

const joinInCircle = (graph, modules) => {
  modules.forEach((path, index) => {
    addImport(graph, path, modules[(index + 1) % modules.length]);
  });
};

/** Gives a copy of the graph in which small files are joined: for the start, the login, and later. */
export const joinSmallFiles = (entry, originalGraph) => {
  const graph = { ...originalGraph, dependencies: new Map(originalGraph.dependencies) };
  const firstFile = collectModules(graph, entry);
  const files = groupByUsers(graph, firstFile);
  const small = files.filter(
    ({ users, size, modules }) => users.length > 1 && (size < smallFile || modules.every(isOfDemo)),
  );
  const isThere = new Set(firstFile);
  const takeModules = (isForStage) => {
    const modules = small
      .filter(({ users }) => users.some(isForStage))
      .flatMap((file) => file.modules)
      .filter((path) => !isThere.has(path));
    const joined = keepClosed(graph, modules, isThere);
    for (const path of joined) {
      isThere.add(path);
    }
    return joined;
  };

  const demoModules = takeModules(isOfDemo);
  const startsOfDemo = [...graph.dependencies.keys()].filter(isStartOfDemo);
  joinInCircle(graph, [...startsOfDemo, ...demoModules.filter(isOfDemo)]);
  for (const path of demoModules) {
    if (!isOfDemo(path)) {
      addImport(graph, entry, path);
    }
  }
  for (const { users, size, modules } of files) {
    if (size >= smallFile && users.length >= manyUsers) {
      for (const path of modules) {
        isThere.add(path);
      }
    }
  }
  joinInCircle(graph, takeModules(isForLogin));
  joinInCircle(
    graph,
    takeModules((path) => !isOfDemo(path)),
  );
  return graph;
};
