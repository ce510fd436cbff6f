const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { main } = require('./package.json');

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

const axiosForBrowsers = require.resolve('axios/dist/browser/axios.cjs');

config.resolver.resolveRequest = (context, moduleName, platform) =>
  // Otherwise browsers load it twice, for `import` and for `require`, and once in 55 files.
  platform === 'web' && moduleName === 'axios'
    ? { type: 'sourceFile', filePath: axiosForBrowsers }
    : context.resolveRequest(context, locate(moduleName), platform);

module.exports = config;
