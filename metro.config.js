const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { main } = require('./package.json');
const { isStartOfDemo, joinSmallFiles } = require('./scripts/lib/joinSmallFiles.mjs');
const { compileAhead } = require('./scripts/lib/splitFirstFile.mjs');

const config = getDefaultConfig(__dirname);
const sourceRoot = path.join(__dirname, 'src');

// The component catalogue and the bench's empty app are built from an entry of their own.
const entry = path.resolve(__dirname, process.env.APP_ENTRY || main);

const locate = (moduleName) => {
  if (moduleName === `./${main}`) {
    return entry;
  }
  return moduleName.startsWith('~/') ? path.join(sourceRoot, moduleName.slice(2)) : moduleName;
};

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Browsers compile a function in brackets while the file still loads, and others at their first call.
config.transformer.minifierConfig.output.wrap_func_args = true;

const axiosForBrowsers = require.resolve('axios/dist/browser/axios.cjs');

/** Some packages have a build for `import` and one for `require`, and would be loaded twice. */
const loadOnce = (context, moduleName) =>
  /^@?redux-saga(\/|$)/.test(moduleName)
    ? { ...context, unstable_conditionNames: [...context.unstable_conditionNames, 'module'] }
    : context;

config.resolver.resolveRequest = (context, moduleName, platform) =>
  // For axios that would be once in 55 files.
  platform === 'web' && moduleName === 'axios'
    ? { type: 'sourceFile', filePath: axiosForBrowsers }
    : context.resolveRequest(loadOnce(context, moduleName), locate(moduleName), platform);

const { customSerializer } = config.serializer;

config.serializer.customSerializer = async (entryPoint, preModules, graph, options) => {
  if (!options.serializerOptions?.splitChunks || process.env.PLAIN_BUNDLE) {
    return customSerializer(entryPoint, preModules, graph, options);
  }
  const joined = joinSmallFiles(entryPoint, graph);
  const files = await customSerializer(entryPoint, preModules, joined, options);
  for (const file of files.artifacts) {
    if (file.metadata.modulePaths?.some(isStartOfDemo)) {
      file.source = compileAhead + file.source;
    }
  }
  return files;
};

module.exports = config;
