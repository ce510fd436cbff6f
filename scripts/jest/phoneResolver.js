/** Animations run as plain functions, as in browsers: there is no second thread for them. */
module.exports = (request, options) => {
  const isAnimation = /[\\/]react-native-reanimated[\\/]/.test(options.basedir);
  const extensions = options.extensions?.filter((name) => !isAnimation || !name.includes('native'));
  return options.defaultResolver(request, { ...options, extensions });
};
